import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store/store';
import {
  selectCurrentAccountId,
  selectServiceNumberFromDashboard,
} from './currentAccountSelectors';
import { selectSelectedAccount, selectUserAssets } from './loginSelectors';
import { EntityTypes, Roles, UserAssetType, type UserAsset } from './userModel';

/** A service, the billing account that pays for it and the customer account that owns both. */
export interface LineIds {
  serviceNumber: string;
  baNumber: string;
  caNumber: string;
}

export const isWholeLine = (line: Partial<LineIds>): line is LineIds =>
  Boolean(line.serviceNumber && line.baNumber && line.caNumber);

const isProduct = ({ entityType }: UserAsset) => entityType === EntityTypes.PRODUCT;
const isMobile = (asset: UserAsset) => isProduct(asset) && asset.assetType === UserAssetType.Mobile;
const isPayer = ({ assetType }: UserAsset) => assetType === Roles.BILLING_ACCOUNT;
const isOwner = ({ assetType, entityType }: UserAsset) =>
  assetType === Roles.OWNING_ACCOUNT || entityType === EntityTypes.OWNING_ACCOUNT;

const withParents = (asset?: UserAsset): UserAsset[] =>
  asset ? [asset, ...(asset.relatedAsset ?? [])] : [];

/**
 * What the login holds of an account, a billing account or a service. Without an id it is the chosen
 * account, and while none is chosen, everything.
 */
export const selectAssetsOf = createSelector(
  [selectUserAssets, (state: RootState, id?: string) => id || selectCurrentAccountId(state)],
  (assets = [], wanted) =>
    wanted ? assets.filter((asset) => withParents(asset).some(({ id }) => id === wanted)) : assets,
);

/**
 * Whom an action is for: the service with that number, or else the first mobile line of the account
 * with that id, or else of the chosen account. What the login doesn't name is empty, and nothing
 * of another account stands in for it.
 */
export const selectLine = createSelector(
  [selectAssetsOf, selectUserAssets, (_: RootState, id?: string) => id],
  (held, assets = [], wanted): LineIds => {
    const service = held.find((asset) => isProduct(asset) && asset.id === wanted);
    const line = service ?? held.find(isMobile);
    const named = withParents(
      line ?? held.find(isProduct) ?? held.find(isPayer) ?? held.find(isOwner),
    );
    const baNumber = named.find(isPayer)?.id ?? '';
    const payer = assets.find((asset) => isPayer(asset) && asset.id === baNumber);
    return {
      serviceNumber: line?.id ?? '',
      baNumber,
      caNumber: [...named, ...withParents(payer)].find(isOwner)?.id ?? '',
    };
  },
);

/** The mobile line of the chosen account. */
export const selectServiceNumberDigi = (state: RootState) =>
  selectSelectedAccount(state) || selectLine(state).serviceNumber || undefined;

/**
 * A mobile line of whatever kind, if the login names it: the one with that number, or else that of
 * the chosen account.
 */
export function selectMobileLine(state: RootState, wanted?: string) {
  const serviceNumber = wanted || selectServiceNumberDigi(state);
  const isWanted = (asset: UserAsset) => isMobile(asset) && asset.id === serviceNumber;
  return selectUserAssets(state)?.some(isWanted) ? selectLine(state, serviceNumber) : undefined;
}

/** The service whose card the home has shown last, unless another account has been chosen since. */
export function selectShownNumber(state: RootState) {
  const shown = selectServiceNumberFromDashboard(state);
  const isIn = (assets: UserAsset[] = []) => assets.some(({ id }) => id === shown);
  const isOfOtherAccount = isIn(selectUserAssets(state)) && !isIn(selectAssetsOf(state));
  return isOfOtherAccount ? selectLine(state).serviceNumber : shown;
}
