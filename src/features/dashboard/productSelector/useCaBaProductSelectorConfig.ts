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
import { aggregateProductPrices, MARKETPLACE_PRODUCT_ID } from '@/graphql/model/businessPlans';
import { mergeTmf637Products } from '@/graphql/model/businessProducts';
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

function getPlanCards(
  plans: readonly Plan[],
  accounts: readonly BillingAccountRecord[] | null | undefined,
  hideBottomBar: () => void,
): ProductSelectorItem[] {
  return plans.map((plan) => {
    const { group, type, name, isActive, state, users } = describePlan(plan);
    const payerId = findRelatedPartyId(plan.mainProduct.relatedParty, Roles.BILLING_ACCOUNT);
    const payer = findBillingAccountById(accounts, payerId);
    const price = formatCurrencyWithPrice(aggregateProductPrices([plan.mainProduct]));

    function open() {
      if (!isFeatureAllowed(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_PLANS)) return;
      hideBottomBar();
      navigateToBusinessOverview(plan);
    }

    return {
      serviceNumber: '',
      header: {
        title: type?.subscriptionTypeText ?? '',
        name: users,
        image: type?.productSelectorHeaderImage,
      },
      action1: { title: DETAILS_BUTTON, onPress: open },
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
  });
}

/** One card for each plan of a business account. */
export function useCaBaProductSelectorConfig(enabled = true) {
  const locale = useLocale();
  const { setTrayVisable } = useScreenProps();
  const { products, ...state } = useBusinessProducts(enabled);
  const accounts = useBillingAccounts().data?.billingAccounts;

  const cards = useMemo(() => {
    const services = products.filter(
      ({ productOffering }) => productOffering?.id !== MARKETPLACE_PRODUCT_ID,
    );
    const plans = mergeTmf637Products(services);
    const productList = getPlanCards(plans, accounts, () => setTrayVisable?.(false));
    return {
      productList,
      productCount: services.length,
      filterCategories: buildFilterCategories(
        productList.map((card) => ({
          productGroup: card.subscriptionType,
          productType: card.paymentType,
        })),
      ),
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- The cards hold texts in this language.
  }, [products, accounts, setTrayVisable, locale]);

  return { ...state, ...cards };
}
