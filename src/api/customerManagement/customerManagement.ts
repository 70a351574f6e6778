/*
 * Reads a customer and changes the e-mail address or phone number. Reading goes through
 * callApiOrMock and can be answered by the mock customer, while the changes go straight to the
 * gateway, even when that mock is on. The two use different services and versions.
 */
import { BGWApiCall } from '../gateway/bgwApiCall';
import { callApiOrMock } from '../gateway/callApiOrMock';
import { getEndpointUrl } from '../gateway/url';
import type { Customer } from './customer';
import { mockCustomerManagementCustomer } from './mockCustomer';

const readUrl = getEndpointUrl('/tmf-api/customerManagement/v4', '/customer');
const changeUrl = getEndpointUrl('/cz/customerManagement/v1', '/customer');

/**
 * Makes a patch of one step: replace('a', 'b') gives [{ op: 'replace', path: 'a', value: 'b' }].
 */
const replace = (path: string, value: string) => [{ op: 'replace', path, value }];

export const getCustomerManagementCustomer = (customerId: string) =>
  callApiOrMock<Customer>(`${readUrl}/${customerId}`, mockCustomerManagementCustomer);

interface EmailChange {
  owningAccount: string;
  newEmail: string;
}

export const patchCustomerManagementProfileEmail = ({ owningAccount, newEmail }: EmailChange) =>
  BGWApiCall.patch({
    url: `${changeUrl}/${owningAccount}`,
    body: replace("contactMedium[?(@.@type == 'EmailContactMedium')].emailAddress", newEmail),
  });

interface PhoneChange {
  owningAccount: string;
  newPhoneNumber: string;
  /** The one-time code, and what it was sent for. */
  verificationCode?: string;
  transactionId?: string;
}

/**
 * The proof headers go together or not at all. The path picks the contact by its type, not by its
 * place in the list.
 */
export const patchCustomerManagementProfilePhone = ({
  owningAccount,
  newPhoneNumber,
  verificationCode,
  transactionId,
}: PhoneChange) =>
  BGWApiCall.patch({
    url: `${changeUrl}/${owningAccount}`,
    headers:
      transactionId && verificationCode
        ? { 'mfa-transaction-id': transactionId, 'mfa-value': verificationCode }
        : undefined,
    body: replace("contactMedium[?(@.@type == 'PhoneContactMedium')].phoneNumber", newPhoneNumber),
  });
