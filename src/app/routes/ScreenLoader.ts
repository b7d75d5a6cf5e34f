import type { ComponentType } from 'react';
import { StandInScreen } from './StandInScreen';

/** Screens take no props: they use `useRouteParams` and `useAppNavigation`. */
export type ScreenLoader = () => ComponentType;

export const standIn: ScreenLoader = () => StandInScreen;
