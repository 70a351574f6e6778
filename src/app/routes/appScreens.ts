/*
 * Maps each route name to the component that draws it and to the rule of who may see it. The
 * record type ties the table to the list of names: a route without an entry, or an entry without a
 * route, doesn't compile. Only AppInitializerScreen and QMA12PreLoginScreen are imported directly,
 * so their code comes along with this table; the others pass a function that starts the import
 * when called. That function has to stay a function, with the path written out, because the
 * bundler finds the code by the literal path.
 */
import type { ComponentType } from 'react';
import type { StackNavigationOptions } from '@react-navigation/stack';

import type { RouteName } from '@/core/navigation/routeNames';
import PreLoginScreen from '@/features/onboarding/PreLoginScreen/QMA12PreLoginScreen';
import { AppInitializer } from '../initializer/AppInitializer';
import { loadScreen } from './loadScreen';

/**
 * What the navigation has to know of one route. The type allows `authorized` to be false or
 * absent, but not true, so a forgotten field leaves the route guarded rather than open. Code that
 * reads it must compare with false, since a plain falsy check treats both cases alike: IntroScreen
 * has false and is open, SettingsScreen has undefined and is guarded, yet `!authorized` is true
 * for both. Setting it to false also means adding the route's name to the list in the test of this
 * table, which fails otherwise.
 */
interface AppScreen {
  /**
   * Typed as a component that requires no props, so a screen has to get its parameters from the
   * route, not from this table. Two routes may share one module: ProductInfoScreen and
   * ApplicationPDPPurchase both import the same screen, but each calls `loadScreen` for itself and
   * so has a component of its own. Such a screen can tell by the name of the route how it was
   * reached. The guard belongs to the route and not to the module, so both entries have to state
   * it.
   */
  screen: ComponentType;
  /** A screen is shown only to a user who is logged in at the gold level, unless it says this. */
  authorized?: false;
  /**
   * A plain object, not the function of route and navigation that the navigator also accepts
   * elsewhere, so the options of a route can't depend on its parameters. Whoever reads it has to
   * expect undefined, since an entry may leave it out.
   */
  navigationOptions?: StackNavigationOptions;
}

/**
 * Every screen but those of the start is loaded when it is shown, so it must come through `loadScreen`.
 */
