/*
 * Runs the hook on the real store for a user with one mobile line, and checks that the navigation
 * is reset only while redirects are enabled.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { EntityTypes, UserAssetType } from '@/core/session/userModel';
import { changeData } from '@/core/store/slices/developerSettings';
import { saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { renderHookWithProviders } from '@/testing/render';
import { useGoToDashboard } from './useGoToDashboard';

// Otherwise the calls of the first case would still be counted in the second.
afterEach(() => jest.restoreAllMocks());

it.each([
  [false, [['Dashboard']]],
  [true, []],
])('with redirects disabled: %s, the owner of a line is led to %j', (value, routes) => {
  const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
  const assets = [
    { id: '420777', entityType: EntityTypes.PRODUCT, assetType: UserAssetType.Mobile },
  ];
  // Both dispatches come before the render, because the effect decides on mount.
  store.dispatch(saveUser({ access_token: 'token', user_info: { sub: 'me', userAssets: assets } }));
  store.dispatch(changeData({ key: 'isRedirectDisabled', value }));
  renderHookWithProviders(useGoToDashboard);
  expect(reset.mock.calls).toEqual(routes);
});
