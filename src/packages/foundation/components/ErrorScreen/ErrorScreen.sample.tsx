/*
 * Shows the error screen with its own look, and reports the retry press.
 */
import type { Sample } from '@/packages/foundation/sample';
import { ErrorScreen } from './ErrorScreen';

export const WithRetry: Sample = ({ report }) => (
  <ErrorScreen
    text="error_message_short"
    textButton="error_card_try_again_button_text"
    onPress={report('onPress')}
  />
);
