/*
 * Derives product lists, ids and billing relations of the logged-in user from the Redux state.
 * Most selectors start from `selectUserAssets` and narrow it by entity type, asset type or related
 * role; a few ask `selectLine` instead. Those that build new arrays or objects go through
 * `createSelector`, so that the same reference comes back until an input changes and subscribed
 * components don't render again for nothing. Plain functions return primitives or objects already
 * held elsewhere.
 */
import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store/store';
import { User_Types } from '@/packages/foundation/services/userTypes';
import { selectLine, selectServiceNumberDigi } from './line';
import { selectUserAssets, selectUserInfoData } from './loginSelectors';
import { isPrePaid, notEmpty } from './predicates';
import {
  EligibleServiceSelectionAssetType,
  EntityTypes,
  IEntityType,
  Roles,
  UserAssetType,
  type UserAsset,
} from './userModel';

/**
 * Widened to `unknown[]` so that `includes` accepts any `assetType` without a type error.
 */
const serviceSelectionTypes: unknown[] = EligibleServiceSelectionAssetType;

const isProduct = ({ entityType }: UserAsset) => entityType === EntityTypes.PRODUCT;
const idsOf = (assets: { id: string }[]) => assets.map(({ id }) => id);
/**
 * Filters first, then removes duplicates and keeps the order of first appearance: 7, 8, 7 becomes
 * 7, 8.
 */
const unique = (ids: string[]) => [...new Set(ids.filter(notEmpty))];

const relatedOfType = ({ relatedAsset = [] }: UserAsset, type: Roles) =>
  relatedAsset.filter(({ assetType }) => assetType === type);

/**
 * Looks at every asset, whatever its entity type, and gives false while there are no assets.
 */
const hasAssetOfType = (type: UserAssetType) => (state: RootState) =>
  Boolean(selectUserAssets(state)?.some(({ assetType }) => assetType === type));

export const isKrtvSubscriber = hasAssetOfType(UserAssetType.Krtv);
export const isMobileSubscriber = hasAssetOfType(UserAssetType.Mobile);
export const isFbbSubscriber = hasAssetOfType(UserAssetType.Broadband);
export const isBastionixSubscriber = hasAssetOfType(UserAssetType.Bastionix);

/**
 * The default covers a state without assets. As the result is memoised, that case also returns one
 * and the same empty array.
 */
export const selectProductAssets = createSelector([selectUserAssets], (assets = []) =>
  assets.filter(isProduct),
);

/**
 * Narrower than `isMobileSubscriber`: a mobile asset that is not a product makes that one true but
 * is missing here.
 */
export const selectMobileAssets = createSelector([selectProductAssets], (products) =>
  products.filter(({ assetType }) => assetType === UserAssetType.Mobile),
);

export const selectHasMoreProducts = (state: RootState) => selectProductAssets(state).length > 1;

/** Nothing while nobody is logged in, unlike the other lists. */
export const selectProductNumbers = createSelector([selectUserAssets], (assets) =>
  assets ? idsOf(assets.filter(isProduct)) : undefined,
);

/** The service that the app is about right now; a user without one is known by the login itself. */
export const selectServiceNumber = (state: RootState) =>
  selectServiceNumberDigi(state) || selectUserInfoData(state)?.sub;

/**
 * Wider than `selectProductNumbers`: every entity type except the actor context counts, and assets
 * without an id are left out.
 */
export const selectServiceNumbers = createSelector([selectUserAssets], (assets = []) =>
  idsOf(assets.filter(({ id, entityType }) => id && entityType !== IEntityType.ACTOR_CONTEXT)),
);

export const selectServiceNumbersForNonMobileProducts = createSelector(
  [selectProductAssets],
  (products) =>
    idsOf(products.filter(({ id, assetType }) => id && assetType !== UserAssetType.Mobile)),
);

/**
 * An asset of type T with id 42 becomes the id 42 with the name "T - 42".
 */
