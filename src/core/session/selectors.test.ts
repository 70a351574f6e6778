/*
 * Exercises the session selectors on small hand-made states, without a store. `stateOf` and
 * `withAssets` build the login around a user, and `product` builds an asset with its two parents.
 * The cases cover the fallbacks while nobody is logged in, the order in which a service or a role
 * is picked, and the identity of remembered results.
 */
import { nowConfig } from '@/core/language/clock';
import type { RootState } from '@/core/store/store';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import * as assetsOf from './assetSelectors';
import { selectServiceNumberDigi } from './line';
import * as account from './currentAccountSelectors';
import { selectAssetsTree } from './identityAssetSelectors';
import * as login from './loginSelectors';
import { isApiError } from './predicates';
import { roleAndServiceSelector } from './roleAndServiceSelector';
import type { UserAsset, UserInfo } from './userModel';

/**
 * Without a user `data` stays undefined, as while nobody is logged in. The empty `currentAccount`
 * means that nothing is chosen, so selectors that narrow by the chosen account see all assets.
 */
const stateOf = (user?: Partial<UserInfo>, more: { selectedAccount?: string } = {}) =>
  ({
    login: { data: user && { access_token: 'token', user_info: user }, ...more },
    currentAccount: {},
  }) as unknown as RootState;

const withAssets = (...userAssets: UserAsset[]) => stateOf({ sub: 'eva@example.com', userAssets });

const related = (assetType: string, id: string) => ({ id, assetType });
/**
 * The order of the parents matters: the asset tree hangs a product under the last one, here the
 * billing account.
 */
const product = (id: string, billingAccount: string, assetType = 'mobile'): UserAsset => ({
  id,
  assetType,
  entityType: 'product',
  relatedAsset: [related('owningAccount', 'C1'), related('billingAccount', billingAccount)],
});

it.each([
  ['urn:korimo:loa:gold', true],
  ['urn:korimo:loa:gold:two-factor', true],
  ['urn:korimo:loa:silver:pwd', false],
])('takes a session at %s for logged in: %s', (assetType, isLoggedIn) => {
  // The level of assurance is the `assetType` of the session asset, which is found by its
  // `entityType`; the empty id plays no part.
  const state = withAssets({ id: '', entityType: 'session', assetType });
  expect(login.selectIsLoggedIn(state)).toBe(isLoggedIn);
  // The token can be read at the silver level too, although that does not count as logged in.
  expect(login.selectAccessToken(state)).toBe('token');
});

it('answers while nobody is logged in', () => {
  const state = stateOf();
  expect(login.selectIsLoggedIn(state)).toBe(false);
  expect(login.selectIsAccessTokenValid(state)).toBe(false);
  expect(login.selectIsOldWorldUser(state)).toBe(false);
  expect(login.selectBusinessUserRole(state)).toBe('empty');
  expect(assetsOf.selectPaymentType(state)).toBe('PAYM');
  expect(assetsOf.selectProductNumbers(state)).toBeUndefined();
  expect(assetsOf.selectUserOwningAccountId(state)).toBeUndefined();
  expect(roleAndServiceSelector(state)).toEqual({ serviceId: '', userRole: 'user' });
});

it('lets a token end while the app runs', () => {
  // The expiry is text in seconds, so `'1000'` means 1,000,000 milliseconds.
  const state = { login: { data: { expires_at: '1000' } } } as unknown as RootState;
  nowConfig.mockNow = dayjs(999_000);
  expect(login.selectIsAccessTokenValid(state)).toBe(true);
  // At the very moment of expiry the token has ended, as the comparison is strict. The state is
  // the same object as before, so a remembered result would still say true.
  nowConfig.mockNow = dayjs(1_000_000);
  expect(login.selectIsAccessTokenValid(state)).toBe(false);
  // The clock is shared by the whole module, so a time left in place would reach the tests that
  // follow.
  delete nowConfig.mockNow;
});

it.each([
  [{ sub: 'a@example.com', email: 'b@example.com' }, 'a@example.com'],
  [{ sub: '420777000111', email: 'b@example.com' }, 'b@example.com'],
  [{ sub: 'BA:1', email: '' }, undefined],
])('finds the e-mail address of the login %j', (user, email) => {
  expect(login.selectCILoginEmail(stateOf(user))).toBe(email);
});

