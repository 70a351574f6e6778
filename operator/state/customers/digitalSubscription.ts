import type { Customer, Person, Product } from '../customer';

type Subscriber = {
  number: string;
  givenName: string;
  familyName: string;
  email: string;
  about: Person['about'];
  product: Partial<Product>;
};

/** Someone whose whole contract lives in the app: one line, paid by card from month to month. */
function digitalSubscription(subscriber: Subscriber): Customer {
  const { number, givenName, familyName, email, about } = subscriber;
  const serviceNumber = `420609${number}`;
  const accountId = `1${number}`;
  const billingAccountId = `2${number}`;
  return {
    people: [
      {
        email,
        givenName,
        familyName,
        phoneNumber: serviceNumber,
        about,
        holds: [{ role: 'owner', accountId }],
      },
    ],
    accounts: [
      {
        id: accountId,
        name: `${givenName} ${familyName}`,
        segment: 'consumer',
        since: '2024-02-12',
        email,
        phoneNumber: serviceNumber,
      },
    ],
    billingAccounts: [
      {
        id: billingAccountId,
        accountId,
        name: 'Korimo Tarvo',
        type: 'PRE',
        state: 'active',
        isDigitalSubscription: true,
        bills: [],
      },
    ],
    products: [
      {
        serviceNumber,
        billingAccountId,
        type: 'mobile',
        tariff: 'Korimo Tarvo 20 GB',
        price: 449,
        state: 'active',
        sim: 'SIM',
        lastPayment: 'paid',
        ...subscriber.product,
      },
    ],
  };
}

export const subscriptionActive = () =>
  digitalSubscription({
    number: '100301',
    givenName: 'Tereza',
    familyName: 'Lipová',
    email: 'tereza.lipova@example.com',
    about: { cs: 'Korimo Tarvo, předplatné běží', en: 'Korimo Tarvo, subscription active' },
    product: {},
  });

export const subscriptionPaymentFailed = () =>
  digitalSubscription({
    number: '100302',
    givenName: 'Ondřej',
    familyName: 'Kosina',
    email: 'ondrej.kosina@example.com',
    about: {
      cs: 'Korimo Tarvo, platba kartou neprošla',
      en: 'Korimo Tarvo, the card payment failed',
    },
    product: { lastPayment: 'failed' },
  });

export const subscriptionSuspended = () =>
  digitalSubscription({
    number: '100303',
    givenName: 'Lucie',
    familyName: 'Hrušková',
    email: 'lucie.hruskova@example.com',
    about: {
      cs: 'Korimo Tarvo, předplatné pozastavené',
      en: 'Korimo Tarvo, subscription suspended',
    },
    product: { state: 'suspended', lastPayment: 'failed' },
  });

export const eSimOnTheWay = () =>
  digitalSubscription({
    number: '100304',
    givenName: 'Matěj',
    familyName: 'Jelínek',
    email: 'matej.jelinek@example.com',
    about: {
      cs: 'Nové číslo, eSIM ještě čeká na aktivaci',
      en: 'New number, the eSIM is still on its way',
    },
    product: { state: 'pendingActive', sim: 'eSIM' },
  });
