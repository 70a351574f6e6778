/*
 * Defines the display choices, a guard that accepts only the object's own keys, so 'toString'
 * fails, and a context whose default setter does nothing outside a provider.
 */
import { createContext } from 'react';

export const OptionsEnum = Object.freeze({ auto: 'auto', light: 'light', dark: 'dark' } as const);

export type DisplayOption = keyof typeof OptionsEnum;

export const isDisplayOption = (value: unknown): value is DisplayOption =>
  typeof value === 'string' && Object.hasOwn(OptionsEnum, value);

export const DisplayContext = createContext<{
  option: DisplayOption;
  changeTheme: (option: DisplayOption) => void;
}>({ option: OptionsEnum.auto, changeTheme: () => {} });
