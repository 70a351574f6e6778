/*
 * Runs the read hooks for orders, service qualification, SIM cards, TV devices and porting dates
 * against one operator started for the whole suite. Each test logs in as a customer whose data
 * fits the case, then reads through the hooks and compares the answers. The expected values
 * therefore rest on the data which that operator holds for these customers.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  startOperator,
  stateOf,
  wrapper,
  type RunningOperator,
} from '../testing/runningOperator';
import { UnleashFF } from '@/core/flags/featureFlags';
import { now, toDateText } from '@/core/language/clock';
import { changeData } from '@/core/store/slices/developerSettings';
import { store } from '@/core/store/store';
import { useGetHwResource, useTVDevicesCount } from '../resources/hardwareResource';
import { useGetResource } from '../resources/simResource';
import { useBillingAccountOrders } from './billingAccountOrders';
import { useFreePortingDatesQuery } from './freePortingDates';
import { useServiceQualification } from './serviceQualification';
import { useSubscriberOrders } from './subscriberOrders';

/**
 * Assigned in beforeAll, so it can be used only inside tests and hooks, not while the file is
 * being loaded.
 */
let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

const open = ['acknowledged', 'inProgress'];

test('orders are told apart by their states, each list in an entry of its own', async () => {
  await operator.logIn('lukas.benes@example.com');
  const categories = ({ data }: ReturnType<typeof useBillingAccountOrders>) =>
    data?.productOrder?.map(({ category }) => category?.[0]?.name);
  expect(categories(await answerOf(() => useBillingAccountOrders('2000312', open)))).toEqual([
    'tariff-migration-up',
  ]);
  // The account is the same as above and only the states differ, so an entry shared by both lists
  // could hand the open order to this read.
  expect(
    categories(await answerOf(() => useBillingAccountOrders('2000312', ['completed']))),
  ).toEqual(['simswap-create']);
  // An empty account number must keep the query from being sent at all.
  expect(stateOf(() => useBillingAccountOrders('', open))).toMatchObject({ isIdle: true });
});

test('the orders of a number tell which new SIM card is on its way', async () => {
  await operator.logIn('lukas.benes@example.com');
  const { simSwapSubscriberOrders } = await answerOf(() => useSubscriberOrders('420609100312'));
  expect(simSwapSubscriberOrders).toMatchObject([{ state: 'completed' }]);
  // Even while the query is switched off, the list has to be an empty array and not undefined, so
  // callers can go through it without a check.
  const waiting = stateOf(() => useSubscriberOrders('420609100312', open, { enabled: false }));
  expect(waiting).toMatchObject({ isIdle: true, simSwapSubscriberOrders: [] });
});

test.each([
  ['renata.kubickova', '420609100308', 'active'],
  ['lukas.benes', '420609100312', 'inactive'],
])('the block of %s’s SIM card is %s', async (name, number, state) => {
  await operator.logIn(`${name}@example.com`);
  const { serviceQualificationStolenLost } = await answerOf(() =>
    useServiceQualification(number, { searchCategory: 'CAT_SIM_SUSPEND' }),
  );
  // A missing service would give undefined here and fail both cases, so inactive has to come from
  // the answer itself.
  expect(serviceQualificationStolenLost?.service?.state).toBe(state);
});

/**
 * Sets the feature flag in the real store. The void drops the action that dispatch returns, so act
 * gets a synchronous callback without a result.
 */
const chooseResourceQuery = (flag: boolean) =>
  act(
    () =>
      void store.dispatch(
        changeData({
          key: UnleashFF.EPC_9240_NEW_GET_RESOURCE,
          value: { flag, lastUpdateAt: toDateText(now()) },
        }),
      ),
  );

test.each([
  ['old', false],
  ['new', true],
])('the %s query finds SIM cards by any number, and the devices of a service', async (_, isNew) => {
  // The flag is set before the first hook renders, so every resource read in this case runs under
  // the same choice.
  chooseResourceQuery(isNew);
  await operator.logIn('hana.vrbova@example.com');
  const { data } = await answerOf(() => useGetResource({ msisdn: '420609100401' }));
  const card = data?.resource?.[0];
  expect(card).toMatchObject({
    technology: 'eSIM',
    networkProfile: { networkOperationalState: 'Active' },
  });
  // The card's own ICCID, taken from the first answer, serves as the second search key; both ways
  // must lead to the same data.
  const iccId = card?.networkProfile?.iccid;
  const same = await answerOf(() => useGetResource({ iccId }));
  expect(same.data).toEqual(data);
  // The empty number wins over the explicit enabled: true, so the query still stays idle.
  expect(stateOf(() => useGetResource({ msisdn: '' }, true, { enabled: true }))).toMatchObject({
    isIdle: true,
  });

  const devices = await answerOf(() => useGetHwResource('80100402'));
  expect(devices.data?.resource?.map((device) => device.name)).toEqual(['Obývák', 'Tablet']);
  // A TV service and a mobile number are asked for together: the first has the two devices named
  // above, the second has none and must count as 0. The counts arrive later than the first render,
  // hence the wait.
  const { result } = renderHook(() => useTVDevicesCount(['80100402', '420609100401']), { wrapper });
  await waitFor(() => expect(result.current.get('80100402')).toBe(2));
  expect(result.current.get('420609100401')).toBe(0);
});

test('a number can move here on workdays, with the code of its operator', async () => {
  await operator.logIn('hana.vrbova@example.com');
  // Passes true for enabled, so even the empty code below is sent and the refusal comes back as a
  // status in the answer, not as an idle query. The code is part of the query key, which keeps the
  // two answers apart.
  const ask = (code: string) =>
    answerOf(() => useFreePortingDatesQuery('420777123456', code, true));
  const { data } = await ask('1234567');
  expect(data?.freePortingDates?.status).toBe('DONE');
  expect(data?.freePortingDates?.availableTimeSlot?.length).toBeGreaterThan(10);
  expect((await ask('')).data?.freePortingDates?.status).toBe('TERMINATEDWITHERROR');
});
