/*
 * Turns one merged plan into the facts shown about it and into the screen opened from it. Both
 * functions take the lead product with its siblings: the description reads group, name and status
 * from the lead alone, while the navigation hands all of them on.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import {
  findPlanCardDataFor3rdLevelBusinessOverview,
  prepareDataForPlansSections,
  type PlanProduct,
} from '@/graphql/model/businessPlans';
import {
  getTmf637ProductNameFromCharacteristic,
  removeKorimoFromText,
  type MergedProducts,
} from '@/graphql/model/businessProducts';
import { getProductGroup } from '@/graphql/model/product';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';
import { translate } from '../model/tileTexts';
import { CardTypeConfig } from './cardTypeConfig';

export type Plan = MergedProducts<PlanProduct>;

/** What the tile and the card of a plan both say. */
export function describePlan({ mainProduct, siblings }: Plan) {
  // Without a group, or with one that CardTypeConfig lacks, type is not set, so callers need
  // optional access.
  const group = getProductGroup(mainProduct);
  const isActive = mainProduct.status === TMF637ProductStatusType.active;
  // The lead counts as a subscription too: two siblings give a count of 3.
  return {
    group,
    type: group && CardTypeConfig[group],
    name: removeKorimoFromText(getTmf637ProductNameFromCharacteristic(mainProduct)),
    isActive,
    state: translate(isActive ? 'business_dashboard_active' : 'business_dashboard_inactive'),
    users: translate('business_dashboard_subscription_count', { count: siblings.length + 1 }),
  };
}

export function navigateToBusinessOverview({ mainProduct, siblings }: Plan) {
  // The lead goes first, and the card data is then looked up for it within these sections.
  const sections = prepareDataForPlansSections([mainProduct, ...siblings]);
  navigationAdapter.navigate('BusinessOverview3rdLevel', {
    ...findPlanCardDataFor3rdLevelBusinessOverview(mainProduct, sections),
    fromDashboard: true,
  });
}
