/*
 * Draws the card with a whole and a fractional number as values, both written as amounts.
 */
import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { OrderSummaryCard } from './OrderSummaryCard';

export const WithPrices: Sample = () => (
  <OrderSummaryCard
    icon={Images.ic_RefreshRed}
    title="Your order"
    subTitle="Data 20 GB"
    isCurrencyTransformer
    details={[
      { key: 'Monthly', value: 1290 },
      { key: 'Activation', value: 49.5 },
    ]}
  />
);
