import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store/store';
import { selectIsBusinessConsumer } from './currentAccountSelectors';
import { selectAssetsOf } from './line';
import { EntityTypes, Roles, UserAssetType, type UserAsset } from './userModel';

const isProduct = ({ entityType }: UserAsset) => entityType === EntityTypes.PRODUCT;
const isTelevision = ({ assetType }: UserAsset) => assetType === UserAssetType.Krtv;
const isMobile = ({ assetType }: UserAsset) => assetType === UserAssetType.Mobile;

/** The services of the current account; those of all accounts while none is current. */
export const selectAccountServices = createSelector([selectAssetsOf], (assets) => {
  const products = assets.filter(isProduct);
  const payers = products.flatMap(({ relatedAsset = [] }) =>
    relatedAsset.filter(({ assetType }) => assetType === Roles.BILLING_ACCOUNT),
  );
  const serviceNumber = products.find((product) => isMobile(product) || isTelevision(product))?.id;
  return {
    count: products.length,
    serviceNumber,
    /** The same, or that of another product for somebody with neither a mobile line nor a TV. */
    productNumber: serviceNumber ?? products[0]?.id,
    hasTelevision: products.some(isTelevision),
    billingAccountId: payers[0]?.id,
  };
});

/**
 * Whether the current account has any. Until the operator has listed them, the login tells it, but
 * that of a large company names none.
 */
export const selectHasProducts = (state: RootState) =>
  state.currentAccount.hasProducts ??
  (selectAccountServices(state).count > 0 || selectIsBusinessConsumer(state));
