/*
 * Holds the rules for the contact fields and translates between the form's values and the cart. On
 * the way in, the readers of the cart fill a complete `ContactValues`, with empty text for what is
 * missing. On the way out, `deliveryFormAdaptor` splits the house number and formats the phone.
 * The form has one house number where the cart has two, so the joining and splitting here must
 * stay in step.
 */
import {
  formatPhoneNumberForContactUpdate,
  krPhoneNumberFormatter,
} from '@/core/format/phoneNumber';
import { EPatterns } from '@/core/language/patterns';
import { Roles } from '@/core/session/userModel';
import type { ContactValues } from '@/core/store/slices/tariffPurchase';
import { matches, maxLength, minLength, required } from '@/core/ui/forms/checks';
import {
  generalCityNameRules,
  generalHouseNumberRules,
  generalPostCodeRules,
  generalStreetNameRules,
} from '@/core/ui/forms/rules';
import type { Cart } from '@/graphql/cart/cart';

export type { ContactValues };

const general = 'form_error_general';

/**
 * The order within a list matters where one value breaks several rules, as the first message is
 * the one shown. A one-letter given name such as `J` gives `form_error_name_required`.
 */
export const contactDataSchema = {
  givenName: [
    minLength(2, 'form_error_name_required'),
    maxLength(50, general),
    matches(EPatterns.NAMES, 'form_error_name_pattern'),
  ],
  familyName: [
    required('form_error_surname_required'),
    maxLength(50, general),
    matches(EPatterns.NAMES, 'form_error_surname_pattern'),
  ],
  phone: [
    matches(EPatterns.PHONE_NUMBER, 'form_error_phone_pattern'),
    required('phone_number_input_error_text'),
  ],
  streetName: [...generalStreetNameRules, minLength(2, 'form_error_street_required')],
  houseNo: generalHouseNumberRules,
  city: generalCityNameRules,
  postcode: generalPostCodeRules,
};

/**
 * The parts may be missing or null, as they can be in a cart or in an address record.
 */
type Place = Partial<
  Record<'streetName' | 'streetNr' | 'streetNrLast' | 'city' | 'postcode', string | null>
>;

/**
 * `245` and `16` give `245/16`; `12` with a null or empty second part gives `12`, without a slash.
 */
export const houseNoFromStreetNrs = ({ streetNr, streetNrLast }: Place) =>
  `${streetNr ?? ''}${streetNrLast ? `/${streetNrLast}` : ''}`;

/**
 * Turns null and missing parts into empty text, so that the inputs start with a string.
 */
export const addressValues = (place: Place = {}) => ({
  streetName: place.streetName ?? '',
  houseNo: houseNoFromStreetNrs(place),
  city: place.city ?? '',
  postcode: place.postcode ?? '',
});

export const emptyContact: ContactValues = {
  ...addressValues(),
  givenName: '',
  familyName: '',
  phone: '',
};

/**
 * The reverse of `houseNoFromStreetNrs`: `245 / 16` gives `245` and `16`. The defaults cover a
 * text without a slash, where the second part would be undefined.
 */
function mapStreetNumber(houseNo: string) {
  const [streetNr = '', streetNrLast = ''] = houseNo.split('/').map((part) => part.trim());
  return { streetNr, streetNrLast };
}

/** The form's values as the changes of a cart take them. */
export function deliveryFormAdaptor({ houseNo, phone, ...values }: ContactValues) {
  // `houseNo` is taken out of `values` above, so just its two parts go on.
  return {
    ...values,
    ...mapStreetNumber(houseNo),
    phone: formatPhoneNumberForContactUpdate(phone),
  };
}

/**
 * Looks through the contacts of the parties with the owning role. Phone and place are sought
 * separately, so they may come from different contacts.
 */
function readOwner(cart?: Cart) {
  const contacts = (cart?.relatedParty ?? []).flatMap((party) =>
    'role' in party && party.role === Roles.OWNING_ACCOUNT ? (party.contact ?? []) : [],
  );
  // `|| []` makes `flatMap` skip contacts without a number, so the first one that has a number
  // wins, not simply the first contact.
  const [phone = ''] = contacts.flatMap(
    (contact) => ('phoneNumber' in contact && contact.phoneNumber) || [],
  );
  const [place] = contacts.flatMap((contact) => ('place' in contact && contact.place) || []);
  return { phone: krPhoneNumberFormatter(phone), place };
}

/**
 * Address and names come from the delivery instruction, the phone from the account's owner.
 * Without a cart the address and the names are empty.
 */
export function getDefaultValues(cart?: Cart): ContactValues {
  const { relatedParty, geographicSite } = cart?.selectedDeliveryInstruction ?? {};
  // The `in` check narrows the type to a party that has names; for another kind both names stay
  // empty.
  const recipient = relatedParty && 'givenName' in relatedParty ? relatedParty : undefined;
  return {
    ...addressValues(geographicSite?.place?.[0]),
    givenName: recipient?.givenName ?? '',
    familyName: recipient?.familyName ?? '',
    phone: readOwner(cart).phone,
  };
}

/** Nothing is delivered with a TV, but a delivery instruction cannot do without names. */
export function getKRTVDefaultValues(cart: Cart | undefined, knownPhone: string): ContactValues {
  const { phone, place } = readOwner(cart);
  // `||` rather than `??` for the phone, so that an empty text from the cart also gives way to the
  // known number.
  return {
    ...addressValues(place),
    givenName: 'some-given-name',
    familyName: 'some-name',
    phone: phone || krPhoneNumberFormatter(knownPhone),
  };
}
