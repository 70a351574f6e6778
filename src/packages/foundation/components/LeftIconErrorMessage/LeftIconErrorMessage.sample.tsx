/*
 * Draws the message with a title and the default icon.
 */
import type { Sample } from '@/packages/foundation/sample';
import { LeftIconErrorMessage } from './LeftIconErrorMessage';

export const WithTitle: Sample = () => (
  <LeftIconErrorMessage
    errorTitle="The card was refused"
    errorMessage="Try another one, or ask your bank."
  />
);
