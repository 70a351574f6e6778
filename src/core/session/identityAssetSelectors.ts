import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store/store';
import { selectIsProduct } from './currentAccountSelectors';
import { selectAssetsOf, selectLine } from './line';
import { selectUserAssets } from './loginSelectors';
import { EntityTypes, UserAssetType, UserRoles, type UserAsset } from './userModel';

export interface AssetNode extends UserAsset {
  children?: AssetNode[];
}

/** Hangs each asset under the last of its related assets, if the user holds that one too. */
function growTree(assets: UserAsset[]) {
  const nodes = new Map(assets.map((asset): [string, AssetNode] => [asset.id, { ...asset }]));
  const roots: AssetNode[] = [];
  nodes.forEach((node) => {
    const last = node.relatedAsset?.at(-1);
    const parent = last && nodes.get(last.id);
    const siblings = parent ? (parent.children ??= []) : roots;
    siblings.push(node);
  });
  return roots;
}

export const selectAssetsTree = createSelector([selectUserAssets], (assets = []) =>
  growTree(assets),
);

/** The customer accounts among those that the user can choose. */
export const selectCustomerIds = createSelector([selectAssetsTree], (assets) =>
  assets.filter(({ entityType }) => entityType === EntityTypes.OWNING_ACCOUNT).map(({ id }) => id),
);

const selectIds = (isWanted: (asset: UserAsset) => unknown) =>
  createSelector([selectUserAssets], (assets = []) => assets.filter(isWanted).map(({ id }) => id));

export const selectKRIDOwningAccounts = selectIds(({ role }) => role === UserRoles.OWNER);

export const selectKRIDServiceNumbers = selectIds(
  ({ assetType }) => assetType === UserAssetType.Krtv || assetType === UserAssetType.Mobile,
);

/** Those of the chosen account. */
export const selectKRIDServiceNumbersForKRTVProducts = createSelector([selectAssetsOf], (assets) =>
  assets
    .filter(
      ({ id, assetType, entityType }) =>
        id && entityType === EntityTypes.PRODUCT && assetType === UserAssetType.Krtv,
    )
    .map(({ id }) => id),
);

/** The user's own number, whichever account is chosen. */
export const selectKRIDServiceNumber = (state: RootState) =>
  selectUserAssets(state)?.find(({ assetType }) => assetType === UserAssetType.Mobile)?.id;

/**
 * The billing account of the chosen account on which the user may buy. Somebody who only uses the
 * chosen line buys on an account of their own.
 */
export function selectKRIDUserBillingAccount(state: RootState) {
  const held = selectIsProduct(state) ? selectUserAssets(state) : selectAssetsOf(state);
  const payers = held?.filter(({ assetType }) => assetType === UserAssetType.BILLING_ACCOUNT) ?? [];
  const { baNumber } = selectLine(state);
  return (payers.find(({ id }) => id === baNumber) ?? payers[0])?.id;
}
