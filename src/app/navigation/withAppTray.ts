import type { ComponentType } from 'react';

import { PimoModal } from '@/features/chat';
import { withTray } from '@/packages/tray/host/withTray';

/** Puts the older tray, with the app's chat window, over the screens. */
export const withAppTray = <Props extends object>(screen: ComponentType<Props>) =>
  withTray(screen, { assistantWindow: PimoModal });
