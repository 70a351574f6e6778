/*
 * Samples of an info item, one with an ISO date that gets rewritten and one with plain text.
 */
import type { Sample } from '@/packages/foundation/sample';
import { MyPlanInfoItem } from './MyPlanInfoItem';

export const WithDate: Sample = () => (
  <MyPlanInfoItem label="my_plan_primary_card_contract_end_label" value="2027-05-31" />
);

export const WithText: Sample = () => <MyPlanInfoItem label="Calls" value="Unlimited" />;
