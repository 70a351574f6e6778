/*
 * Shows the error card with its retry button, and reports the press.
 */
import type { Sample } from '@/packages/foundation/sample';
import { ErrorCard } from './ErrorCard';

export const WithRetry: Sample = ({ report }) => (
  <ErrorCard
    text="error_message_short"
    textButton="error_card_try_again_button_text"
    showTryButton
    onPress={report('onPress')}
  />
);
