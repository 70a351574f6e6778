import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  mutate,
  type RunningOperator,
  startOperator,
  stateOf,
  wrapper,
} from '../testing/runningOperator';
import { nowConfig } from '@/core/language/clock';
import { getMockedSimCards } from '@/core/store/selectors/tariffPurchase';
import { putMockedSimCard, setIseSIMSupported } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { queryClient } from '../client/queryClient';
import { selectIccidNumber } from '../model/simCard/simResource';
import { useDAVivadTariffIds } from '../products/digitalSubscriptionIds';
import { useActivateSim } from './activateSim';
import { useCreateServiceOrderMutation } from './blockSim';
import { ESIM_ACTIVATION_POLLING_INTERVAL } from './eSimPolling';
import { useSIMSwapCreate } from './swapSim';
import { useESIMSwapCreate } from './swapToESim';
import { UserJournies, useActivateESim } from './useActivateESim';
import { useSimCard } from './useSimCard';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
  store.dispatch(setIseSIMSupported(true));
});
afterAll(() => operator.stop());
beforeEach(() => operator.reset());

test.each([
  ['dominik.marek', ['simOnTheWay']],
  ['tereza.lipova', ['simActiveEsimEligible']],
  ['renata.kubickova', ['simBlocked']],
  ['nikola.pokorna', ['simSwapNotReadyForActivation', 'simActiveEsimEligible']],
  ['lukas.benes', ['simSwapReadyForActivation', 'simActiveEsimEligible']],
  ['veronika.maskova', ['simSwapActivationProcessing', 'simActiveEsimEligible']],
  ['vojtech.sedlak', ['eSimActive']],
  ['stepan.urban', ['eSimBlocked']],
  ['matej.jelinek', ['eSimProfileNotReadyForActivation']],
  ['adela.zemanova', ['eSimProfileReadyForActivation']],
  ['patrik.holub', ['eSimSwapNotReadyForActivation', 'simActive']],
  ['lucie.hruskova', ['simActive']],
  ['barbora.rihova', ['eSimSwapReadyForActivation', 'simActiveEsimEligible']],
  ['daniel.vlcek', ['eSimActivationInProcessing', 'simActiveEsimEligible']],
])('the cards of %s are %j', async (name, statuses) => {
  await operator.logIn(`${name}@example.com`);
  const { simCardData } = await answerOf(() => useSimCard());
  expect(simCardData.map(({ status }) => status)).toEqual(statuses);
});

/** Shows the cards of a customer for as long as a test goes on. */
async function showCards(name: string) {
  await operator.logIn(`${name}@example.com`);
  const { result, unmount } = renderHook(() => useSimCard(), { wrapper });
  const expectCards = (...statuses: string[]) =>
    waitFor(() => expect(result.current.simCardData.map(({ status }) => status)).toEqual(statuses));
  const { product, baNumber, serviceNumber } = await answerOf(useDAVivadTariffIds);
  const idOf = (offering: string) =>
    product?.product?.find(({ productOffering }) => productOffering?.id === offering)?.id ?? '';
  return {
    unmount,
    expectCards,
    /** Has the operator do what takes its time, and reads the cards anew. */
    wait: async () => {
      await operator.skip(60);
      await act(() => queryClient.invalidateQueries());
    },
    first: () => result.current.simCardData[0],
    order: {
      baNumber,
      serviceNumber,
      caNumber: '1000301',
      level1ProductInstanceID: idOf('PRGSMSUB'),
      level2ProductInstanceID: idOf('SIM'),
    },
  };
}

test('a lost card is blocked and let in again', async () => {
  const { expectCards, order } = await showCards('tereza.lipova');
  const block = (state: 'active' | 'inactive') =>
    mutate(useCreateServiceOrderMutation, {
      ...order,
      customerAccountNumber: order.caNumber,
      category: 'CAT_SIM_SUSPEND',
      serviceOrderItemId: 'SERVICE_SIM_SUSPEND_LOST_STOLEN',
      state,
    });
  await expectCards('simActiveEsimEligible');
  await block('active');
  await expectCards('simBlocked');
  await block('inactive');
  await expectCards('simActiveEsimEligible');
});

