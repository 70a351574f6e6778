/*
 * Describes, slice by slice, what stored state should look like, so that damaged records can be
 * repaired field by field when the store starts. Each shape begins with the slice's own initial
 * state and adds samples for what that cannot show: fields that may be missing and the elements of
 * lists. The store passes the finished map to `persisted` together with the primary record.
 */
import type { Reducer } from '@reduxjs/toolkit';

import { CustomerSegment } from '@/core/session/userModel';
import { ICookieConsentType } from './cookieConsents';
import { reducers } from './reducers';
import { optional, type OpenFields, type Shape } from './shape';
import { SignUpTypeEnum } from './slices/tariffPurchase';

/** A slice's initial state, with what that leaves open. The compiler asks for each new field. */
const shapeOf = <State>(reducer: Reducer<State>, open: NoInfer<OpenFields<State>>) =>
  ({ ...reducer(undefined, { type: '' }), ...open }) as Shape<State>;

/**
 * The values given to `optional` are samples of a type, not defaults: a stored account name of
 * `{}` comes back as undefined, not as an empty string.
 */
const text = optional('');
const number = optional(0);
const flag = optional(false);

/**
 * The draft as a whole may be missing, but its fields are plain strings. A stored draft with city
 * "Brno" and an object as phone therefore keeps the city and gets an empty phone.
 */
const contactDraft = optional({
  givenName: '',
  familyName: '',
  phone: '',
  streetName: '',
  houseNo: '',
  city: '',
  postcode: '',
});

const priceAlteration = optional({
  name: text,
  applicationDuration: optional({ amount: number, units: text }),
  percentage: number,
});

/**
 * Declared apart from the exported map because the last customer's belongings reuse this shape, as
 * they do the two purchases below.
 */
const currentAccount = shapeOf(reducers.currentAccount, {
  id: text,
  entityType: text,
  name: text,
  customerSegment: optional(CustomerSegment.CONSUMER),
  hasDigiSub: flag,
  hasProducts: flag,
  serviceNumberFromDashboard: text,
});

/**
 * Fields without `optional` fall back to the value written here: a stored card with a null name
 * and price 5 becomes name "" and price 5. A list holds one sample element, and stored entries
 * that don't fit it, such as null, are dropped.
 */
const tariffPurchase = shapeOf(reducers.tariffPurchase, {
  contactDraft,
  methodDraft: text,
  deliveryWay: { name: text, title: '', description: '' },
  createAccount: {
    signUpType: SignUpTypeEnum.BY_EMAIL,
    isEmailVerified: false,
    providerLoading: flag,
  },
  isSelfEmployed: flag,
  shoppingCartID: text,
  migratedLine: optional({ serviceNumber: '', baNumber: '', caNumber: '' }),
  iseSIMSupported: flag,
  salesAgent: text,
  mockedSimCards: [
    {
      networkProfile: optional({ iccid: text }),
      status: text,
      customFields: optional({ pollingTerminationDate: number }),
    },
  ],
  tariffCard: { id: text, name: '', icon: text, price: 0 },
  priceAlteration,
  haveSIMInfo: { phoneNumber: '', date: '', code: '' },
  deliveryOptions: [],
});

const krtvPurchase = shapeOf(reducers.krtvPurchase, {
  contactDraft,
  KRTVCard: { name: '', price: 0 },
  KRTVCartId: text,
  KRTVCardPriceAlteration: priceAlteration,
});

/** Of the stored slices that have lists or fields that may be missing; the others are as they begin. */
export const storedShapes = {
  currentAccount,
  tariffPurchase,
  krtvPurchase,
  lastCustomer: shapeOf(reducers.lastCustomer, {
    id: text,
    belongings: optional({ currentAccount, tariffPurchase, krtvPurchase }),
  }),
  onboarding: shapeOf(reducers.onboarding, {
    onBoardingSteps: [],
    checkedSteps: [{ id: 0, status: 'NEW' }],
    unsentSteps: [0],
    unsentBy: text,
    isSelfEmployed: flag,
    isMFAinProgress: flag,
  }),
  settings: shapeOf(reducers.settings, { acceptedPermissions: [''] }),
  roaming: shapeOf(reducers.roaming, { isoCountryCode: text, isEuCountry: flag }),
  cookies: shapeOf(reducers.cookies, { acceptedCookies: [ICookieConsentType.REQUIRED] }),
  privacyManagement: shapeOf(reducers.privacyManagement, { crashlyticsId: text }),
};
