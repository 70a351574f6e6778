/*
 * Puts one bill through the overview card, the payment block, the detail head and the payment
 * modal, and expects them to agree on its state and its money.
 */
import { answer } from '@/graphql/testing/answer';
import { formatMoney } from '@/core/format/crowns';
import { Translator } from '@/packages/foundation/services/translator';
import { createProviders } from '@/testing/render';
import { getAmountText } from '../BillingModal/payerBills';
import { getBillingDetails } from './billingDetails';
import { billingCardDataAdapter } from './overviewAdapters';
import { paymentInfoDataAdapter } from './paymentInfo';
import type { PayableBill } from './records';

// The providers come first, because the translations and amounts compared below depend on the
// language.
beforeAll(() => createProviders({ language: 'en' }));

// The columns are the state, the amount due, what is left, the wording, the amount shown and the
// amount to pay. The last two part ways when a bill is settled, where 89 is shown but 0 is to be
// paid, and when the rest is unknown, where 399 is shown but a dash stands for the payment.
it.each<[PayableBill['state'], number, number | null, string, string, string]>([
  ['sent', 1248, 1248, 'Not paid', '1\u00a0248 CZK', '1\u00a0248 CZK'],
  ['partiallyPaid', 1198, 400, 'Partially paid', '400 CZK', '400 CZK'],
  ['partiallyPaid', 1198, 20, 'Do not pay', '20 CZK', '20 CZK'],
  ['sent', 89, 89, 'Do not pay', '89 CZK', '89 CZK'],
  ['settled', 89, 0, 'Paid', '89 CZK', '0 CZK'],
  ['settled', 1198, -150, 'Overpaid', '150 CZK', '150 CZK'],
  ['settled', -150, 0, 'Overpaid', '150 CZK', '150 CZK'],
  ['sent', 399, null, 'Not paid', '399 CZK', '–'],
])(
  'a bill that is %s, for %d with %d left, is everywhere %s',
  (state, due, left, said, shown, toPay) => {
    const money = (value: number) => ({ value, unit: 'CZK' });
    const bill = answer<PayableBill>({
      state,
      amountDue: money(due),
      remainingAmount: left === null ? null : money(left),
    });
    const card = billingCardDataAdapter(bill);
    const info = paymentInfoDataAdapter(bill);
    // Translations are compared and not keys, since two different keys may read the same.
    expect(
      [card.rightHeaderText, info.roundSticker.key].map((key) => Translator.translate(key)),
    ).toEqual([said, said]);
    expect(formatMoney(card.amount)).toBe(shown);
    expect(getBillingDetails({ isCurrentBill: false, bill }).billingAmount).toBe(shown);
    expect(getAmountText(bill)).toBe(toPay);
  },
);
