/*
 * Builds a customer with one person who has no phone number and holds nothing.
 */
import { createCustomer } from '../createCustomer';
import { person } from './builders';

export const nothingYet = () =>
  createCustomer([
    person('Filip Novotný', {
      about: { cs: 'Právě se zaregistroval, nic nemá', en: 'Just registered, has nothing yet' },
      holds: [],
    }),
  ]);
