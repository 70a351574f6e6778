/*
 * Derives from the stored answer of a login who the user is, how strongly they signed in and which
 * role they hold. Most selectors go through `selectUserInfoData`, which gives undefined while
 * nobody is logged in; those built on it then fall back to undefined, false or a default role. The
 * level of assurance is read from the session asset among the user's assets, not from the token
 * itself.
 */
import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store/store';
import { checkTokenValidity } from './predicates';
import { findSessionAsset, EntityTypes, isGoldAccessToken, userIdOf, UserRoles } from './userModel';

const userRoles: unknown[] = Object.values(UserRoles);

/**
 * Roles arrive as plain strings. The list is typed as `unknown[]` so that `includes` accepts a
 * value not yet known to be a role.
 */
const isUserRole = (role: unknown): role is UserRoles => userRoles.includes(role);

export const selectLogin = ({ login }: RootState) => login;
export const selectLoginData = ({ login }: RootState) => login.data;
export const selectAccessToken = ({ login }: RootState) => login.data?.access_token;
export const selectAccessTokenExpiresAt = ({ login }: RootState) => login.data?.expires_at;
export const selectUserInfoData = ({ login }: RootState) => login.data?.user_info;

/** Not remembered: time alone ends it. */
export const selectIsAccessTokenValid = (state: RootState) =>
  checkTokenValidity(selectAccessTokenExpiresAt(state));

export const selectSelectedAccount = ({ login }: RootState) => login.selectedAccount;
export const selectSelectedProduct = selectSelectedAccount;
export const selectIsLinkedAccount = ({ login }: RootState) => login.isLinkingAccount;
export const selectIsOnboardingComplete = ({ login }: RootState) => login.isOnboardingComplete;
export const selectIsSigningOut = ({ login }: RootState) => login.isSigningOut;

export const selectUserPhoneNumber = (state: RootState) => selectUserInfoData(state)?.phone_number;
export const selectUserAssets = (state: RootState) => selectUserInfoData(state)?.userAssets;
export const selectUserCategory = (state: RootState) => selectUserInfoData(state)?.category;

/**
 * Remembered because it builds an object: a plain selector would return a new one on every call,
 * and components that compare by reference would draw again for nothing.
 */
export const selectAssetEntityType = createSelector([selectUserAssets], (assets) => ({
  assetSession: findSessionAsset(assets)?.assetType,
}));

export const selectIsGoldAuthenticated = (state: RootState) =>
  isGoldAccessToken(selectAssetEntityType(state).assetSession);

/** A login of a lower level of assurance does not count, a token that has expired does. */
export const selectIsLoggedIn = (state: RootState) =>
  Boolean(selectUserInfoData(state)) && selectIsGoldAuthenticated(state);

export const selectIsCustomerIdentity = (state: RootState) =>
  Boolean(selectUserInfoData(state)?.sub?.includes('@'));

export const selectIsBALogin = (state: RootState) =>
  Boolean(selectUserInfoData(state)?.sub?.startsWith('BA:'));

/**
 * The first check keeps the state without a login out, where the category is missing too.
 */
export const selectIsOldWorldUser = (state: RootState) =>
  Boolean(selectUserInfoData(state)) && !selectUserCategory(state);

/**
 * A subject with an `@` wins over the `email` field. An empty `email` ends as undefined, never as
 * an empty string.
 */
export function selectCILoginEmail(state: RootState) {
  const user = selectUserInfoData(state);
  return user?.sub?.includes('@') ? user.sub : user?.email || undefined;
}

/**
 * Only the first role counts, and an unknown one becomes `user`: `['guest', 'owner']` gives
 * `user`, not `owner`.
 */
export function selectUserRole(state: RootState) {
  const role = selectUserInfoData(state)?.role?.[0];
  return isUserRole(role) ? role : UserRoles.USER;
}

/** Whether the login is that of an end user, whatever is chosen. */
export const selectIsEndUser = (state: RootState) => selectUserRole(state) === UserRoles.USER;

/**
 * This role stands on the first customer account among the assets, so it can differ from that of
 * `selectUserRole`. A missing or empty one gives `empty`.
 */
export const selectBusinessUserRole = (state: RootState): string =>
  selectUserAssets(state)?.find(({ entityType }) => entityType === EntityTypes.OWNING_ACCOUNT)
    ?.role || UserRoles.EMPTY;

const selectRelationship = (state: RootState) =>
  selectUserInfoData(state)?.userinfoRelationship?.[0];

export const selectRelationshipType = (state: RootState) =>
  selectRelationship(state)?.relationshipType;
export const selectCustomerIdentityID = (state: RootState) =>
  selectRelationship(state)?.userinfo?.sub;

export const selectUserId = (state: RootState) => userIdOf(selectUserInfoData(state));
