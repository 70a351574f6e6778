/*
 * Carries the current theme down the component tree. Function components read it with `useTheme`,
 * and others can be wrapped in `withTheme`, which reads the same context.
 */
import { createContext, useContext, type ComponentType, type ReactNode } from 'react';

import { lightTheme } from './themes';
import type { Theme } from './types';

/**
 * The light theme is the default, so `useTheme` also works outside a provider.
 */
export const ThemeContext = createContext<Theme>(lightTheme);

export const ThemeProvider = ({ theme, children }: { theme: Theme; children?: ReactNode }) => (
  <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>
);

export const useTheme = () => useContext(ThemeContext);

/** Hands the current theme to a component as its property `theme`. */
export function withTheme<Props extends { theme?: Theme }>(Component: ComponentType<Props>) {
  const Themed = (props: Omit<Props, 'theme'>) => {
    const theme = useTheme();
    // `theme` follows the spread, so the context's theme wins even if an untyped caller passes its
    // own.
    return <Component {...(props as Props)} theme={theme} />;
  };
  Themed.displayName = `withTheme(${Component.displayName ?? Component.name})`;
  return Themed;
}
