/*
 * Builds the Czech translation table by merging the per-area text tables of this folder with Czech
 * country names. Importing an area only makes its table available here; its texts reach
 * CS_TRANSLATIONS only once it is also passed to mergeTables. The country names come from the
 * i18n-iso-countries language data and go through countryNames first, while the area tables are
 * passed as they are. All of this runs once, when the module is first loaded.
 */
import countries from 'i18n-iso-countries/langs/cs.json';

import { countryNames } from '../countryNames';
import { mergeTables } from '../mergeTables';
import accountAssociation from './accountAssociation';
import billing from './billing';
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
import device from './device';
import errors from './errors';
import esimReissue from './esimReissue';
import esimSwap from './esimSwap';
import forms from './forms';
import generalAccount from './generalAccount';
import generalKit from './generalKit';
import genericErrors from './genericErrors';
import inbox from './inbox';
import inCountry from './inCountry';
import login from './login';
import loyaltyConsents from './loyaltyConsents';
import marketplace from './marketplace';
import messages from './messages';
import myPlan from './myPlan';
import mySim from './mySim';
import newSim from './newSim';
import onboarding from './onboarding';
import onboardingSteps from './onboardingSteps';
import paymentKit from './paymentKit';
import paymentStates from './paymentStates';
import preferences from './preferences';
import productCards from './productCards';
import productsAndServices from './productsAndServices';
import qma12Dashboard from './qma12Dashboard';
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
 * The tables are handed over by position, with no area name attached, so nothing here tells
 * mergeTables which area a key came from. The prefixes inside the keys, such as messages_inbox_ or
 * onboarding_, are what keep areas apart, and a new key should be checked against the other tables
 * before it is added. A new area needs two edits in this file: the import above and an argument in
 * this call.
 */
export const CS_TRANSLATIONS = mergeTables(
  onboarding,
  login,
  inbox,
  dateFormats,
  generalKit,
  generalAccount,
  billing,
  errors,
  settings,
  onboardingSteps,
  forms,
  dashboard,
  qma12Dashboard,
  units,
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
  inCountry,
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
