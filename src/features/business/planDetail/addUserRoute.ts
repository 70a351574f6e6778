/*
 * Picks the web page on which a service can be added to a plan. Plans made up wholly of Fms
 * subscriptions go to the FMS page whatever their section; for others the section key decides.
 */
import type { WebRoute } from '@/core/website/webRoutes';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { PlanSectionKey, type PlanProduct } from '@/graphql/model/businessPlans';
import { getProductGroup } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';

/**
 * A section without an entry gives undefined, which the caller takes as a reason to leave out its
 * button.
 */
const routes: Partial<Record<PlanSectionKey, WebRoute>> = {
  [PlanSectionKey.MOBILE]: KRWebRoutes.MOBILE_PLANS,
  [PlanSectionKey.BROADBAND]: KRWebRoutes.BROADBAND_PLANS,
  [PlanSectionKey.KORIMO]: KRWebRoutes.KORIMO_PLANS,
  [PlanSectionKey.FIXED]: KRWebRoutes.FIXED_PLANS,
};

/** The page that offers more services of the kind that the plan is; some kinds have none. */
export function getWSCRouteBySectionKey(
  sectionKey: PlanSectionKey,
  products: readonly PlanProduct[],
) {
  // The length check is needed because every() is true of an empty list, which would send a mobile
  // plan without products to the FMS page.
  const isWireless =
    products.length > 0 &&
    products.every((product) => getProductGroup(product) === SubscriptionType.FmsSubscription);
  return isWireless ? KRWebRoutes.FMS_PLANS : routes[sectionKey];
}
