/*
 * Builds the texts and the success tracking that the payment gateway view gets for a purchase. The
 * amount is put into the success text at once, while the tracking call waits until the view runs
 * it.
 */
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { amountFormatter } from '@/core/format/money';
import { formateTariffName } from '@/graphql/model/tariffName';
import { Translator } from '@/packages/foundation/services/translator';
import type { PaymentGatewayConfig } from '../gateway/PaymentGatewayView';

/** The words of a purchase whose payment also saves the card. */
export function constructPaymentGatewayConfig(
  price?: { value?: number | null; unit?: string | null } | null,
  tariffName?: string,
): PaymentGatewayConfig {
  // A missing price counts as 0, both in the text and in the tracked event.
  const value = price?.value ?? 0;
  const amount = amountFormatter({ amount: value, units: price?.unit ?? '' });
  // Non-breaking spaces keep the number and its unit from being split over two lines.
  const onOneLine = amount.replaceAll(' ', '\u00a0');
  return {
    success: {
      title: 'one_czk_verification_success_title',
      text: Translator.translate('one_czk_verification_success_body', [], { amount: onOneLine }),
      // Reports the bare number, not the formatted amount: a value of 1 ends in `event16=1;`.
      onTrackSuccessView: () =>
        TealiumHelper.trackView('Card payment OK confirmation', {
          eventName: 'transaction_complete',
          productId: `tariff;${formateTariffName(tariffName) ?? ''};1;0;event16=${value};`,
        }),
    },
    failure: {
      title: 'something_went_wrong',
      text: 'one_czk_verification_fail_body',
      primaryBtnTitle: 'button_try_again',
    },
  };
}