it('names the current service by the pick, the first mobile product, then the login', () => {
  // P1 comes first but is a `tv` product, so the search for a mobile line passes it over and takes
  // P2.
  const user = { sub: 'S', userAssets: [product('P1', 'B1', 'tv'), product('P2', 'B1')] };
  const numbersOf = (state: RootState) => [
    assetsOf.selectServiceNumber(state),
    selectServiceNumberDigi(state),
  ];
  // X is not among the assets: a pick is returned without being looked up.
  expect(numbersOf(stateOf(user, { selectedAccount: 'X' }))).toEqual(['X', 'X']);
  expect(numbersOf(stateOf(user))).toEqual(['P2', 'P2']);
  // With no assets the two part ways: one falls back to the subject of the login, the other has
  // nothing to name.
  expect(numbersOf(stateOf({ sub: 'S' }))).toEqual(['S', undefined]);
});

it('tells prepaid from postpaid by the current service', () => {
  const prepaid = { ...product('P2', 'B1'), paymentType: 'PRE' };
  expect(assetsOf.selectPaymentType(withAssets(prepaid))).toBe('PAYG');
  // P1 is now the current service and has no payment type, so the answer is `PAYM` even though P2
  // is prepaid.
  expect(assetsOf.selectPaymentType(withAssets(product('P1', 'B1'), prepaid))).toBe('PAYM');
});

it('finds the accounts behind the products', () => {
  // All three products share the owner C1, and P1 and P3 share B1, so the lists below must name
  // each account once.
  const state = withAssets(product('P1', 'B1'), product('P2', 'B2'), product('P3', 'B1', 'tv'));
  expect(assetsOf.selectOwningAccounts(state)).toEqual(['C1']);
  expect(assetsOf.selectUserOwningAccountId(state)).toBe('C1');
  expect(assetsOf.selectUserBillingAccountIds(state)).toEqual(['B1', 'B2']);
  // Of two products on one billing account the later one is kept: P3, not P1.
  expect(assetsOf.selectUserAssetsByBilling(state)).toMatchObject({ B1: { id: 'P3' } });
  expect(assetsOf.selectBAWithServiceNumber('P2')(state)).toBe('B2');
  expect(assetsOf.selectBAWithServiceNumber('other')(state)).toBe('');
  expect(assetsOf.hasBAProvidedSubscription('B2', 'mobile')(state)).toBe(true);
  expect(assetsOf.hasBAProvidedSubscription('B2', 'tv')(state)).toBe(false);
});

// An owner asks by the customer account, an admin by the billing account, and the other roles by
// the service number.
it.each([
  [['owner'], 'C1', 'owner'],
  [['admin', 'owner'], 'B1', 'admin'],
  [['subscriber'], 'P1', 'subscriber'],
  [['guest', 'owner'], 'P1', 'user'],
])('asks for products by the role %j', (role, serviceId, userRole) => {
  const state = stateOf({ role, userAssets: [product('P1', 'B1')] });
  expect(roleAndServiceSelector(state)).toEqual({ serviceId, userRole });
});

it('hangs each asset under its parent, wherever that stands in the list', () => {
  // C9 is not among the assets, so B1 has no parent to hang under and becomes a root.
  const billing = { id: 'B1', relatedAsset: [related('owningAccount', 'C9')] };
  // The product stands before its parent, which works only if all nodes exist before any is hung.
  const assets = [product('P1', 'B1'), billing, { id: '', entityType: 'session' }];
  const tree = selectAssetsTree(withAssets(...assets));
  expect(tree).toEqual([{ ...billing, children: [assets[0]] }, assets[2]]);
  // The tree is built from copies; children added to the originals would change the state.
  expect(billing).not.toHaveProperty('children');
});

it('keeps a list the same object until the assets change', () => {
  const state = withAssets(product('P1', 'B1'));
  // `login` is a new object here, but its `data` and the assets inside are the same, and the
  // remembered result depends on those.
  const later = { ...state, login: { ...state.login, isSigningOut: true } };
  expect(assetsOf.selectMobileAssets(later)).toBe(assetsOf.selectMobileAssets(state));
});

it('knows a picked account only by both its kind and its id', () => {
  const pick = (currentAccount: object) => ({ currentAccount }) as RootState;
  const business = { id: 'C1', entityType: 'customer', customerSegment: 'business' };
  // `toBe` demands the slice itself, not a copy, so the result is stable between calls.
  expect(account.selectCurrentAccount(pick(business))).toBe(business);
  expect(account.selectCurrentAccount(pick({ id: 'C1' }))).toBeUndefined();
  expect(account.selectIsBusinessCaOrBa(pick(business))).toBe(true);
  expect(account.selectIsBusinessCaOrBa(pick({ ...business, entityType: 'product' }))).toBe(false);
});

it.each([
  [new Error('down'), true],
  [{ data: { message: 'down' } }, true],
  [{ data: { message: '' } }, false],
  [null, false],
])('tells whether %j is an error of a call', (value, isError) => {
  expect(isApiError(value)).toBe(isError);
});
