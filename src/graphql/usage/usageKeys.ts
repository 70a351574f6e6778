/**
 * First element of the keys of single numbers and of groups alike, so one prefix invalidates both.
 */
export const SUBSCRIBER_USAGE_CONSUMPTION_QUERY_KEY = 'subscriberUsageConsumption';
