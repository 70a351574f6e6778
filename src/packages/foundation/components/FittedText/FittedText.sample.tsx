/*
 * Shows a long amount that has to shrink to fit 160 points.
 */
import type { Sample } from '@/packages/foundation/sample';
import { FittedText } from './FittedText';

export const TooLong: Sample = () => (
  <FittedText style={{ width: 160, fontSize: 32 }}>1 248 000 Kč</FittedText>
);
