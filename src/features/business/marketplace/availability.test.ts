/*
 * Only `customer` with the marketplace gets no reason. Other entity types, an undefined one
 * included, are kept out either way, with differing reasons.
 */
import { getAvailabilityConfig } from './availability';

it.each([
  ['customer', true, undefined],
  ['customer', false, 'inactive_for_ca'],
  ['account', true, 'active_not_for_ba_eu'],
  ['product', false, 'inactive_for_ba_eu'],
  [undefined, true, 'active_not_for_ba_eu'],
])('keeps out %s, whose business has the marketplace %s, as %s', (entityType, hasIt, reason) => {
  expect(getAvailabilityConfig(entityType, hasIt)?.translationKey).toBe(reason);
});
