/*
 * Builds the dashboard tiles of a business account. The marketplace product is dropped, the rest
 * are merged into plans, and each plan becomes a tile that opens its overview when pressed. The
 * other fields of the products hook pass through unchanged.
 */
import { useMemo } from 'react';

import { useLocale } from '@/core/language/useLocale';
import { MARKETPLACE_PRODUCT_ID } from '@/graphql/model/businessPlans';
import { mergeTmf637Products } from '@/graphql/model/businessProducts';
import type { TileItem } from '../tileConfig';
import { describePlan, navigateToBusinessOverview, type Plan } from './businessPlan';
import { useBusinessProducts } from './useBusinessProducts';

function getBusinessCard(plan: Plan): TileItem {
  const { type, name, isActive, state, users } = describePlan(plan);
  return {
    isActiveCard: true,
    icon: type?.icon,
    titleText: type?.subscriptionTypeText,
    subTitle: '',
    bodyItems: [{ i18nKey: name }],
    status: isActive ? 'Active' : 'Inactive',
    footerText: state,
    footerRightText: users,
    onPress: () => navigateToBusinessOverview(plan),
  };
}

/** One tile for each plan of a business account. */
export function useBusinessDashboardCarouselConfig(enabled: boolean) {
  useLocale();
  const { products, ...state } = useBusinessProducts(enabled);
  const plans = useMemo(
    () =>
      mergeTmf637Products(
        products.filter(({ productOffering }) => productOffering?.id !== MARKETPLACE_PRODUCT_ID),
      ),
    [products],
  );
  // Tiles are made anew on each render, outside the memo, because describePlan translates: kept by
  // products alone, they would stay in the old language.
  return { ...state, carouselConfig: plans.map(getBusinessCard) };
}
