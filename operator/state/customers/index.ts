import type { Customer } from '../customer';
import { companyTooLargeForTheApp, largeCompany, railway } from './company';
import { digitalSubscriptions } from './digitalSubscription';
import { brokenInternet, fixedInternet, fullOutage, readOnlyOutage } from './household';
import { nothingYet } from './nothingYet';
import { postpaidFamily, postpaidUnpaidBill } from './postpaid';
import { prepaidFamily, prepaidLowCredit } from './prepaid';
import { severalAccounts } from './severalAccounts';
import { television, televisionInEveryState } from './television';

/** All customers as they are before anybody has done anything, in the order of the login page. */
export const createCustomers = (): Customer[] => [
  prepaidLowCredit(),
  prepaidFamily(),
  postpaidUnpaidBill(),
  postpaidFamily(),
  ...digitalSubscriptions(),
  television(),
  televisionInEveryState(),
  fixedInternet(),
  brokenInternet(),
  largeCompany(),
  railway(),
  companyTooLargeForTheApp(),
  severalAccounts(),
  fullOutage(),
  readOnlyOutage(),
  nothingYet(),
];
