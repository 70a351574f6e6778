/*
 * Gathers the customers of all kinds into one list and brings them to their starting state. The
 * builders give bare customers; createCustomers then books their past and marks their orders.
 * Nothing is kept between calls, so each call gives a new set that can be changed freely.
 */
import type { Customer } from '../customer';
import { bookThePast } from '../ledger';
import { companyTooLargeForTheApp, largeCompany, railway } from './company';
import { digitalSubscriptions } from './digitalSubscription';
import {
  brokenInternet,
  fixedInternet,
  fullOutage,
  readOnlyOutage,
  twoTelevisions,
} from './household';
import { nothingYet } from './nothingYet';
import { postpaidFamily, postpaidOwnCycle, postpaidUnpaidBill } from './postpaid';
import { prepaidFamily, prepaidLowCredit, prepaidWithSavedCard } from './prepaid';
import { severalAccounts, severalSubscriptions } from './severalAccounts';
import { television, televisionInEveryState } from './television';
import { untidyCustomers } from './untidy';

/**
 * The sequence matters, as the login page follows it. Builders that return several customers are
 * spread into the list.
 */
const everybody = (): Customer[] => [
  prepaidLowCredit(),
  prepaidFamily(),
  prepaidWithSavedCard(),
  postpaidUnpaidBill(),
  postpaidFamily(),
  postpaidOwnCycle(),
  ...digitalSubscriptions(),
  television(),
  televisionInEveryState(),
  fixedInternet(),
  twoTelevisions(),
  brokenInternet(),
  ...untidyCustomers(),
  largeCompany(),
  railway(),
  companyTooLargeForTheApp(),
  severalAccounts(),
  severalSubscriptions(),
  fullOutage(),
  readOnlyOutage(),
  nothingYet(),
];

/** All customers as they are before anybody has done anything, in the order of the login page. */
export function createCustomers(): Customer[] {
  const customers = everybody();
  // Passed straight to forEach, so bookThePast is also handed the index and the whole list.
  customers.forEach(bookThePast);
  // Marks the orders that came with the customers. Orders placed later do not pass through here
  // and stay without the mark.
  for (const order of customers.flatMap(({ orders }) => orders)) order.isGiven = true;
  return customers;
}
