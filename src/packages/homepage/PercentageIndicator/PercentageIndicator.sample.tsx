/*
 * Shows the bar shrinking from full to 40 and reporting its end, and growing from empty to 100.
 */
import type { Sample } from '@/packages/foundation/sample';
import { PercentageIndicator } from './PercentageIndicator';

export const Shrinking: Sample = ({ report }) => (
  <PercentageIndicator value={40} onFinish={report('onFinish')} />
);

export const Growing: Sample = () => <PercentageIndicator value={100} animationType="scale_up" />;
