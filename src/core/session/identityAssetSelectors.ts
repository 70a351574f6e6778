import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store/store';
import { selectUserAssets } from './loginSelectors';
import { IEntityType, UserAssetType, UserRoles, type UserAsset } from './userModel';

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

const selectIds = (isWanted: (asset: UserAsset) => unknown) =>
  createSelector([selectUserAssets], (assets = []) => assets.filter(isWanted).map(({ id }) => id));

const selectFirstId = (type: UserAssetType) => (state: RootState) =>
  selectUserAssets(state)?.find(({ assetType }) => assetType === type)?.id;

export const selectKRIDOwningAccounts = selectIds(({ role }) => role === UserRoles.OWNER);

export const selectKRIDServiceNumbers = selectIds(
  ({ assetType }) => assetType === UserAssetType.Krtv || assetType === UserAssetType.Mobile,
);

export const selectKRIDServiceNumbersForKRTVProducts = selectIds(
  ({ id, assetType, entityType }) =>
    id && entityType === IEntityType.PRODUCT && assetType === UserAssetType.Krtv,
);

export const selectKRIDServiceNumber = selectFirstId(UserAssetType.Mobile);
export const selectKRIDUserBillingAccount = selectFirstId(UserAssetType.BILLING_ACCOUNT);
