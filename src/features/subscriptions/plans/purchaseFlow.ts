/*
 * Classifies a change of tariff by price and composes the messages for its outcome. The result of
 * selectPurchaseFlow serves as the key into what composeTranslations returns, which holds success
 * and failure for both directions.
 */
import { getShortDateWithFullYearUnified } from '@/core/language/dates';
import type { getCurrentTariffPrice } from '@/graphql/model/product';
import { Translator } from '@/packages/foundation/services/translator';

/** Decides what the customer is told; the order is the same for both. */
export enum PURCHASE_FLOW {
  UPGRADE = 'UPGRADE',
  DOWNGRADE = 'DOWNGRADE',
}

/**
 * The values double as property names in the composed texts. Callers destructure them as success
 * and failure, so changing a value here breaks those callers.
 */
export enum PURCHASE_STATUS {
  SUCCESS = 'success',
  FAILURE = 'failure',
}

export function selectPurchaseFlow(
  tariff: Parameters<typeof getCurrentTariffPrice>[0],
  newPrice: number,
) {
  // Only the first price of the product is considered.
  const price = tariff?.productPrice?.[0]?.price?.taxIncludedAmount?.value;
  // Tests the type and not truthiness, so a free tariff is a valid start: from 0 to 449 is an
  // upgrade, while a missing price gives undefined.
  if (typeof price !== 'number') return undefined;
  // An equal price counts as a downgrade: 449 to 649 is an upgrade, 449 to 449 is not.
  return price < newPrice ? PURCHASE_FLOW.UPGRADE : PURCHASE_FLOW.DOWNGRADE;
}

/** @param start when a cheaper tariff begins */
export function composeTranslations(planName: string, start?: string | null) {
  // A missing start leaves no date, which selects the downgrade text that does without one.
  const renewalDate = getShortDateWithFullYearUnified(start ?? '');
  // The two descriptions differ in kind: the one for success is already translated, because it
  // needs the plan name and date filled in, while the one for failure is still a catalogue key.
  const outcomes = (success: string, failure: string) => ({
    [PURCHASE_STATUS.SUCCESS]: {
      title: 'tariff_change_ok_title',
      description: Translator.translate(success, [], { planName, renewalDate }),
    },
    [PURCHASE_STATUS.FAILURE]: { title: 'tariff_change_fail_title', description: failure },
  });
  return {
    [PURCHASE_FLOW.UPGRADE]: outcomes(
      'tariff_change_ok_upgrade_subtitle',
      'tariff_change_fail_upgrade_subtitle',
    ),
    [PURCHASE_FLOW.DOWNGRADE]: outcomes(
      renewalDate
        ? 'tariff_change_ok_downgrade_subtitle'
        : 'tariff_change_ok_downgrade_subtitle_no_date',
      'tariff_change_fail_downgrade_subtitle',
    ),
  };
}
