import { useMemo } from 'react';

import { selectProductAssets } from '@/core/session/assetSelectors';
import { Roles, type UserAsset } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useBillingAccounts } from '../../billing/billingAccounts';
import { isDigisubBillingAccount } from '../billingAccount';

const getPayerId = ({ relatedAsset }: UserAsset) =>
  relatedAsset?.find(({ assetType }) => assetType === Roles.BILLING_ACCOUNT)?.id ?? '';

/** The id of the billing account that pays for the first of the services. */
export const getBaNumber = (assets: readonly UserAsset[]) =>
  assets[0] ? getPayerId(assets[0]) : '';

interface AssetsOptions {
  /** Gives the services that a digital subscription does not pay for instead. */
  excludeDigisubAssets?: boolean;
}

/** The services that the user's digital subscription pays for. */
export function useDigisubUserAssets({ excludeDigisubAssets = false }: AssetsOptions = {}) {
  const productAssets = useAppSelector(selectProductAssets);
  const { data, isLoading, isFetching, isSuccess, isError, isIdle, refetch } = useBillingAccounts();
  const lists = useMemo(() => {
    const billingAccounts = data?.billingAccounts ?? [];
    const digisubIds = new Set<string>(
      billingAccounts.filter(isDigisubBillingAccount).map(({ id }) => id),
    );
    const assets = productAssets.filter(
      (asset) => digisubIds.has(getPayerId(asset)) !== excludeDigisubAssets,
    );
    return { assets, billingAccounts };
  }, [data, productAssets, excludeDigisubAssets]);
  return { ...lists, isLoading, isFetching, isSuccess, isError, isIdle, refetch };
}
