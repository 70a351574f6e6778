/*
 * Shows the notice with a title and a subtitle.
 */
import type { Sample } from '@/packages/foundation/sample';
import { NoBills } from './NoBills';

export const WithSubtitle: Sample = () => (
  <NoBills title="billing_no_bill_title" subtitle="billing_third_level_preparing_subtitle" />
);
