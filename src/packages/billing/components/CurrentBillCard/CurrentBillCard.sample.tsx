/*
 * Shows the running bill's card in four states: with charges, negative, loading and failed.
 * Callbacks go to report, so a press can be observed.
 */
import type { Sample } from '@/packages/foundation/sample';
import { CurrentBillCard } from './CurrentBillCard';

const bill = { startDate: '2024-03-05', endDate: '2024-04-04', currency: 'Kč' };

/**
 * The second charge reads as -10.50, which is below zero, so its row takes the credit colour.
 */
export const WithCharges: Sample = ({ report }) => (
  <CurrentBillCard
    {...bill}
    value={1347.5}
    useCurrencyLocale
    withTimePeriodDisplayed
    extraChargesText="billing_current_bill_included_payments"
    chargesList={[
      { title: 'Roaming', price: '1 200 Kč' },
      { title: 'Sleva', price: '-10.50 Kč' },
    ]}
    imageListProp={{ services: ['DATA', 'TV'] }}
    onPress={({ month }) => report('onPress')(month)}
  />
);

export const Negative: Sample = ({ report }) => (
  <CurrentBillCard {...bill} value={-25} toggleModal={report('toggleModal')} />
);

/**
 * No bill is needed here, since isLoading is decided before any content is drawn.
 */
export const Loading: Sample = () => <CurrentBillCard isLoading />;

export const Failed: Sample = ({ report }) => (
  <CurrentBillCard isError onTryAgainPress={report('onTryAgainPress')} />
);
