/**
 * What the shell calls and is still to come. Each entry keeps the name and the shape of the real
 * thing, and goes away with it; the list is empty when the app is complete.
 */
import type { ComponentType } from 'react';

import type { ScreenProps } from '@/core/navigation/ScreenPropsContext';

/** Puts the older tray under the screens. */
export const withTray = <Props extends object>(Screen: ComponentType<Props>) =>
  Screen as ComponentType<Omit<Props, keyof ScreenProps>>;
