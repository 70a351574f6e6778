/*
 * Builds the one English translation table by handing the text tables of this folder to
 * mergeTables and exporting the result as EN_TRANSLATIONS. Each text module holds only data, so
 * adding one takes two edits here: the import and the matching argument in the call. An import
 * alone puts no text into the result. Country names take a different path, because they come from
 * the i18n-iso-countries package and pass through countryNames before they join the other tables.
 */
import countries from 'i18n-iso-countries/langs/en.json';

import { countryNames } from '../countryNames';
import { mergeTables } from '../mergeTables';
import accountAssociation from './accountAssociation';
import billing from './billing';
import billingDefaults from './billingDefaults';
import businessBilling from './businessBilling';
import businessKit from './businessKit';
import businessOverview from './businessOverview';
import buttons from './buttons';
import cardChange from './cardChange';
import cardPayment from './cardPayment';
import chat from './chat';
import dashboard from './dashboard';
import dateFormats from './dateFormats';
import deliveryAddress from './deliveryAddress';
import englishOnly from './englishOnly';
import device from './device';
import errors from './errors';
import esimReissue from './esimReissue';
import esimSwap from './esimSwap';
import forms from './forms';
import generalAccounts from './generalAccounts';
import generalDisplay from './generalDisplay';
import generalPlans from './generalPlans';
import generalTopUp from './generalTopUp';
import genericErrors from './genericErrors';
import login from './login';
import loyaltyConsents from './loyaltyConsents';
import marketplace from './marketplace';
import messages from './messages';
import myPlan from './myPlan';
import mySim from './mySim';
import newSim from './newSim';
import onboarding from './onboarding';
import onboardingDefaults from './onboardingDefaults';
import onboardingSteps from './onboardingSteps';
import paymentKit from './paymentKit';
import paymentStates from './paymentStates';
import preferences from './preferences';
import productCards from './productCards';
import productsAndServices from './productsAndServices';
import qma12Dashboard from './qma12Dashboard';
import qma12Products from './qma12Products';
import roaming from './roaming';
import screens from './screens';
import secondFactor from './secondFactor';
import settings from './settings';
import simOperations from './simOperations';
import simReissue from './simReissue';
import spoken from './spoken';
import subHeader from './subHeader';
import subscription from './subscription';
import subscriptionCancellation from './subscriptionCancellation';
import tariffPurchase from './tariffPurchase';
import topUp from './topUp';
import tvPurchase from './tvPurchase';
import units from './units';
import usersAndGroups from './usersAndGroups';

/**
 * The tables are passed by position, so mergeTables receives the objects but not their module
 * names. Keys therefore need prefixes of their own, such as esim_swap_ or messages_, to stay
 * distinct across modules. The argument order is independent of the import order.
 * onboardingDefaults comes before onboarding and billingDefaults before billing; keep that order,
 * and check how mergeTables treats a repeated key before moving a table or reusing a key.
 */
export const EN_TRANSLATIONS = mergeTables(
  onboardingDefaults,
  onboarding,
  dateFormats,
  generalAccounts,
  generalDisplay,
  generalPlans,
  generalTopUp,
  billingDefaults,
  billing,
  errors,
  settings,
  onboardingSteps,
  forms,
  dashboard,
  qma12Dashboard,
  qma12Products,
  units,
  login,
  genericErrors,
  preferences,
  buttons,
  productCards,
  topUp,
  paymentStates,
  productsAndServices,
  subscription,
  tariffPurchase,
  deliveryAddress,
  cardChange,
  cardPayment,
  englishOnly,
  chat,
  mySim,
  simReissue,
  esimReissue,
  simOperations,
  esimSwap,
  subscriptionCancellation,
  businessKit,
  myPlan,
  businessOverview,
  businessBilling,
  usersAndGroups,
  marketplace,
  accountAssociation,
  messages,
  newSim,
  countryNames(countries),
  loyaltyConsents,
  tvPurchase,
  secondFactor,
  roaming,
  spoken,
  subHeader,
  device,
  paymentKit,
  screens,
);
