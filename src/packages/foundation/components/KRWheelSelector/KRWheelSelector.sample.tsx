/*
 * Shows the wheel with several amounts and as a single row.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRWheelSelector } from './KRWheelSelector';

/**
 * Gifts start at 400, so the wheel opens on 300 with the first gift just below.
 */
const amounts = [100, 200, 300, 400, 500, 1000, 2000, 5000].map((amount) => ({
  value: String(amount),
  gift: amount >= 400,
}));

export const Amounts: Sample = ({ report }) => (
  <KRWheelSelector
    wheelValues={amounts}
    defaultSelectedIndex={2}
    currency="Kč"
    onValueChange={report('onValueChange')}
  />
);

export const Single: Sample = () => (
  <KRWheelSelector wheelValues={[{ value: '12' }]} singleValue currency="€" isCurrencyFirst />
);
