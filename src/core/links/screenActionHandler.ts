/*
 * Opens the screen that a link names, if the fixed list here has its word. A word leads either to
 * a route name, which is navigated to directly, or to a function that decides for itself what to
 * do with the parameters and the rest of the path. Query values reach a route wrapped by fromLink,
 * apart from its own parameters.
 */
import { getHomeRoute } from '@/core/navigation/goHome';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { PlainRouteName } from '@/core/navigation/routeParams';
import { fromLink, type LinkParams } from './deepLink';
import { tariffPurchaseHandler } from './tariffPurchaseHandler';

/**
 * Runs when a link is followed and not when the list is built, so getHomeRoute is asked for the
 * route at that moment.
 */
type PathHandler = (params: LinkParams, path: string[]) => void;

type Entry = PlainRouteName | PathHandler;

/**
 * TypeScript infers from this body that the entry is a route name, and screenActionHandler relies
 * on it to narrow its target. A declared boolean return type would lose that.
 */
export const isStringPath = (entry?: Entry) => typeof entry === 'string';
export const isPathHandler = (entry?: Entry) => typeof entry === 'function';

const resetTo = (route: PlainRouteName, params: LinkParams) =>
  navigationAdapter.navigateWithResetAction(route, fromLink(params));

/** The only screens that a link may open, by the word that stands for each in links. */
const linkWords = new Map<string | undefined, Entry>([
  ['Subscription', 'Subscription'],
  ['SubscriptionHistory', 'SubscriptionHistory'],
  ['MySIMScreen', 'MySIMScreen'],
  ['QrCodeReader', 'QrCodeReader'],
  ['Dashboard', (params) => resetTo('Dashboard', params)],
  ['IntroScreen', (params) => resetTo('IntroScreen', params)],
  ['TariffPurchaseScreen', (_, path) => tariffPurchaseHandler(path)],
  ['AccountAssociationOTPScreen', 'AccountAssociationOTPScreen'],
  ['MyAccountScreen', 'QMA12MyAccountScreen'],
  ['AppSettings', 'SettingsScreen'],
  ['EndContract', 'QMA12EndContract'],
  ['QMATermsAndConditions', 'QMA12TermsConditions'],
  ['AppPermissions', 'AppPermissions'],
  ['PrivacySettings', 'QMA12PrivacySettings'],
  ['MessagesScreen', 'QMA12MessagesScreen'],
  ['MessageDetailScreen', 'QMA12MessageDetailScreen'],
  ['BillingScreenSecond', 'BillingScreenSecond'],
  ['BillingScreenThird', 'BillingScreenThird'],
  ['DashboardScreen', (params) => resetTo(getHomeRoute(), params)],
  ['QMA12PreLoginScreen', 'QMA12PreLoginScreen'],
  ['MyPlanScreen', 'ProductsAndServicesScreen'],
  ['Marketplace', 'MarketplaceScreen'],
  ['UsersAndGroups', 'UsersAndGroupsScreen'],
  ['BusinessOverview', 'BusinessOverview'],
]);

/**
 * Words are matched exactly, capitals included: "MyAccountScreen" opens QMA12MyAccountScreen. A
 * missing or unlisted word finds undefined, passes neither check and does nothing.
 */
export function screenActionHandler(word?: string, params?: LinkParams, path: string[] = []) {
  const target = linkWords.get(word);
  if (isStringPath(target)) {
    // The rest of the path is not used for a plain route.
    navigationAdapter.navigate(target, fromLink(params));
  } else if (isPathHandler(target)) {
    // Handlers expect an object, so a link without a query gives them an empty one.
    target(params ?? {}, path);
  }
}
