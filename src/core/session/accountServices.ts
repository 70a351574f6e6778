import { createSelector } from '@reduxjs/toolkit';

import { selectCurrentAccountId } from './currentAccountSelectors';
import { selectUserAssets } from './loginSelectors';
import { IEntityType, Roles, UserAssetType, type UserAsset } from './userModel';

const isProduct = ({ entityType }: UserAsset) => entityType === IEntityType.PRODUCT;
const isTelevision = ({ assetType }: UserAsset) => assetType === UserAssetType.Krtv;
const isMobile = ({ assetType }: UserAsset) => assetType === UserAssetType.Mobile;

const belongsTo =
  (accountId: string) =>
  ({ id, relatedAsset = [] }: UserAsset) =>
    id === accountId || relatedAsset.some((related) => related.id === accountId);

/** The services of the current account; those of all accounts while none is current. */
export const selectAccountServices = createSelector(
  [selectUserAssets, selectCurrentAccountId],
  (assets = [], accountId) => {
    const products = assets.filter(isProduct).filter(accountId ? belongsTo(accountId) : Boolean);
    const payers = products.flatMap(({ relatedAsset = [] }) =>
      relatedAsset.filter(({ assetType }) => assetType === Roles.BILLING_ACCOUNT),
    );
    return {
      count: products.length,
      serviceNumber: products.find((product) => isMobile(product) || isTelevision(product))?.id,
      hasTelevision: products.some(isTelevision),
      billingAccountId: payers[0]?.id,
    };
  },
);
