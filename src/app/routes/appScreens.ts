import type { ComponentType } from 'react';
import type { StackNavigationOptions } from '@react-navigation/stack';

import type { RouteName } from '@/core/navigation/routeNames';
import PreLoginScreen from '@/features/onboarding/PreLoginScreen/QMA12PreLoginScreen';
import { AppInitializer } from '../initializer/AppInitializer';
import { loadScreen } from './loadScreen';

interface AppScreen {
  screen: ComponentType;
  /** Shown only to a user who is logged in at the gold level. */
  authorized?: true;
  navigationOptions?: StackNavigationOptions;
}

/**
 * Every screen but those of the start is loaded when it is shown, so it must come through `loadScreen`.
 */
export const appScreens: Record<RouteName, AppScreen> = {
  AppInitializerScreen: { screen: AppInitializer },
  OnBoardingScreen: {
    screen: loadScreen(() => import('@/features/onboarding/OnboardingScreen/OnboardingScreen')),
  },
  OutageScreen: { screen: loadScreen(() => import('../screens/OutageScreen')) },
  ForcedUpgradeScreen: { screen: loadScreen(() => import('../screens/ForcedUpgradeScreen')) },
  WebViewScreen: { screen: loadScreen(() => import('@/features/web/WebViewScreen/WebViewScreen')) },
  DeveloperSettingsScreen: {
    screen: loadScreen(() => import('@/features/developer/DeveloperSettings/DeveloperSettings')),
  },
  SettingsScreen: {
    screen: loadScreen(() => import('@/features/settings/SettingsScreen/SettingsScreen')),
    authorized: true,
  },
  AlertScreen: { screen: loadScreen(() => import('../screens/AlertScreen')) },
  SpeedCheckerScreen: {
    screen: loadScreen(() => import('@/features/developer/SpeedCheckerScreen')),
    authorized: true,
  },
  LoginByEmailScreen: {
    screen: loadScreen(() => import('@/features/login/LoginScreen/LoginScreen')),
  },
  GDPServiceManagement: {
    screen: loadScreen(() => import('@/features/developer/sharedData/GDPServiceManagement')),
    authorized: true,
  },
  BillingScreenSecond: {
    screen: loadScreen(() => import('@/features/billing/OverviewScreen/Billing2ndLevel')),
    authorized: true,
  },
  BillingScreenThird: {
    screen: loadScreen(() => import('@/features/billing/DetailScreen/Billing3rdLevel')),
    authorized: true,
  },
  PdfFileScreen: {
    screen: loadScreen(() => import('@/features/billing/PdfFileScreen/PdfFileScreen')),
  },
  ReceivedPaymentOverview: {
    screen: loadScreen(
      () => import('@/features/billing/ReceivedPaymentOverview/ReceivedPaymentOverview'),
    ),
    authorized: true,
  },
  Dashboard: { screen: loadScreen(() => import('../screens/DashboardScreen')), authorized: true },
  Subscription: {
    screen: loadScreen(() => import('@/features/subscriptions/overview/SubscriptionScreen')),
    authorized: true,
  },
  SubscriptionHistory: {
    screen: loadScreen(() => import('@/features/subscriptions/history/SubscriptionHistoryScreen')),
    authorized: true,
  },
  IntroScreen: { screen: loadScreen(() => import('@/features/onboarding/IntroScreen')) },
  TariffPurchaseScreen: {
    screen: loadScreen(
      () => import('@/features/purchase/wizards/firstGeneration/TariffPurchaseScreen'),
    ),
  },
  LoggerScreen: {
    screen: loadScreen(() => import('@/features/developer/LoggerScreen/LoggerScreen')),
  },
  MySIMScreen: {
    screen: loadScreen(() => import('@/features/subscriptions/sim/MySIMScreen/MySIMScreen')),
    authorized: true,
  },
  ReissueSimScreen: {
    screen: loadScreen(() => import('@/features/subscriptions/sim/reissue/ReissueSimScreen')),
  },
  ReissueESimScreen: {
    screen: loadScreen(() => import('@/features/subscriptions/sim/reissue/ReissueESimScreen')),
    authorized: true,
  },
  ESimSwapOnboardingScreen: {
    screen: loadScreen(
      () => import('@/features/subscriptions/sim/eSimSwap/ESimSwapOnboardingScreen'),
    ),
    authorized: true,
  },
  ESimSwapWizardScreen: {
    screen: loadScreen(() => import('@/features/subscriptions/sim/eSimSwap/ESimSwapWizardScreen')),
    authorized: true,
  },
  DocumentFileScreen: {
    screen: loadScreen(() => import('@/features/purchase/recap/DocumentFileScreen')),
  },
  FeaturesSettings: {
    screen: loadScreen(() => import('@/features/developer/FeaturesSettingsScreen')),
  },
  BusinessOverview: {
    screen: loadScreen(() => import('@/features/business/overview/BusinessOverviewScreen')),
    authorized: true,
  },
  ProductsAndServicesScreen: {
    screen: loadScreen(
      () => import('@/features/products/ProductsAndServicesScreen/ProductsAndServicesScreen'),
    ),
    authorized: true,
  },
  QrCodeReader: { screen: loadScreen(() => import('@/features/purchase/salesAgent/QrCodeReader')) },
  UsersAndGroupsScreen: {
    screen: loadScreen(() => import('@/features/business/usersAndGroups/UsersAndGroupsScreen')),
    authorized: true,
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
  QMA12PreLoginScreen: { screen: PreLoginScreen },
  QMA12MyAccountScreen: {
    screen: loadScreen(() => import('@/features/accounts/MyAccountScreen/QMA12MyAccountScreen')),
    authorized: true,
  },
  MarketplaceScreen: {
    screen: loadScreen(() => import('@/features/business/marketplace/MarketplaceScreen')),
  },
  ApplicationsList: {
    screen: loadScreen(() => import('@/features/business/marketplace/ApplicationsListScreen')),
  },
  LicencesDetailsScreen: {
    screen: loadScreen(
      () => import('@/features/business/marketplace/licenceDetails/LicenceDetailsScreen'),
    ),
  },
  ProductInfoScreen: {
    screen: loadScreen(() => import('@/features/business/marketplace/ProductInfoScreen')),
  },
  ApplicationPDPPurchase: {
    screen: loadScreen(() => import('@/features/business/marketplace/ProductInfoScreen')),
  },
  AccountAssociationOTPScreen: {
    screen: loadScreen(() => import('@/features/accounts/association/AccountAssociationOTPScreen')),
  },
  AccountAssociationSuccessScreen: {
    screen: loadScreen(
      () => import('@/features/accounts/association/AccountAssociationSuccessScreen'),
    ),
  },
  QMA12TermsConditions: {
    screen: loadScreen(() => import('@/features/onboarding/terms/QMA12TermsConditions')),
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
    authorized: true,
  },
  DAVivadDashboardScreen: {
    screen: loadScreen(
      () => import('@/features/dashboard/DAVivadDashboardScreen/DAVivadDashboardScreen'),
    ),
    authorized: true,
  },
  QMA12EndContract: {
    screen: loadScreen(() => import('@/features/accounts/QMA12EndContract')),
    authorized: true,
  },
  AppPermissions: {
    screen: loadScreen(() => import('@/features/onboarding/permissions/AppPermissionsScreen')),
    authorized: true,
  },
  QMA12PrivacySettings: {
    screen: loadScreen(() => import('@/features/settings/privacy/QMA12PrivacySettings')),
    authorized: true,
  },
  QMA12MessagesScreen: {
    screen: loadScreen(() => import('@/features/messages/QMA12MessagesScreen')),
    authorized: true,
  },
  QMA12MessageDetailScreen: {
    screen: loadScreen(() => import('@/features/messages/QMA12MessageDetailScreen')),
    authorized: true,
  },
  TariffPurchaseForMigration2Screen: {
    screen: loadScreen(
      () => import('@/features/purchase/wizards/migration/TariffPurchaseForMigration2Screen'),
    ),
    authorized: true,
  },
  KRIDCreateAccountDAVivad: {
    screen: loadScreen(() => import('@/features/purchase/account/KRIDCreateAccountDAVivad')),
  },
  KRIDCreateAccountQMA12: {
    screen: loadScreen(() => import('@/features/purchase/account/KRIDCreateAccountQMA12')),
  },
  JubilConsents: {
    screen: loadScreen(() => import('@/features/web/rewards/JubilConsents')),
    authorized: true,
  },
  KRTVPurchase3Screen: {
    screen: loadScreen(() => import('@/features/purchase/tv/KRTVPurchase3Screen')),
  },
  KRTVBenefitsPage: { screen: loadScreen(() => import('@/features/purchase/tv/KRTVBenefitsPage')) },
  TariffPurchaseNewCustomer: {
    screen: loadScreen(
      () => import('@/features/purchase/wizards/newCustomer/TariffPurchaseForNewCustomerScreen'),
    ),
  },
  PaymentSummaryScreen: {
    screen: loadScreen(
      () => import('@/features/payments/PaymentSummaryScreen/PaymentSummaryScreen'),
    ),
    authorized: true,
  },
  RoamingScreen: {
    screen: loadScreen(() => import('@/features/roaming/RoamingScreen/RoamingScreen')),
    authorized: true,
  },
  AddonDetailScreen: {
    screen: loadScreen(() => import('@/features/roaming/addons/AddonDetailScreen')),
    authorized: true,
  },
  LoadingScreen: { screen: loadScreen(() => import('@/core/ui/LoadingScreen/LoadingRoute')) },
  CountryPicker: {
    screen: loadScreen(() => import('@/features/roaming/CountryPicker/CountryPicker')),
  },
  PickedCountryScreen: {
    screen: loadScreen(() => import('@/features/roaming/PickedCountryScreen/PickedCountryScreen')),
    authorized: true,
  },
  AddOnsBuyActiveScreen: {
    screen: loadScreen(() => import('@/features/roaming/purchase/AddOnsBuyActiveScreen')),
    authorized: true,
  },
};