export const selectServiceSelectionAssets = createSelector([selectUserAssets], (assets = []) =>
  assets
    .filter(({ id, assetType }) => id && serviceSelectionTypes.includes(assetType))
    .map(({ id, assetType }) => ({ id, name: `${assetType} - ${id}` })),
);

/**
 * Each call makes a new, unmemoised selector. That costs no extra renders, because it returns the
 * asset object from the state itself and not a copy.
 */
export const selectUserAssetById = (wanted?: string | null) => (state: RootState) =>
  selectUserAssets(state)?.find(({ id }) => id === wanted);

/** The asset of the current service number. */
export const selectUserAsset = (state: RootState) =>
  selectUserAssetById(selectServiceNumber(state))(state);

export const selectPrepaidAssets = createSelector([selectUserAssets], (assets = []) =>
  assets.filter(({ id, paymentType }) => id && isPrePaid(paymentType)),
);

/**
 * Prepaid has to be proven by the list: an unknown service number, or no assets at all, gives
 * `PAY_M`.
 */
export const selectPaymentType = createSelector(
  [selectPrepaidAssets, selectServiceNumber],
  (prepaid, serviceNumber) =>
    prepaid.some(({ id }) => id === serviceNumber) ? User_Types.PAY_G : User_Types.PAY_M,
);

/**
 * Reads the related accounts of all assets, whereas `selectUserBillingAccountIds` reads those of
 * products only.
 */
export const selectOwningAccounts = createSelector([selectUserAssets], (assets = []) =>
  unique(assets.flatMap((asset) => idsOf(relatedOfType(asset, Roles.OWNING_ACCOUNT)))),
);

/**
 * `||` and not `??`, so that an empty number becomes `undefined` too.
 */
export const selectUserOwningAccountId = (state: RootState) =>
  selectLine(state).caNumber || undefined;

export const selectUserBillingAccountIds = createSelector([selectProductAssets], (products) =>
  unique(products.flatMap((product) => idsOf(relatedOfType(product, Roles.BILLING_ACCOUNT)))),
);

/**
 * Finds an asset that is itself a billing account, the first if there are several. The ids in
 * `selectUserBillingAccountIds` come from `relatedAsset` instead, so the two can differ.
 */
export const selectUserBillingAccount = (state: RootState) =>
  selectUserAssets(state)?.find(({ assetType }) => assetType === UserAssetType.BILLING_ACCOUNT);

export const selectUserBillingAccountId = (state: RootState) => selectUserBillingAccount(state)?.id;

export const selectUserBillingAccountIdDigi = (state: RootState) =>
  selectLine(state).baNumber || undefined;

/** By the id of the billing account that pays for the asset; the last asset of each counts. */
export const selectUserAssetsByBilling = createSelector(
  [selectUserAssets],
  (assets = []): Record<string, UserAsset | undefined> =>
    Object.fromEntries(
      assets.flatMap((asset) =>
        relatedOfType(asset, Roles.BILLING_ACCOUNT)
          .slice(0, 1)
          .map(({ id }) => [id, asset]),
      ),
    ),
);

/** The billing account that pays for a service. */
export const selectBAWithServiceNumber = (serviceNumber?: string) => (state: RootState) =>
  serviceNumber ? selectLine(state, serviceNumber).baNumber : '';

/** Whether the billing account pays for a service of that type. */
export const hasBAProvidedSubscription =
  (billingAccountId: string, type: string) => (state: RootState) =>
    Boolean(
      selectUserAssets(state)?.some(
        ({ assetType, relatedAsset }) =>
          assetType === type && relatedAsset?.some(({ id }) => id === billingAccountId),
      ),
    );

export const selectActorContextAssets = createSelector([selectUserAssets], (assets = []) =>
  assets.filter(({ entityType }) => entityType === IEntityType.ACTOR_CONTEXT),
);

/**
 * Searches only among the actor contexts, so an asset of this type with another entity type is not
 * found.
 */
export const selectActualContext = (state: RootState) =>
  selectActorContextAssets(state).find(
    ({ assetType }) => assetType === UserAssetType.ACTUAL_CONTEXT,
  );
