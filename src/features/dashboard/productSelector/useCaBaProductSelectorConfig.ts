/*
 * Builds the cards of a business account, one for each plan instead of one for each service.
 * `describePlans` drops the marketplace product, merges the services into plans and makes cards,
 * filters and a count; the hook then adds the press action, which depends on the screen. The
 * result is cached by the identity of the products and accounts and by the language. `_locale` is
 * not read in the body, but the cards hold translated texts, so without it a change of language
 * would return the old ones.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { formatCurrencyWithPrice } from '@/core/format/price';
import { useLocale } from '@/core/language/useLocale';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { Roles } from '@/core/session/userModel';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import {
  findBillingAccountById,
  getProductTypeByBillingAccount,
  type BillingAccountRecord,
} from '@/graphql/model/billingAccount';
import { MARKETPLACE_PRODUCT_ID } from '@/graphql/model/businessPlans';
import { mergeTmf637Products } from '@/graphql/model/businessProducts';
import { findCurrentTariffPrice } from '@/graphql/model/product';
import { findRelatedPartyId } from '@/graphql/model/relatedParties';
import {
  ProductDetailType,
  type ProductSelectorItem,
} from '@/kestrel/libs/homepage/productSelector/productSelectorItem';
import {
  describePlan,
  navigateToBusinessOverview,
  type Plan,
} from '../primaryTiles/business/businessPlan';
import { useBusinessProducts } from '../primaryTiles/business/useBusinessProducts';
import { translate } from '../primaryTiles/model/tileTexts';
import { buildFilterCategories } from './buildFilterCategories';
import { DETAILS_BUTTON } from './cards/cardPieces';

type Products = ReturnType<typeof useBusinessProducts>['products'];
type Accounts = readonly BillingAccountRecord[] | null | undefined;

/**
 * Reads translations besides its arguments, so it belongs inside a cache that is keyed by
 * language.
 */
function getPlanCard(plan: Plan, accounts: Accounts): ProductSelectorItem {
  const { group, type, name, isActive, state, users } = describePlan(plan);
  // The payer is found in two steps: the plan's main product names the id of a billing account,
  // and the account is then looked up by it. If no account is found, the payment type stays empty
  // and the card is still made.
  const payerId = findRelatedPartyId(plan.mainProduct.relatedParty, Roles.BILLING_ACCOUNT);
  const payer = findBillingAccountById(accounts, payerId);
  const price = formatCurrencyWithPrice(findCurrentTariffPrice(plan.mainProduct));
  // The card stands for a plan and its users, not for one line, hence the empty number and the
  // users in place of a name. For a price of 599 CZK the detail starts with that amount, followed
  // by the text for per user and month.
  return {
    serviceNumber: '',
    header: {
      title: type?.subscriptionTypeText ?? '',
      name: users,
      image: type?.productSelectorHeaderImage,
    },
    hideEditIcon: true,
    subscriptionType: group,
    paymentType: payer && getProductTypeByBillingAccount(payer),
    products: [
      {
        type: ProductDetailType.SERVICE,
        iconName: type?.icon,
        title: name,
        detail: `${price} ${translate('per_user_per_month')}`,
        balance: state,
        isConnected: isActive,
      },
    ],
  };
}

/** Made once for each answer and language, however many read it. */
const describePlans = weakMapMemoize((products: Products, accounts: Accounts, _locale: string) => {
  // Filtered before merging, so the marketplace product is missing from the cards, the filters and
  // the count alike.
  const services = products.filter(
    ({ productOffering }) => productOffering?.id !== MARKETPLACE_PRODUCT_ID,
  );
  // The plan is kept beside its card because the press action needs it later.
  const plans = mergeTmf637Products(services).map((plan) => ({
    plan,
    card: getPlanCard(plan, accounts),
  }));
  const filterCategories = buildFilterCategories(
    plans.map(({ card }) => ({
      productGroup: card.subscriptionType,
      productType: card.paymentType,
    })),
  );
  // Counts services, not cards: 2,000 services that share a few plans give a count of 2,000 and a
  // much shorter list.
  return { plans, filterCategories, productCount: services.length };
});

/** One card for each plan of a business account. */
export function useCaBaProductSelectorConfig(enabled = true) {
  const { setTrayVisable } = useScreenProps();
  const { products, ...state } = useBusinessProducts(enabled);
  const accounts = useBillingAccounts().data?.billingAccounts;
  // A new array with the same products would miss the cache, and `plans` would then change and
  // rebuild the list below.
  const { plans, ...counts } = describePlans(products, accounts, useLocale());

  const productList = useMemo(() => {
    // The flag is asked at the time of the press, so a handler made earlier still follows it. When
    // it is off, the press does nothing and the tray stays as it was.
    const open = (plan: Plan) => () => {
      if (!isFeatureAllowed(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_PLANS)) return;
      setTrayVisable?.(false);
      navigateToBusinessOverview(plan);
    };
    // The action goes on a copy, because the cached cards are shared by all readers of
    // `describePlans`.
    return plans.map(({ plan, card }): ProductSelectorItem => ({
      ...card,
      action1: { title: DETAILS_BUTTON, onPress: open(plan) },
    }));
  }, [plans, setTrayVisable]);

  return { ...state, ...counts, productList };
}
