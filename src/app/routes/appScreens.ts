import type { ComponentType } from 'react';
import type { StackNavigationOptions } from '@react-navigation/stack';

import type { RouteName } from '@/core/navigation/routeNames';
import { loadLater } from '../loadLater';
import { AppInitializer } from '../initializer/AppInitializer';
import { PendingScreen } from '../pending/PendingScreen';

export interface AppScreen {
  screen: ComponentType;
  /** Shown only to a user who is logged in at the gold level. */
  authorized?: true;
  navigationOptions?: StackNavigationOptions;
}

const PendingDashboard = loadLater(() => import('../pending/PendingDashboard'));

/**
 * Every screen but the first is loaded when it is shown, so it must come through `loadLater`. A screen
 * that is still to come is `PendingScreen`.
 */
export const appScreens: Record<RouteName, AppScreen> = {
  AppInitializerScreen: { screen: AppInitializer },
  OnBoardingScreen: { screen: PendingScreen },
  OutageScreen: { screen: loadLater(() => import('../screens/OutageScreen')) },
  ForcedUpgradeScreen: { screen: loadLater(() => import('../screens/ForcedUpgradeScreen')) },
  WebViewScreen: { screen: loadLater(() => import('@/features/web/WebViewScreen/WebViewScreen')) },
  DeveloperSettingsScreen: { screen: PendingScreen },
  SettingsScreen: { screen: PendingScreen, authorized: true },
  AlertScreen: { screen: loadLater(() => import('../screens/AlertScreen')) },
  SpeedCheckerScreen: { screen: PendingScreen, authorized: true },
  LoginByEmailScreen: {
    screen: loadLater(() => import('@/features/login/LoginScreen/LoginScreen')),
  },
  GDPServiceManagement: { screen: PendingScreen, authorized: true },
  BillingScreenSecond: { screen: PendingScreen, authorized: true },
  BillingScreenThird: { screen: PendingScreen, authorized: true },
  PdfFileScreen: { screen: PendingScreen },
  ReceivedPaymentOverview: {
    screen: loadLater(
      () => import('@/features/billing/ReceivedPaymentOverview/ReceivedPaymentOverview'),
    ),
    authorized: true,
  },
  Dashboard: { screen: PendingDashboard, authorized: true },
  Subscription: { screen: PendingScreen, authorized: true },
  SubscriptionHistory: { screen: PendingScreen, authorized: true },
  IntroScreen: { screen: PendingScreen },
  TariffPurchaseScreen: { screen: PendingScreen },
  LoggerScreen: { screen: PendingScreen },
  MySIMScreen: { screen: PendingScreen, authorized: true },
  ReissueSimScreen: { screen: PendingScreen },
  ReissueESimScreen: { screen: PendingScreen, authorized: true },
  ESimSwapOnboardingScreen: { screen: PendingScreen, authorized: true },
  ESimSwapWizardScreen: { screen: PendingScreen, authorized: true },
  DocumentFileScreen: { screen: PendingScreen },
  FeaturesSettings: { screen: PendingScreen },
  BusinessOverview: { screen: PendingScreen, authorized: true },
  ProductsAndServicesScreen: { screen: PendingScreen, authorized: true },
  QrCodeReader: { screen: PendingScreen },
  UsersAndGroupsScreen: { screen: PendingScreen, authorized: true },
  BusinessOverview3rdLevel: { screen: PendingScreen },
  BusinessEUProfileManagementScreen: { screen: PendingScreen },
  QMA12PreLoginScreen: { screen: PendingScreen },
  QMA12MyAccountScreen: { screen: PendingScreen, authorized: true },
  MarketplaceScreen: { screen: PendingScreen },
  ApplicationsList: { screen: PendingScreen },
  LicencesDetailsScreen: { screen: PendingScreen },
  ProductInfoScreen: { screen: PendingScreen },
  ApplicationPDPPurchase: { screen: PendingScreen },
  AccountAssociationOTPScreen: { screen: PendingScreen },
  AccountAssociationSuccessScreen: { screen: PendingScreen },
  QMA12TermsConditions: { screen: PendingScreen },
  VerticalProductSelectorScreen: { screen: PendingScreen },
  QMA12DashboardScreen: { screen: PendingScreen, authorized: true },
  DAVivadDashboardScreen: { screen: PendingScreen, authorized: true },
  QMA12EndContract: { screen: PendingScreen, authorized: true },
  AppPermissions: { screen: PendingScreen, authorized: true },
  QMA12PrivacySettings: { screen: PendingScreen, authorized: true },
  QMA12MessagesScreen: { screen: PendingScreen, authorized: true },
  QMA12MessageDetailScreen: { screen: PendingScreen, authorized: true },
  TariffPurchaseForMigration2Screen: { screen: PendingScreen, authorized: true },
  KRIDCreateAccountDAVivad: { screen: PendingScreen },
  KRIDCreateAccountQMA12: { screen: PendingScreen },
  JubilConsents: { screen: PendingScreen, authorized: true },
  KRTVPurchase3Screen: { screen: PendingScreen },
  KRTVBenefitsPage: { screen: PendingScreen },
  TariffPurchaseNewCustomer: { screen: PendingScreen },
  PaymentSummaryScreen: {
    screen: loadLater(
      () => import('@/features/payments/PaymentSummaryScreen/PaymentSummaryScreen'),
    ),
    authorized: true,
  },
  RoamingScreen: { screen: PendingScreen, authorized: true },
  AddonDetailScreen: { screen: PendingScreen, authorized: true },
  LoadingScreen: { screen: loadLater(() => import('@/core/ui/LoadingScreen/LoadingRoute')) },
  CountryPicker: { screen: PendingScreen },
  PickedCountryScreen: { screen: PendingScreen, authorized: true },
  AddOnsBuyActiveScreen: { screen: PendingScreen, authorized: true },
};