test('a new card is ordered, delivered and put in the place of the old one', async () => {
  const { expectCards, wait, first, order } = await showCards('tereza.lipova');
  const { createProductOrder } = await mutate(useSIMSwapCreate, {
    ...order,
    simSwapProductOfferingId: undefined,
    deliveryInstructionType: 'Courier',
    city: 'Brno',
  });
  expect(createProductOrder).toMatchObject({ id: expect.any(String) });
  await expectCards('simSwapNotReadyForActivation', 'simActiveEsimEligible');
  await wait();
  await expectCards('simSwapReadyForActivation', 'simActiveEsimEligible');

  const simSwapSerialNumber = selectIccidNumber(first());
  await mutate(useActivateSim, {
    ...order,
    owningAccountID: order.caNumber,
    simSwapProductOfferingId: 'SIM',
    channelId: 'DaRidodUri',
    simSwapSerialNumber,
  });
  await expectCards('simSwapActivationProcessing', 'simActiveEsimEligible');
  await wait();
  await expectCards('simActiveEsimEligible');
  expect(selectIccidNumber(first())).toBe(simSwapSerialNumber);
});

describe('an eSIM on this phone', () => {
  const polls = new Set<unknown>();
  const { setInterval, clearInterval } = globalThis;

  beforeAll(() => {
    jest.spyOn(globalThis, 'setInterval').mockImplementation(((run: () => void, delay: number) => {
      const isPoll = delay === ESIM_ACTIVATION_POLLING_INTERVAL;
      const timer = setInterval(run, isPoll ? 50 : delay);
      if (isPoll) polls.add(timer);
      return timer;
    }) as typeof setInterval);
    jest.spyOn(globalThis, 'clearInterval').mockImplementation((timer) => {
      polls.delete(timer);
      clearInterval(timer);
    });
  });
  afterAll(() => jest.restoreAllMocks());
  afterEach(() => {
    delete nowConfig.mockNow;
    expect(polls.size).toBe(0);
  });

  test('is ordered, installed, and watched until the network lets it in', async () => {
    const { expectCards, wait, first, order } = await showCards('tereza.lipova');
    await mutate(useESIMSwapCreate, order);
    await expectCards('eSimSwapNotReadyForActivation', 'simActiveEsimEligible');
    await wait();
    await expectCards('eSimSwapReadyForActivation', 'simActiveEsimEligible');
    expect(polls.size).toBe(0);

    const { activateESim } = stateOf(() => useActivateESim(UserJournies.MY_SIM_SCREEN));
    const eSim = first()!;
    expect(await act(() => activateESim(eSim))).toBe(true);
    await expectCards('eSimActivationInProcessing', 'simActiveEsimEligible');
    expect(polls.size).toBe(1);
    await operator.skip(60);
    await expectCards('eSimActive');
    expect(getMockedSimCards(store.getState())).toEqual([]);
  });

  const note = (iccid?: string, pollingTerminationDate?: number) =>
    act(() => {
      store.dispatch(
        putMockedSimCard({ networkProfile: { iccid }, customFields: { pollingTerminationDate } }),
      );
    });

  test('is given up when the network does not see it in time', async () => {
    const { expectCards, first } = await showCards('barbora.rihova');
    await expectCards('eSimSwapReadyForActivation', 'simActiveEsimEligible');
    note(selectIccidNumber(first()), Date.now() + 300_000);
    await expectCards('eSimActivationInProcessing', 'simActiveEsimEligible');
    nowConfig.mockNow = dayjs().add(301, 'seconds');
    await expectCards('eSimSwapReadyForActivation', 'simActiveEsimEligible');
  });

  test('is not waited for without an end, nor behind a closed screen', async () => {
    const { expectCards, first, unmount } = await showCards('barbora.rihova');
    await expectCards('eSimSwapReadyForActivation', 'simActiveEsimEligible');
    const iccid = selectIccidNumber(first());
    note(iccid);
    await expectCards('eSimSwapReadyForActivation', 'simActiveEsimEligible');
    expect(getMockedSimCards(store.getState())).toEqual([]);

    note(iccid, Date.now() + 300_000);
    await waitFor(() => expect(polls.size).toBe(1));
    unmount();
    expect(polls.size).toBe(0);
  });
});
