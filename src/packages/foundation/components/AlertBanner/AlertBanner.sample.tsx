/*
 * Shows the banner with a message and an icon given by key.
 */
import type { Sample } from '@/packages/foundation/sample';
import { AlertBanner } from './AlertBanner';

export const WithIcon: Sample = () => (
  <AlertBanner
    isVisible
    icon="ic_WarningNotification_White"
    alertMessage="No internet connection"
  />
);
