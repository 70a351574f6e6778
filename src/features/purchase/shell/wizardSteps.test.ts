/*
 * Two tables pin down the step logic by calling plain functions, without a store or any rendering.
 * The first checks which step a wizard may show for a given progress, the second at which step an
 * interrupted purchase is resumed.
 */
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { resumeStep } from '../account/useContinueOnboarding';
import { reachableStep, type Progress } from './reachableStep';

const picked = { pickedId: 'SUPER', hasCart: true };
const withCart = (offeringId: string, isDeliverySet: boolean): Progress => ({
  ...picked,
  recap: { offeringId, isDeliverySet },
});

// The columns are the case, the wanted step, the last step, the progress and the expected step.
// Without a cart the limit is one before the last: 1 of 2, or 2 of 3. A cart without a recap
// leaves the wanted step alone.
it.each<[string, number, number, Progress, number]>([
  ['nothing is picked', 2, 2, { pickedId: '', hasCart: false }, 0],
  ['there is no cart', 2, 2, { ...picked, hasCart: false }, 1],
  ['there is no cart in the longer wizard', 3, 3, { ...picked, hasCart: false }, 2],
  ['the cart is still being read', 2, 2, picked, 2],
  ['the cart lacks its delivery', 2, 2, withCart('SUPER', false), 1],
  ['the cart holds another offer', 1, 2, withCart('BASIC', true), 0],
  ['all is there', 2, 2, withCart('SUPER', true), 2],
  ['the step is one of another wizard', 3, 2, withCart('SUPER', true), 0],
])(
  'where %s, step %i of %i gives way to the first unfinished',
  (_, wanted, last, progress, step) => {
    expect(reachableStep(wanted, last, progress)).toBe(step);
  },
);

const { PURCHASE_1_0, PURCHASE_2_0_NEW, PURCHASE_3_0 } = PurchaseTypeEnum;

it.each([
  [PURCHASE_1_0, { isDeliverySet: true }, 3],
  [PURCHASE_1_0, { isDeliverySet: false }, 2],
  [PURCHASE_2_0_NEW, { isDeliverySet: true }, 2],
  [PURCHASE_3_0, { isDeliverySet: false }, 1],
  [PURCHASE_1_0, { accountCreation: true }, 2],
  [PURCHASE_1_0, { accountCreation: true, hasAccount: false }, undefined],
  [PURCHASE_1_0, {}, 0],
  [PURCHASE_1_0, { startsOver: false }, undefined],
])('resumes %s with %j at %s', (type, facts, step) => {
  // The facts are spread last, so a row overrides just the defaults that it names.
  const standing = { accountCreation: false, hasAccount: true, startsOver: true, ...facts };
  expect(resumeStep(type, standing)).toBe(step);
});
