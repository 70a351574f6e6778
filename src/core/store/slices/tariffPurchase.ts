/*
 * Holds everything chosen or typed while a tariff is bought: the tariff and its price, the SIM,
 * the delivery, the new account, the cart and the form drafts. It also carries the state of a
 * migration and the eSIMs that are being activated. Most reducers store one value and do not look
 * at the others, so the callers decide the order. clearStorage ends a purchase, and handBack
 * restores one that the lastCustomer slice had put away.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { LineIds } from '@/core/session/line';
import { handBack } from './lastCustomer';

export enum SignUpTypeEnum {
  BY_EMAIL = 'byEmail',
  BY_THIRD_PARTY = 'byThirdParty',
}

/** The tariff tiers on sale. */
export enum SubscriptionType {
  BASIC = 'BASIC',
  SUPER = 'SUPER',
  /**
   * The value differs from the key, so compare with the enum member and not with the text PREMIUM.
   */
  PREMIUM = 'PREMIUM 5G',
}

export interface DeliveryWay {
  name?: string;
  title: string;
  description: string;
}

interface CreateAccount {
  signUpType: SignUpTypeEnum;
  isEmailVerified: boolean;
  providerLoading?: boolean;
}

interface TariffCard {
  id?: string;
  name: string;
  icon?: string;
  price: number;
}

export interface PriceAlteration {
  name?: string;
  applicationDuration?: { amount?: number; units?: string };
  percentage?: number;
}

export interface HaveSIMInfo {
  phoneNumber: string;
  date: string;
  code: string;
}

/** An eSIM whose activation is running, shown until the backend lists it. */
export interface MockedSimCard {
  networkProfile?: { iccid?: string };
  status?: string;
  customFields?: { pollingTerminationDate?: number | string };
}

/** What has been typed into the address and contact form. */
export interface ContactValues {
  givenName: string;
  familyName: string;
  phone: string;
  streetName: string;
  houseNo: string;
  city: string;
  postcode: string;
}

/**
 * The optional fields are absent until they are set, and clearStorage removes them again. The
 * others have a neutral start value, so an empty text or a price of 0 means that nothing has been
 * chosen yet.
 */
interface TariffPurchaseState {
  contactDraft?: ContactValues;
  methodDraft?: string;
  step: number;
  tariffId: string;
  deliveryWay: DeliveryWay;
  isNewSim: boolean;
  isNewSimAdded: boolean;
  createAccount: CreateAccount;
  isFromOldWorld: boolean;
  isSelfEmployed?: boolean;
  shoppingCartID?: string;
  /** The line that a migration has been begun for. */
  migratedLine?: LineIds;
  iseSIMSupported?: boolean;
  salesAgent?: string;
  mockedSimCards: MockedSimCard[];
  tariffCard: TariffCard;
  priceAlteration?: PriceAlteration;
  isUserHasNoEligibilityReason: boolean;
  isOldUser: boolean;
  isDAVivadCustomer: boolean;
  haveSIMInfo: HaveSIMInfo;
  deliveryOptions: unknown[];
}

const initialState: TariffPurchaseState = {
  step: 0,
  tariffId: '',
  deliveryWay: { title: '', description: '' },
  isNewSim: false,
  isNewSimAdded: false,
  createAccount: { signUpType: SignUpTypeEnum.BY_EMAIL, isEmailVerified: false },
  isFromOldWorld: false,
  mockedSimCards: [],
  tariffCard: { name: '', icon: '', price: 0 },
  isUserHasNoEligibilityReason: false,
  isOldUser: false,
  isDAVivadCustomer: false,
  haveSIMInfo: { phoneNumber: '', date: '', code: '' },
  deliveryOptions: [],
};

