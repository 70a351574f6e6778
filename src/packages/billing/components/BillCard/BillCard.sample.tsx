/*
 * Shows the bill card in its main states: paid, partly paid, negative and loading.
 */
import type { Sample } from '@/packages/foundation/sample';
import { BillCard } from './BillCard';

/**
 * Without `isStartDateBillDate` the end date names the month, so these cards read April 2024.
 */
const bill = { startDate: '2024-03-05', endDate: '2024-04-04', currency: 'Kč' };
const imageListProp = { services: ['DATA', 'TV', 'HOMEPHONE'] };

export const Paid: Sample = ({ report }) => (
  <BillCard
    {...bill}
    status="settled"
    value={1248}
    imageListProp={imageListProp}
    onPress={report('onPress')}
  />
);

/**
 * The card works out the rest itself: 1000 - 400 leaves 600.
 */
export const PartlyPaid: Sample = () => (
  <BillCard
    {...bill}
    status="partiallyPaid"
    value={1000}
    paidValue={400}
    useCurrencyLocale
    withTimePeriodDisplayed
  />
);

/**
 * The amount is shown as 250, and pressing its note calls `toggleModal`.
 */
export const Negative: Sample = ({ report }) => (
  <BillCard
    {...bill}
    status="sent"
    value={-250}
    billingNegativeValueNote="billing_negative_value_note"
    toggleModal={report('toggleModal')}
  />
);

export const Loading: Sample = () => <BillCard isLoading />;
