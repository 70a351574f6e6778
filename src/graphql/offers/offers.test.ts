/*
 * Runs the hooks for offers against an operator that is started once for the file, and checks the
 * inputs that some of them send. The tests share that operator, the store and the locale, so each
 * one that needs a session sets it up first: as a visitor or by logging in. Answers are compared
 * by the ids of their offerings, except for roaming, whose hook returns the answer without a list
 * made from it. The last test calls the creators of the inputs directly and needs no session.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  startOperator,
  stateOf,
  wrapper,
  type RunningOperator,
} from '../testing/runningOperator';
import { removeUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import {
  useProductOfferingQualification,
  useProductOfferingQualificationForHwQuery,
  useProductOfferingQualificationForKRTVQuery,
  useProductOfferingQualificationForOldPurchaseQuery,
  useProductOfferingQualificationForPurchase,
  useProductOfferingQualificationForPurchaseForMigration,
  useProductOfferingQualificationForRoaming,
} from './productOfferingQualification';
import {
  createMigrationInput,
  createRoamingInput,
  createSubscriberInput,
} from './qualificationInputs';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
// The arrow function matters: operator is still unassigned when this line runs, and is read only
// once the tests are over.
afterAll(() => operator.stop());

/**
 * Compared with toEqual, so the order of the offers counts as well as their ids.
 */
const tariffs = ['TARVO_BASIC', 'TARVO_SUPER', 'TARVO_PREMIUM'];

/**
 * Just the part that ids reads, so that the results of different hooks fit it.
 */
type Offers = {
  productOfferingList?: readonly { productOffering: { id: string | null } | null }[];
};
const ids = ({ productOfferingList }: Offers) =>
  productOfferingList?.map(({ productOffering }) => productOffering?.id);

test('the catalogue opens to visitors as soon as the app has a token', async () => {
  // Without a user there is no token, which keeps the query for the catalogue disabled. The void
  // hides the result of dispatch, so that act sees a callback that returns nothing.
  act(() => void store.dispatch(removeUser()));
  const first = stateOf(useProductOfferingQualificationForOldPurchaseQuery);
  expect(first).toMatchObject({ isIdle: true });
  // The hook adds the list only together with data, so a screen can tell "not read yet" from
  // "nothing offered".
  expect(first).not.toHaveProperty('productOfferingList');
  await operator.visit();
  expect(ids(await answerOf(useProductOfferingQualificationForOldPurchaseQuery))).toEqual(tariffs);
  expect(ids(await answerOf(useProductOfferingQualificationForKRTVQuery))).toContain('KRTV_PLUS');
  expect(ids(await answerOf(useProductOfferingQualificationForHwQuery))).toContain('HW_LUMO_9');
});

test('a customer is offered tariffs to change, to buy and to move to', async () => {
  await operator.logIn('tereza.lipova@example.com');
  const own = await answerOf(() => useProductOfferingQualification('2000301', '420609100301'));
  expect(ids(own)).toEqual(tariffs);
  expect(ids(await answerOf(() => useProductOfferingQualificationForPurchase()))).toEqual(tariffs);
  const migration = {
    tariffId: 'START',
    billingAccountId: '2000202',
    serviceNumber: '420609100202',
    rootProductId: 'root',
    tariffProductId: 'tariff',
  };
  expect(
    ids(await answerOf(() => useProductOfferingQualificationForPurchaseForMigration(migration))),
  ).toEqual(tariffs);
  // An empty service number disables the query even for a customer who is logged in.
  expect(stateOf(() => useProductOfferingQualification('2000301', ''))).toMatchObject({
    isIdle: true,
  });
});

test.each([
  ['TR', true],
  ['SK', false],
])('in %s a day of roaming is offered: %s', async (country, isOffered) => {
  await operator.logIn('tereza.lipova@example.com');
  const { data } = await answerOf(() =>
    useProductOfferingQualificationForRoaming('420609100301', 'root', country),
  );
  // The outer item stands for the subscription and the offers are nested inside it, hence the two
  // levels.
  const [root] = data?.productOfferingQualificationItems?.productOfferingQualificationItem ?? [];
  const offered = root?.productOfferingQualificationItem?.map((item) => item.productOffering?.id);
  // If no offers came at all, the left side is undefined, which is not false either. The case for
  // SK therefore fails on an empty answer instead of passing by accident.
  expect(offered?.includes('DASCOUNTTARVO01')).toBe(isOffered);
});

test('what is offered abroad speaks the language in use', async () => {
  await operator.logIn('tereza.lipova@example.com');
  // Set before the hook is rendered, so that the first answer is already expected in Czech. The
  // locale is shared and stays at "en" after this test.
  messageCatalogue.locale = 'cs';
  const { result } = renderHook(
    () => useProductOfferingQualificationForRoaming('420609100301', 'root', 'TR'),
    { wrapper },
  );
  // Searches the whole answer as text, wherever the name stands in it. The closing quote makes the
  // full name match, not just its beginning.
  const expectOffer = (name: string) =>
    waitFor(() => expect(JSON.stringify(result.current.data)).toContain(`"name":"${name}"`));
  await expectOffer('Roaming na den');
  // The hook stays mounted with the same arguments, so the change of language alone has to bring
  // the new name.
  act(() => void (messageCatalogue.locale = 'en'));
  await expectOffer('Roaming for a day');
});

test('the inputs name the customer where one is asked for', () => {
  const subscriber = { atType: 'RelatedParty', role: 'subscriber', id: 'SN' };
  const payer = [{ atType: 'RelatedParty', role: 'billingAccount', id: 'BA' }];
  expect(createSubscriberInput('BA', 'SN')).toMatchObject({
    relatedParty: payer,
    productOfferingQualificationItem: [
      { productOfferingQualificationItem: [{ action: 'add', relatedParty: [subscriber] }] },
    ],
  });

  // The ids are random, so only their shape can be checked: 36 hexadecimal digits and hyphens.
  const uuid = expect.stringMatching(/^[\da-f-]{36}$/);
  const migration = {
    tariffId: 'START',
    billingAccountId: 'BA',
    serviceNumber: 'SN',
    rootProductId: 'root',
    tariffProductId: 'tariff',
  };
  expect(createMigrationInput(migration)).toMatchObject({
    relatedParty: payer,
    productOfferingQualificationItem: [
      {
        id: uuid,
        action: 'noChange',
        product: { id: 'root', relatedParty: [subscriber] },
        productOfferingQualificationItem: [
          {
            id: uuid,
            action: 'delete',
            product: { id: 'tariff', productOffering: { id: 'START' } },
          },
        ],
      },
    ],
  });
  expect(createRoamingInput('SN', 'root', 'CH')).toMatchObject({
    place: [{ id: 'CH', atType: 'ENUM_COUNTRY' }],
    productOfferingQualificationItem: [{ id: 'l1', product: { id: 'root' } }],
  });
});
