/*
 * Hands the theme to components through a context default, so no provider is needed.
 */
import { createContext, useContext } from 'react';
import { theme } from './theme';

const ThemeContext = createContext({ torvakTheme: theme });

/** @public */
export function useTheme() {
  return useContext(ThemeContext).torvakTheme;
}
