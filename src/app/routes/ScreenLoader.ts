import type { ComponentType } from 'react';

/** Screens take no props: they use `useRouteParams` and `useAppNavigation`. */
export type ScreenLoader = () => ComponentType;
