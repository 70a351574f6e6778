/*
 * Checks which item of the bottom bar is marked for a given stack, once by the names of the
 * screens and once by the `barItem` a screen was opened with.
 */
import { NavigationItems } from '@/core/navigation/navigationItems';
import type { RouteName } from '@/core/navigation/routeNames';
import { navigationHandler } from './navigationHandler';

const { DASHBOARD, BILLING_SCREEN_SECOND, PRODUCT_AND_SERVICES_SCREEN, QMA_12_MY_ACCOUNT_SCREEN } =
  NavigationItems;

it.each<[RouteName[], NavigationItems]>([
  [['Dashboard'], DASHBOARD],
  [['Dashboard', 'BusinessOverview'], PRODUCT_AND_SERVICES_SCREEN],
  [['Dashboard', 'QMA12MyAccountScreen', 'SettingsScreen'], QMA_12_MY_ACCOUNT_SCREEN],
])('marks the item of %j again after a web page', (names, item) => {
  const mark = jest.fn();
  // The first round has the web page on top and the second has it closed, as after going back.
  // Only the last call is checked.
  for (const stack of [[...names, 'WebViewScreen'], names]) {
    const routes = stack.map((name) => ({ name, key: name }));
    navigationHandler({ routes, index: routes.length - 1 }, mark);
  }
  expect(mark).toHaveBeenLastCalledWith(item);
});

it.each([
  [undefined, PRODUCT_AND_SERVICES_SCREEN],
  [BILLING_SCREEN_SECOND, BILLING_SCREEN_SECOND],
])('a product that item %s has opened belongs to item %s', (barItem, marked) => {
  const mark = jest.fn();
  // Without an `index` the handler takes the first route as the one in front.
  navigationHandler({ routes: [{ name: 'ProductsAndServicesScreen', params: { barItem } }] }, mark);
  expect(mark).toHaveBeenCalledWith(marked);
});
