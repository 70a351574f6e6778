/*
 * Holds an invented customer and wraps it in the mapper that answers for the gateway while mocking
 * is on. The record has more than the Customer type names, such as the agreement and the postal
 * address.
 */
import { buildMockMapper } from '../gateway/mockMapper';
import { ContactTypes } from './customer';

/**
 * Gives each entry the same string type, so only name and value differ.
 */
const characteristic = (name: string, value: string) => ({
  name,
  value,
  valueType: 'string',
  '@type': 'Characteristic',
});

export const customerManagementCustomerMock = {
  id: '1000001',
  name: 'Jana Zkušební',
  status: 'active',
  agreement: [{ id: 'frameContractId', name: 'frameContract', '@type': 'AgreementRef' }],
  characteristic: [
    characteristic('customerType', 'NP Home'),
    characteristic('customerSubType', 'Standard'),
    characteristic('accountTypeCode', 'Non-anonymous'),
    characteristic('segment', 'consumer'),
  ],
  contactMedium: [
    {
      '@type': ContactTypes.EmailContactMedium,
      emailAddress: 'jana.zkusebni@example.com',
      characteristic: { '@type': 'MediumCharacteristicExtended', verified: false },
    },
    { '@type': ContactTypes.PhoneNumberContactMedium, phoneNumber: '420777000111' },
    {
      '@type': ContactTypes.GeographicAddressContactMedium,
      id: '1',
      city: 'Brno',
      country: 'Czech Republic',
      postcode: '602 00',
      streetName: 'Zkušební',
      streetNr: '12',
      streetNrLast: '3',
    },
  ],
  validFor: { startDateTime: '2022-03-11T00:00:00+01:00' },
  '@type': 'Customer',
};

/**
 * The record is the mapper's default answer, given when no entry was added for the parameters. The
 * segment consumer in it is what selectCustomerSegment finds.
 */
export const mockCustomerManagementCustomer = buildMockMapper(customerManagementCustomerMock);
