import type { Customer } from '../customer';

export const nothingYet = (): Customer => ({
  people: [
    {
      email: 'filip.novotny@example.com',
      givenName: 'Filip',
      familyName: 'Novotný',
      about: { cs: 'Právě se zaregistroval, nic nemá', en: 'Just registered, has nothing yet' },
      holds: [],
    },
  ],
  accounts: [],
  billingAccounts: [],
  products: [],
});
