import type { UsageConsumptionAnswer } from '../../usage/usageConsumption';

/** The record of the line in an answer about one number. */
export const getUsageRecord = (answer?: UsageConsumptionAnswer) =>
  answer?.subscriberUsageConsumption?.[0]?.usageConsumption?.[0];
