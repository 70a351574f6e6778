/*
 * Holds the table of screens and the list of modals for links against a fixed idea of what a
 * visitor may see. Opening a route to visitors therefore takes two steps: the entry in the table
 * and a name in the groups here. The groups only explain why a route is open; the test flattens
 * them.
 */
import { ALLOWED_DEEP_LINK_MODALS_MAP } from '@/core/modals/linkModals';
import { routeNames } from '@/core/navigation/routeNames';
import { appScreens } from './appScreens';

/** A route belongs here only if it shows nothing of a customer while nobody is logged in. */
const forVisitors = {
  theStart: ['AppInitializerScreen', 'AlertScreen', 'ForcedUpgradeScreen', 'OutageScreen'],
  theWayIn: [
    'IntroScreen',
    'QMA12PreLoginScreen',
    'QMA12TermsConditions',
    'LoginByEmailScreen',
    'LoadingScreen',
    'KRIDCreateAccountDAVivad',
    'KRIDCreateAccountQMA12',
    'AccountAssociationOTPScreen',
    'AccountAssociationSuccessScreen',
  ],
  whatIsForSale: [
    'TariffPurchaseScreen',
    'TariffPurchaseNewCustomer',
    'QrCodeReader',
    'KRTVPurchase3Screen',
    'KRTVBenefitsPage',
    'MarketplaceScreen',
    'ApplicationsList',
    'LicencesDetailsScreen',
    'ProductInfoScreen',
    'ApplicationPDPPurchase',
  ],
  withAGuardOfItsOwn: ['WebViewScreen'],
  forDevelopers: ['DeveloperSettingsScreen', 'FeaturesSettings', 'LoggerScreen'],
};

it('lets a visitor open these routes and no other', () => {
  const open = routeNames.filter((name) => appScreens[name].authorized === false);
  // Compares in both directions. With `authorized: false` added to SettingsScreen, the left side
  // has a name too many; with IntroScreen guarded, the right side has. A name listed in two groups
  // fails as well. Sorting makes the order irrelevant.
  expect(open.sort()).toEqual(Object.values(forVisitors).flat().sort());
});

it('lets no link open a modal for a visitor', () => {
  const modals = [...ALLOWED_DEEP_LINK_MODALS_MAP.values()];
  // An entry without the field counts as open too. Comparing with an empty list, instead of
  // counting, makes a failure print the modals concerned.
  expect(modals.filter(({ withAuthorization }) => !withAuthorization)).toEqual([]);
});