const tariffPurchaseSlice = createSlice({
  name: 'tariffPurchase',
  initialState,
  reducers: {
    setPickedTariff(state, { payload }: PayloadAction<{ tariffId: string }>) {
      state.tariffId = payload.tariffId;
    },
    // Independent of setPickedTariff: the id and the card are stored apart, and a caller that
    // changes the tariff has to dispatch both to keep them in step.
    setSelectedTariffCard(state, { payload }: PayloadAction<TariffCard>) {
      state.tariffCard = payload;
    },
    // An undefined payload removes the alteration, which a tariff without one needs after a tariff
    // that had one.
    setPickedTariffPriceAlteration(state, { payload }: PayloadAction<PriceAlteration | undefined>) {
      state.priceAlteration = payload;
    },
    setStep(state, { payload }: PayloadAction<{ step: number }>) {
      state.step = payload.step;
    },
    setSimStatus(state, { payload }: PayloadAction<boolean>) {
      state.isNewSim = payload;
    },
    setAddNewSim(state, { payload }: PayloadAction<boolean>) {
      state.isNewSimAdded = payload;
    },
    setHaveSIMInfo(state, { payload }: PayloadAction<HaveSIMInfo>) {
      state.haveSIMInfo = payload;
    },
    storeDeliveryWay(state, { payload }: PayloadAction<DeliveryWay>) {
      state.deliveryWay = payload;
    },
    // The onboarding slice listens to this action as well and keeps its own copy of the answer.
    setIsSelfEmployed(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isSelfEmployed = payload;
    },
    // Replaces the whole object, so a providerLoading that the payload lacks is dropped. The three
    // setters below change one field each and leave the others.
    setCreateAccount(state, { payload }: PayloadAction<CreateAccount>) {
      state.createAccount = payload;
    },
    setSignUpType(state, { payload }: PayloadAction<SignUpTypeEnum>) {
      state.createAccount.signUpType = payload;
    },
    setEmailVerified(state, { payload }: PayloadAction<boolean>) {
      state.createAccount.isEmailVerified = payload;
    },
    setProviderLoading(state, { payload }: PayloadAction<boolean>) {
      state.createAccount.providerLoading = payload;
    },
    resetCreateAccount(state) {
      // Sharing the initial object is harmless, as Immer makes a copy when a later reducer edits
      // it. providerLoading goes too, since the initial object has none.
      state.createAccount = initialState.createAccount;
    },
    // Can only be switched on; besides a handBack, clearStorage is what turns it off.
    setIsFromOldWorld(state) {
      state.isFromOldWorld = true;
    },
    setShoppingCartID(state, { payload }: PayloadAction<string>) {
      state.shoppingCartID = payload;
    },
    // Deletes the key, so the state looks as it did before there was a cart. The migrated line
    // stays, unlike in giveUpMigration.
    clearShoppingCartID(state) {
      delete state.shoppingCartID;
    },
    // Leaves a cart that is already there in place; only the line is recorded.
    beginMigration(state, { payload }: PayloadAction<LineIds>) {
      state.migratedLine = payload;
    },
    /** Its cart is of no use to another line. */
    giveUpMigration(state) {
      // Both go in one action, so no reader sees the cart after its line has been given up.
      delete state.migratedLine;
      delete state.shoppingCartID;
    },
    setIseSIMSupported(state, { payload }: PayloadAction<boolean>) {
      state.iseSIMSupported = payload;
    },
    setSalesAgent(state, { payload }: PayloadAction<string | undefined>) {
      state.salesAgent = payload;
    },
    // Appends without comparing, so the same iccid can be listed twice; deleteMockedSimCard then
    // removes both.
    putMockedSimCard(state, { payload }: PayloadAction<MockedSimCard>) {
      state.mockedSimCards.push(payload);
    },
    deleteMockedSimCard(state, { payload }: PayloadAction<MockedSimCard>) {
      // Only the iccid is compared, so the payload need not be the stored object. A payload
      // without an iccid matches the cards that have none either, because undefined equals
      // undefined.
      state.mockedSimCards = state.mockedSimCards.filter(
        ({ networkProfile }) => networkProfile?.iccid !== payload.networkProfile?.iccid,
      );
    },
    setIsUserHasNoEligibilityReason(state, { payload }: PayloadAction<boolean>) {
      state.isUserHasNoEligibilityReason = payload;
    },
    setIsUserOldForMigration(state, { payload }: PayloadAction<boolean>) {
      state.isOldUser = payload;
    },
    setIsUserDAVivadCustomer(state, { payload }: PayloadAction<boolean>) {
      state.isDAVivadCustomer = payload;
    },
    setDeliveryOptionsForSelectedTariff(state, { payload }: PayloadAction<unknown[]>) {
      state.deliveryOptions = payload;
    },
    // Replaces the draft as a whole, so the payload has to carry every field of the form and not
    // just the edited one.
    setContactDraft(state, { payload }: PayloadAction<ContactValues>) {
      state.contactDraft = payload;
    },
    setMethodDraft(state, { payload }: PayloadAction<string>) {
      state.methodDraft = payload;
    },
    // Drops iseSIMSupported and the mocked SIM cards along with the purchase, so they have to be
    // set again afterwards.
    clearStorage: () => initialState,
  },
  // The returned purchase wins over the present one, except for iseSIMSupported. That line must
  // come last: with true in the state and false in the returned part, the result is true. Keys
  // that the part lacks keep their present value, and without a tariffPurchase part nothing
  // changes.
  extraReducers: (builder) =>
    builder.addCase(handBack, (state, { payload }) => ({
      ...state,
      ...payload.tariffPurchase,
      iseSIMSupported: state.iseSIMSupported,
    })),
});

/**
 * The TV package and onboarding slices export this name and clearStorage too, so the import path
 * decides which is meant. The actions themselves do not clash, because createSlice puts the slice
 * name before each type, as in tariffPurchase/clearStorage.
 */
export const OnBoardingActions = tariffPurchaseSlice.actions;
export const {
  setPickedTariff,
  setSelectedTariffCard,
  setPickedTariffPriceAlteration,
  setStep,
  setSimStatus,
  setAddNewSim,
  setHaveSIMInfo,
  storeDeliveryWay,
  setIsSelfEmployed,
  setCreateAccount,
  setSignUpType,
  setEmailVerified,
  setProviderLoading,
  resetCreateAccount,
  setIsFromOldWorld,
  setShoppingCartID,
  clearShoppingCartID,
  beginMigration,
  giveUpMigration,
  setIseSIMSupported,
  setSalesAgent,
  putMockedSimCard,
  deleteMockedSimCard,
  setIsUserHasNoEligibilityReason,
  setIsUserOldForMigration,
  setIsUserDAVivadCustomer,
  setDeliveryOptionsForSelectedTariff,
  setContactDraft,
  setMethodDraft,
  clearStorage,
} = OnBoardingActions;
export const tariffPurchaseReducer = tariffPurchaseSlice.reducer;
