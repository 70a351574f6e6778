/**
 * Describes the customer record as the app reads it. Each field is optional, so readers must
 * expect gaps.
 */
interface CustomerCharacteristic {
  name?: string;
  value?: string;
  valueType?: string;
  '@type'?: string;
}

interface ContactMedium {
  '@type'?: string;
  emailAddress?: string;
  phoneNumber?: string;
}

/** What the app reads of a customer. */
export interface Customer {
  id?: string;
  name?: string;
  characteristic?: CustomerCharacteristic[];
  contactMedium?: ContactMedium[];
}

export enum ContactTypes {
  EmailContactMedium = 'EmailContactMedium',
  PhoneNumberContactMedium = 'PhoneNumberContactMedium',
  GeographicAddressContactMedium = 'GeographicAddressContactMedium',
}

/**
 * Takes the first characteristic named segment, such as consumer. Without a customer, a list or
 * such an entry it gives undefined.
 */
export const selectCustomerSegment = (customer?: Customer) =>
  customer?.characteristic?.find(({ name }) => name === 'segment')?.value;
