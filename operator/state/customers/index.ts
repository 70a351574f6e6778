import type { Customer } from '../customer';
import { companyTooLargeForTheApp, largeCompany } from './company';
import {
  eSimOnTheWay,
  subscriptionActive,
  subscriptionPaymentFailed,
  subscriptionSuspended,
} from './digitalSubscription';
import { fixedInternet } from './fixedInternet';
import { nothingYet } from './nothingYet';
import { postpaidUnpaidBill } from './postpaidUnpaidBill';
import { prepaidLowCredit } from './prepaidLowCredit';
import { severalAccounts } from './severalAccounts';
import { television } from './television';

/** All customers as they are before anybody has done anything, in the order of the login page. */
export const createCustomers = (): Customer[] => [
  prepaidLowCredit(),
  postpaidUnpaidBill(),
  subscriptionActive(),
  subscriptionPaymentFailed(),
  subscriptionSuspended(),
  eSimOnTheWay(),
  television(),
  fixedInternet(),
  largeCompany(),
  companyTooLargeForTheApp(),
  severalAccounts(),
  nothingYet(),
];
