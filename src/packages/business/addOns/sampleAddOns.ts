/*
 * Supplies the add-ons that the tests spread into the tab; the name doubles as the id, so two
 * entries with the same name would share an id.
 */
import { makeUsers } from '../sampleData';
import type { AddOn } from './addOnRecords';

const addOn = (name: string, icon: string, value: number, userCount: number): AddOn => ({
  id: name,
  name,
  icon,
  users: makeUsers(userCount),
  price: { value, currency: 'Kč', unitOfMeasure: '/month' },
});

export const addOns = {
  recommendation: addOn('Secure Net', 'app', 39, 0),
  activeAddOns: [addOn('Extra 5 GB', 'data', 99, 3), addOn('Calls abroad', 'calls', 149, 1)],
  expiredAddOns: [addOn('500 SMS', 'sms', 59, 2)],
  requestedAddOns: [addOn('Extra 20 GB', 'data', 249, 2)],
};
