import type { ComponentType } from 'react';
import type { StackNavigationOptions } from '@react-navigation/stack';

import type { RouteName } from '@/core/navigation/routeNames';
import PreLoginScreen from '@/features/onboarding/PreLoginScreen/QMA12PreLoginScreen';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { AppInitializer } from '../initializer/AppInitializer';

interface AppScreen {
  screen: ComponentType;
  /** Shown only to a user who is logged in at the gold level. */
  authorized?: true;
  navigationOptions?: StackNavigationOptions;
}

/**
 * Every screen but those of the start is loaded when it is shown, so it must come through `loadLater`.
 */
export const appScreens: Record<RouteName, AppScreen> = {
  AppInitializerScreen: { screen: AppInitializer },
  OnBoardingScreen: {
    screen: loadLater(() => import('@/features/onboarding/OnboardingScreen/OnboardingScreen')),
  },
  OutageScreen: { screen: loadLater(() => import('../screens/OutageScreen')) },
  ForcedUpgradeScreen: { screen: loadLater(() => import('../screens/ForcedUpgradeScreen')) },
  WebViewScreen: { screen: loadLater(() => import('@/features/web/WebViewScreen/WebViewScreen')) },
  DeveloperSettingsScreen: {
    screen: loadLater(() => import('@/features/developer/DeveloperSettings/DeveloperSettings')),
  },
  SettingsScreen: {
    screen: loadLater(() => import('@/features/settings/SettingsScreen/SettingsScreen')),
    authorized: true,
  },
  AlertScreen: { screen: loadLater(() => import('../screens/AlertScreen')) },
  SpeedCheckerScreen: {
    screen: loadLater(() => import('@/features/developer/SpeedCheckerScreen')),
    authorized: true,
  },
  LoginByEmailScreen: {
    screen: loadLater(() => import('@/features/login/LoginScreen/LoginScreen')),
  },
  GDPServiceManagement: {
    screen: loadLater(() => import('@/features/developer/sharedData/GDPServiceManagement')),
    authorized: true,
  },
  BillingScreenSecond: {
    screen: loadLater(() => import('@/features/billing/OverviewScreen/Billing2ndLevel')),
    authorized: true,
  },
  BillingScreenThird: {
    screen: loadLater(() => import('@/features/billing/DetailScreen/Billing3rdLevel')),
    authorized: true,
  },
  PdfFileScreen: {
    screen: loadLater(() => import('@/features/billing/PdfFileScreen/PdfFileScreen')),
  },
  ReceivedPaymentOverview: {
    screen: loadLater(
      () => import('@/features/billing/ReceivedPaymentOverview/ReceivedPaymentOverview'),
    ),
    authorized: true,
  },
  Dashboard: { screen: loadLater(() => import('../screens/DashboardScreen')), authorized: true },
  Subscription: {
    screen: loadLater(() => import('@/features/subscriptions/overview/SubscriptionScreen')),
    authorized: true,
  },
  SubscriptionHistory: {
    screen: loadLater(() => import('@/features/subscriptions/history/SubscriptionHistoryScreen')),
    authorized: true,
  },
  IntroScreen: { screen: loadLater(() => import('@/features/onboarding/IntroScreen')) },
  TariffPurchaseScreen: {
    screen: loadLater(
      () => import('@/features/purchase/wizards/firstGeneration/TariffPurchaseScreen'),
    ),
  },
  LoggerScreen: {
    screen: loadLater(() => import('@/features/developer/LoggerScreen/LoggerScreen')),
  },
  MySIMScreen: {
    screen: loadLater(() => import('@/features/subscriptions/sim/MySIMScreen/MySIMScreen')),
    authorized: true,
  },
  ReissueSimScreen: {
    screen: loadLater(() => import('@/features/subscriptions/sim/reissue/ReissueSimScreen')),
  },
  ReissueESimScreen: {
    screen: loadLater(() => import('@/features/subscriptions/sim/reissue/ReissueESimScreen')),
    authorized: true,
  },
  ESimSwapOnboardingScreen: {
    screen: loadLater(
      () => import('@/features/subscriptions/sim/eSimSwap/ESimSwapOnboardingScreen'),
    ),
    authorized: true,
  },
  ESimSwapWizardScreen: {
    screen: loadLater(() => import('@/features/subscriptions/sim/eSimSwap/ESimSwapWizardScreen')),
    authorized: true,
  },
  DocumentFileScreen: {
    screen: loadLater(() => import('@/features/purchase/recap/DocumentFileScreen')),
  },
  FeaturesSettings: {
    screen: loadLater(() => import('@/features/developer/FeaturesSettingsScreen')),
  },
  BusinessOverview: {
    screen: loadLater(() => import('@/features/business/overview/BusinessOverviewScreen')),
    authorized: true,
  },
  ProductsAndServicesScreen: {
    screen: loadLater(
      () => import('@/features/products/ProductsAndServicesScreen/ProductsAndServicesScreen'),
    ),
    authorized: true,
  },
  QrCodeReader: { screen: loadLater(() => import('@/features/purchase/salesAgent/QrCodeReader')) },
  UsersAndGroupsScreen: {
    screen: loadLater(() => import('@/features/business/usersAndGroups/UsersAndGroupsScreen')),
    authorized: true,
  },
  BusinessOverview3rdLevel: {
    screen: loadLater(
      () => import('@/features/business/planDetail/BusinessOverview3rdLevelScreen'),
    ),
  },
  BusinessEUProfileManagementScreen: {
    screen: loadLater(
      () =>
        import('@/features/products/ProductsAndServicesScreen/BusinessEUProfileManagementScreen'),
    ),
  },
  QMA12PreLoginScreen: { screen: PreLoginScreen },
  QMA12MyAccountScreen: {
    screen: loadLater(() => import('@/features/accounts/MyAccountScreen/QMA12MyAccountScreen')),
    authorized: true,
  },
  MarketplaceScreen: {
    screen: loadLater(() => import('@/features/business/marketplace/MarketplaceScreen')),
  },
  ApplicationsList: {
    screen: loadLater(() => import('@/features/business/marketplace/ApplicationsListScreen')),
  },
  LicencesDetailsScreen: {
    screen: loadLater(
      () => import('@/features/business/marketplace/licenceDetails/LicenceDetailsScreen'),
    ),
  },
  ProductInfoScreen: {
    screen: loadLater(() => import('@/features/business/marketplace/ProductInfoScreen')),
  },
  ApplicationPDPPurchase: {
    screen: loadLater(() => import('@/features/business/marketplace/ProductInfoScreen')),
  },
  AccountAssociationOTPScreen: {
    screen: loadLater(() => import('@/features/accounts/association/AccountAssociationOTPScreen')),
  },
  AccountAssociationSuccessScreen: {
    screen: loadLater(
      () => import('@/features/accounts/association/AccountAssociationSuccessScreen'),
    ),
  },
  QMA12TermsConditions: {
    screen: loadLater(() => import('@/features/onboarding/terms/QMA12TermsConditions')),
  },
  VerticalProductSelectorScreen: {
    screen: loadLater(
      () => import('@/features/dashboard/productSelector/VerticalProductSelectorScreen'),
    ),
  },
  QMA12DashboardScreen: {
    screen: loadLater(
      () => import('@/features/dashboard/QMA12DashboardScreen/QMA12DashboardScreen'),
    ),
    authorized: true,
  },
  DAVivadDashboardScreen: {
    screen: loadLater(
      () => import('@/features/dashboard/DAVivadDashboardScreen/DAVivadDashboardScreen'),
    ),
    authorized: true,
  },
  QMA12EndContract: {
    screen: loadLater(() => import('@/features/accounts/QMA12EndContract')),
    authorized: true,
  },
  AppPermissions: {
    screen: loadLater(() => import('@/features/onboarding/permissions/AppPermissionsScreen')),
    authorized: true,
  },
  QMA12PrivacySettings: {
    screen: loadLater(() => import('@/features/settings/privacy/QMA12PrivacySettings')),
    authorized: true,
  },
  QMA12MessagesScreen: {
    screen: loadLater(() => import('@/features/messages/QMA12MessagesScreen')),
    authorized: true,
  },
  QMA12MessageDetailScreen: {
    screen: loadLater(() => import('@/features/messages/QMA12MessageDetailScreen')),
    authorized: true,
  },
  TariffPurchaseForMigration2Screen: {
    screen: loadLater(
      () => import('@/features/purchase/wizards/migration/TariffPurchaseForMigration2Screen'),
    ),
    authorized: true,
  },
  KRIDCreateAccountDAVivad: {
    screen: loadLater(() => import('@/features/purchase/account/KRIDCreateAccountDAVivad')),
  },
  KRIDCreateAccountQMA12: {
    screen: loadLater(() => import('@/features/purchase/account/KRIDCreateAccountQMA12')),
  },
  JubilConsents: {
    screen: loadLater(() => import('@/features/web/rewards/JubilConsents')),
    authorized: true,
  },
  KRTVPurchase3Screen: {
    screen: loadLater(() => import('@/features/purchase/tv/KRTVPurchase3Screen')),
  },
  KRTVBenefitsPage: { screen: loadLater(() => import('@/features/purchase/tv/KRTVBenefitsPage')) },
  TariffPurchaseNewCustomer: {
    screen: loadLater(
      () => import('@/features/purchase/wizards/newCustomer/TariffPurchaseForNewCustomerScreen'),
    ),
  },
  PaymentSummaryScreen: {
    screen: loadLater(
      () => import('@/features/payments/PaymentSummaryScreen/PaymentSummaryScreen'),
    ),
    authorized: true,
  },
  RoamingScreen: {
    screen: loadLater(() => import('@/features/roaming/RoamingScreen/RoamingScreen')),
    authorized: true,
  },
  AddonDetailScreen: {
    screen: loadLater(() => import('@/features/roaming/addons/AddonDetailScreen')),
    authorized: true,
  },
  LoadingScreen: { screen: loadLater(() => import('@/core/ui/LoadingScreen/LoadingRoute')) },
  CountryPicker: {
    screen: loadLater(() => import('@/features/roaming/CountryPicker/CountryPicker')),
  },
  PickedCountryScreen: {
    screen: loadLater(() => import('@/features/roaming/PickedCountryScreen/PickedCountryScreen')),
    authorized: true,
  },
  AddOnsBuyActiveScreen: {
    screen: loadLater(() => import('@/features/roaming/purchase/AddOnsBuyActiveScreen')),
    authorized: true,
  },
};
