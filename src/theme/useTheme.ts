import { createContext, useContext } from 'react';
import { theme } from './theme';

const ThemeContext = createContext({ torvakTheme: theme });

export function useTheme() {
  return useContext(ThemeContext).torvakTheme;
}