export const appScreens: Record<RouteName, AppScreen> = {
  AppInitializerScreen: { screen: AppInitializer, authorized: false },
  OnBoardingScreen: {
    screen: loadScreen(() => import('@/features/onboarding/OnboardingScreen/OnboardingScreen')),
  },
  OutageScreen: { screen: loadScreen(() => import('../screens/OutageScreen')), authorized: false },
  ForcedUpgradeScreen: {
    screen: loadScreen(() => import('../screens/ForcedUpgradeScreen')),
    authorized: false,
  },
  WebViewScreen: {
    screen: loadScreen(() => import('@/features/web/WebViewScreen/WebViewScreen')),
    authorized: false,
  },
  DeveloperSettingsScreen: {
    screen: loadScreen(() => import('@/features/developer/DeveloperSettings/DeveloperSettings')),
    authorized: false,
  },
  SettingsScreen: {
    screen: loadScreen(() => import('@/features/settings/SettingsScreen/SettingsScreen')),
  },
  AlertScreen: { screen: loadScreen(() => import('../screens/AlertScreen')), authorized: false },
  SpeedCheckerScreen: {
    screen: loadScreen(() => import('@/features/developer/SpeedCheckerScreen')),
  },
  LoginByEmailScreen: {
    screen: loadScreen(() => import('@/features/login/LoginScreen/LoginScreen')),
    authorized: false,
  },
  GDPServiceManagement: {
    screen: loadScreen(() => import('@/features/developer/sharedData/GDPServiceManagement')),
  },
  BillingScreenSecond: {
    screen: loadScreen(() => import('@/features/billing/OverviewScreen/Billing2ndLevel')),
  },
  BillingScreenThird: {
    screen: loadScreen(() => import('@/features/billing/DetailScreen/Billing3rdLevel')),
  },
  PdfFileScreen: {
    screen: loadScreen(() => import('@/features/billing/PdfFileScreen/PdfFileScreen')),
  },
  ReceivedPaymentOverview: {
    screen: loadScreen(
      () => import('@/features/billing/ReceivedPaymentOverview/ReceivedPaymentOverview'),
    ),
  },
  Dashboard: { screen: loadScreen(() => import('../screens/DashboardScreen')) },
  Subscription: {
    screen: loadScreen(() => import('@/features/subscriptions/overview/SubscriptionScreen')),
  },
  SubscriptionHistory: {
    screen: loadScreen(() => import('@/features/subscriptions/history/SubscriptionHistoryScreen')),
  },
  IntroScreen: {
    screen: loadScreen(() => import('@/features/onboarding/IntroScreen')),
    authorized: false,
  },
  TariffPurchaseScreen: {
    screen: loadScreen(
      () => import('@/features/purchase/wizards/firstGeneration/TariffPurchaseScreen'),
    ),
    authorized: false,
  },
  LoggerScreen: {
    screen: loadScreen(() => import('@/features/developer/LoggerScreen/LoggerScreen')),
    authorized: false,
  },
  MySIMScreen: {
    screen: loadScreen(() => import('@/features/subscriptions/sim/MySIMScreen/MySIMScreen')),
  },
  ReissueSimScreen: {
    screen: loadScreen(() => import('@/features/subscriptions/sim/reissue/ReissueSimScreen')),
  },
  ReissueESimScreen: {
    screen: loadScreen(() => import('@/features/subscriptions/sim/reissue/ReissueESimScreen')),
  },
  ESimSwapOnboardingScreen: {
    screen: loadScreen(
      () => import('@/features/subscriptions/sim/eSimSwap/ESimSwapOnboardingScreen'),
    ),
  },
  ESimSwapWizardScreen: {
    screen: loadScreen(() => import('@/features/subscriptions/sim/eSimSwap/ESimSwapWizardScreen')),
  },
  DocumentFileScreen: {
    screen: loadScreen(() => import('@/features/purchase/recap/DocumentFileScreen')),
  },
  FeaturesSettings: {
    screen: loadScreen(() => import('@/features/developer/FeaturesSettingsScreen')),
    authorized: false,
  },
  BusinessOverview: {
    screen: loadScreen(() => import('@/features/business/overview/BusinessOverviewScreen')),
  },
  ProductsAndServicesScreen: {
    screen: loadScreen(
      () => import('@/features/products/ProductsAndServicesScreen/ProductsAndServicesScreen'),
    ),
  },
  QrCodeReader: {
    screen: loadScreen(() => import('@/features/purchase/salesAgent/QrCodeReader')),
    authorized: false,
  },
  UsersAndGroupsScreen: {
    screen: loadScreen(() => import('@/features/business/usersAndGroups/UsersAndGroupsScreen')),
  },
  BusinessOverview3rdLevel: {
    screen: loadScreen(
      () => import('@/features/business/planDetail/BusinessOverview3rdLevelScreen'),
    ),
  },
  BusinessEUProfileManagementScreen: {
    screen: loadScreen(
      () =>
        import('@/features/products/ProductsAndServicesScreen/BusinessEUProfileManagementScreen'),
    ),
  },
  QMA12PreLoginScreen: { screen: PreLoginScreen, authorized: false },
  QMA12MyAccountScreen: {
    screen: loadScreen(() => import('@/features/accounts/MyAccountScreen/QMA12MyAccountScreen')),
  },
  MarketplaceScreen: {
    screen: loadScreen(() => import('@/features/business/marketplace/MarketplaceScreen')),
    authorized: false,
  },
  ApplicationsList: {
    screen: loadScreen(() => import('@/features/business/marketplace/ApplicationsListScreen')),
    authorized: false,
  },
  LicencesDetailsScreen: {
    screen: loadScreen(
      () => import('@/features/business/marketplace/licenceDetails/LicenceDetailsScreen'),
    ),
    authorized: false,
  },
  ProductInfoScreen: {
    screen: loadScreen(() => import('@/features/business/marketplace/ProductInfoScreen')),
    authorized: false,
  },
  ApplicationPDPPurchase: {
    screen: loadScreen(() => import('@/features/business/marketplace/ProductInfoScreen')),
    authorized: false,
  },
  AccountAssociationOTPScreen: {
    screen: loadScreen(() => import('@/features/accounts/association/AccountAssociationOTPScreen')),
    authorized: false,
  },
  AccountAssociationSuccessScreen: {
    screen: loadScreen(
      () => import('@/features/accounts/association/AccountAssociationSuccessScreen'),
    ),
    authorized: false,
  },
  QMA12TermsConditions: {
    screen: loadScreen(() => import('@/features/onboarding/terms/QMA12TermsConditions')),
    authorized: false,
  },
  VerticalProductSelectorScreen: {
    screen: loadScreen(
      () => import('@/features/dashboard/productSelector/VerticalProductSelectorScreen'),
    ),
  },
  QMA12DashboardScreen: {
    screen: loadScreen(
      () => import('@/features/dashboard/QMA12DashboardScreen/QMA12DashboardScreen'),
    ),
  },
  DAVivadDashboardScreen: {
    screen: loadScreen(
      () => import('@/features/dashboard/DAVivadDashboardScreen/DAVivadDashboardScreen'),
    ),
  },
  QMA12EndContract: {
    screen: loadScreen(() => import('@/features/accounts/QMA12EndContract')),
  },
  AppPermissions: {
    screen: loadScreen(() => import('@/features/onboarding/permissions/AppPermissionsScreen')),
  },
  QMA12PrivacySettings: {
    screen: loadScreen(() => import('@/features/settings/privacy/QMA12PrivacySettings')),
  },
  QMA12MessagesScreen: {
    screen: loadScreen(() => import('@/features/messages/QMA12MessagesScreen')),
  },
  QMA12MessageDetailScreen: {
    screen: loadScreen(() => import('@/features/messages/QMA12MessageDetailScreen')),
  },
  TariffPurchaseForMigration2Screen: {
    screen: loadScreen(
      () => import('@/features/purchase/wizards/migration/TariffPurchaseForMigration2Screen'),
    ),
  },
  KRIDCreateAccountDAVivad: {
    screen: loadScreen(() => import('@/features/purchase/account/KRIDCreateAccountDAVivad')),
    authorized: false,
  },
  KRIDCreateAccountQMA12: {
    screen: loadScreen(() => import('@/features/purchase/account/KRIDCreateAccountQMA12')),
    authorized: false,
  },
  JubilConsents: {
    screen: loadScreen(() => import('@/features/web/rewards/JubilConsents')),
  },
  KRTVPurchase3Screen: {
    screen: loadScreen(() => import('@/features/purchase/tv/KRTVPurchase3Screen')),
    authorized: false,
  },
  KRTVBenefitsPage: {
    screen: loadScreen(() => import('@/features/purchase/tv/KRTVBenefitsPage')),
    authorized: false,
  },
  TariffPurchaseNewCustomer: {
    screen: loadScreen(
      () => import('@/features/purchase/wizards/newCustomer/TariffPurchaseForNewCustomerScreen'),
    ),
    authorized: false,
  },
  PaymentSummaryScreen: {
    screen: loadScreen(
      () => import('@/features/payments/PaymentSummaryScreen/PaymentSummaryScreen'),
    ),
  },
  RoamingScreen: {
    screen: loadScreen(() => import('@/features/roaming/RoamingScreen/RoamingScreen')),
  },
  AddonDetailScreen: {
    screen: loadScreen(() => import('@/features/roaming/addons/AddonDetailScreen')),
  },
  LoadingScreen: {
    screen: loadScreen(() => import('@/core/ui/LoadingScreen/LoadingRoute')),
    authorized: false,
  },
  CountryPicker: {
    screen: loadScreen(() => import('@/features/roaming/CountryPicker/CountryPicker')),
  },
  PickedCountryScreen: {
    screen: loadScreen(() => import('@/features/roaming/PickedCountryScreen/PickedCountryScreen')),
  },
  AddOnsBuyActiveScreen: {
    screen: loadScreen(() => import('@/features/roaming/purchase/AddOnsBuyActiveScreen')),
  },
};
