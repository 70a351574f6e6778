/*
 * Translates a number transfer between the form's three fields and the named characteristics of a
 * cart item. `withPortIn` writes them and `getCharacteristics` reads them through the same `names`
 * table, so the two must change together. The phone number gains its prefix in writing and loses
 * it in reading, and the date gains a midnight time that formatting takes off again.
 */
import {
  formatPhoneNumberForContactUpdate,
  PHONE_NUMBER_PREFIX_START,
} from '@/core/format/phoneNumber';
import { formatDate } from '@/core/language/clock';
import { EPatterns } from '@/core/language/patterns';
import type { HaveSIMInfo } from '@/core/store/slices/tariffPurchase';
import { matches } from '@/core/ui/forms/checks';
import {
  getProductCharacteristicByName,
  type Characteristics,
} from '@/graphql/model/characteristics';

export enum NEW_SIM_MODAL_TYPE {
  /** The customer brings a number. */
  HAVE_SIM = 'HAVE_SIM',
  DONT_HAVE_SIM = 'DONT_HAVE_SIM',
}

export const chooseNumberDataSchema = {
  phoneNumber: [matches(EPatterns.PHONE_NUMBER_REQUIRED, 'phone_number_input_error_text')],
  code: [matches(EPatterns.CODE, 'code_more_14_input_error_text')],
};

const names = { code: 'portInCode', phoneNumber: 'portInServiceNumber', date: 'portInDate' };

/**
 * Turns '2024-05-01' into '01.05.2024'.
 */
export const getDateFormatted = (day: string) => day.split('-').reverse().join('.');

export function getCharacteristics(list?: Characteristics): HaveSIMInfo {
  // A missing characteristic reads as an empty string.
  const read = (name: string) => getProductCharacteristicByName(list, name)?.value ?? '';
  return {
    code: read(names.code),
    phoneNumber: read(names.phoneNumber).replace(PHONE_NUMBER_PREFIX_START, ''),
    date: formatDate(read(names.date)),
  };
}

/** The characteristics of a subscription with this transfer, or with none. All others stay. */
export function withPortIn(list: Characteristics | undefined, portIn?: HaveSIMInfo) {
  // Earlier transfer entries go first, so saving twice leaves no duplicates. An entry without a
  // name is compared as '' and therefore stays.
  const others = (list ?? []).filter(({ name }) => !Object.values(names).includes(name ?? ''));
  if (!portIn) return others;
  const atType = 'Characteristic';
  return [
    ...others,
    { atType, name: names.code, value: portIn.code, valueType: 'string' },
    {
      atType,
      name: names.phoneNumber,
      value: formatPhoneNumberForContactUpdate(portIn.phoneNumber),
    },
    { atType, name: names.date, value: `${portIn.date}T00:00:00.000Z` },
  ];
}
