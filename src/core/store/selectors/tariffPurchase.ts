/*
 * Reads the `tariffPurchase` slice, whole or field by field, without computing or copying
 * anything. The slice is on the whitelist of `primaryRecord`, so its values may stem from an
 * earlier run. Several selector names differ from the field they read, so look at the field before
 * reusing one.
 */
import type { RootState } from '../store';

export const tariffPurchaseSelector = ({ tariffPurchase }: RootState) => tariffPurchase;
export const getSelectedTariffId = ({ tariffPurchase }: RootState) => tariffPurchase.tariffId;
export const getSelectedTariffCard = ({ tariffPurchase }: RootState) => tariffPurchase.tariffCard;
export const getSelectedTariffCardPriceAlteration = ({ tariffPurchase }: RootState) =>
  tariffPurchase.priceAlteration;
export const getOnboardingStep = ({ tariffPurchase }: RootState) => tariffPurchase.step;
/**
 * Reads `isNewSim`; whether that SIM has been added is a separate field, read by `getAddedSIM`.
 */
export const getSimStatus = ({ tariffPurchase }: RootState) => tariffPurchase.isNewSim;
export const getAddedSIM = ({ tariffPurchase }: RootState) => tariffPurchase.isNewSimAdded;
export const getHaveSIMInfo = ({ tariffPurchase }: RootState) => tariffPurchase.haveSIMInfo;
/** What the purchase was told; the answer that outlives it is `selectPersistedIsSelfEmployed`. */
export const getSelfEmployedStatus = ({ tariffPurchase }: RootState) =>
  tariffPurchase.isSelfEmployed;
export const getDeliveryWay = ({ tariffPurchase }: RootState) => tariffPurchase.deliveryWay;
export const getDeliveryOptionsForSelectedTariff = ({ tariffPurchase }: RootState) =>
  tariffPurchase.deliveryOptions;
/**
 * The whole record of the account being created, with its sign-up type, e-mail check and provider
 * loading flag; setting one of these leaves the others as they were.
 */
export const getCreateAccount = ({ tariffPurchase }: RootState) => tariffPurchase.createAccount;
export const getFromOldWorldStatus = ({ tariffPurchase }: RootState) =>
  tariffPurchase.isFromOldWorld;
export const getCartId = ({ tariffPurchase }: RootState) => tariffPurchase.shoppingCartID;
export const getMigratedLine = ({ tariffPurchase }: RootState) => tariffPurchase.migratedLine;
export const geteSIMSupported = ({ tariffPurchase }: RootState) => tariffPurchase.iseSIMSupported;
export const getSalesAgent = ({ tariffPurchase }: RootState) => tariffPurchase.salesAgent;
/**
 * Placeholders, told apart by `networkProfile.iccid`; `deleteMockedSimCard` leaves none with the
 * given one.
 */
export const getMockedSimCards = ({ tariffPurchase }: RootState) => tariffPurchase.mockedSimCards;
export const getIsUserHasNoEligibilityReason = ({ tariffPurchase }: RootState) =>
  tariffPurchase.isUserHasNoEligibilityReason;
export const getIsUserOldForMigration = ({ tariffPurchase }: RootState) => tariffPurchase.isOldUser;
export const getIsUserDAVivad = ({ tariffPurchase }: RootState) => tariffPurchase.isDAVivadCustomer;
