import { notifyManager } from '@tanstack/react-query';
import {
  act,
  configure as configureTests,
  renderHook,
  waitFor,
} from '@testing-library/react-native';

import { configure } from '@/api/gateway/credentials';
import { encodeForm } from '@/api/gateway/bgwApiCall';
import { anonymousAuthentication, tokenExchangeKRID } from '@/api/oauth/grants';
import { storeLoginResponse } from '@/api/oauth/storeLoginResponse';
import { setPickedItem } from '@/core/store/slices/currentAccount';
import { store } from '@/core/store/store';
import { createProviders } from '@/testing/render';
import { queryClient } from '../client/queryClient';
import { reachNetwork, spawnOperator } from './operatorProcess';

// Tests import this file before what they test, which reads the build as soon as it is loaded.
jest.mock('expo-constants', () => ({
  ...jest.requireActual('expo-constants'),
  expoConfig: {
    extra: {
      build: jest
        .requireActual<typeof import('../../../buildConfiguration')>('../../../buildConfiguration')
        .buildConfiguration({}),
    },
  },
}));

jest.mock('@/platform/randomUuid', () => ({
  randomUuid: () => jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID(),
}));

/** An operator of its own for one test file: the app's calls lead there. */
export async function startOperator() {
  const { url, stop } = await spawnOperator();
  const lead = (address: string) => address.replace(/^http:\/\/localhost:\d+/, url);
  globalThis.fetch = async (input, init) =>
    input instanceof Request
      ? reachNetwork(new Request(lead(input.url), input))
      : reachNetwork(lead(String(input)), init);

  const post = (address: string, type: string, body: string) =>
    reachNetwork(address, {
      method: 'POST',
      headers: { 'Content-Type': type },
      body,
      redirect: 'manual',
    });
  const postForm = (address: string, fields: Record<string, string>) =>
    post(address, 'application/x-www-form-urlencoded', encodeForm(fields));
  const control = (name: string, value: object = {}) =>
    post(`${url}/operator/${name}`, 'application/json', JSON.stringify(value));

  const patch = (name: string, values: object) =>
    reachNetwork(`${url}/operator/${name}`, {
      method: 'PATCH',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(values),
    });

  /** Logs in as the app does, and picks the first account, or another by its kind and id. */
  async function logIn(email: string, entityType?: string, id?: string) {
    const login = `${url}/identity/login?client_id=my-korimo&lang=cs`;
    const page = await postForm(login, { step: 'choose', email });
    const identityToken = /"accessToken":"([^"]+)"/.exec(await page.text())?.[1] ?? '';
    const { data } = await tokenExchangeKRID(identityToken, 'dev');
    act(() => {
      store.dispatch(storeLoginResponse(data));
      if (entityType) store.dispatch(setPickedItem({ id, entityType }));
    });
    queryClient.clear();
    return data;
  }

  async function visit() {
    const { data } = await anonymousAuthentication();
    store.dispatch(storeLoginResponse(data));
    configure(data.access_token, 'Bearer');
  }

  return {
    stop,
    logIn,
    /** The login of somebody who only looks around. */
    visit,
    reset: () => control('reset'),
    /** Lets time pass for all that is under way at the operator. */
    skip: (seconds: number) => control('skip', { seconds }),
    addFault: (fault: object) => control('faults', fault),
    /** The next call of this operation finds the gateway down. */
    failOnce: (operation: string) =>
      control('faults', { operation, count: 1, answer: { status: 503 } }),
    removeFaults: () => reachNetwork(`${url}/operator/faults`, { method: 'DELETE' }),
    /** Switches the ways of the ordering service. */
    setOrdering: (ways: object) => patch('ordering', ways),
    setPrices: (prices: Record<string, number>) => patch('prices', prices),
    /** Of promotion codes, in percent. One without any has ended. */
    setCodes: (codes: Record<string, number>) => patch('codes', codes),
    expireCarts: () => reachNetwork(`${url}/operator/carts`, { method: 'DELETE' }),
    /** The payments or the orders that have been made since the start. */
    read: async <Entry,>(book: 'ledger' | 'orders') =>
      (await (await reachNetwork(`${url}/operator/${book}`)).json()) as Entry[],
    /** Sends a form of a web page and gives the address to which it leads. */
    sendForm: async (address: string, fields: Record<string, string>) =>
      (await postForm(address, fields)).headers.get('location') ?? '',
  };
}

export type RunningOperator = Awaited<ReturnType<typeof startOperator>>;

// A busy machine may take its time.
configureTests({ asyncUtilTimeout: 5000 });
notifyManager.setNotifyFunction(act);

export const wrapper = createProviders();

type Settled = { isSuccess: boolean; isError: boolean };

/** Shows a screen with only this accessor, and gives what it reads once it is answered. */
export async function answerOf<Result extends Settled | Settled[]>(useAccessor: () => Result) {
  const { result, unmount } = renderHook(useAccessor, { wrapper });
  await waitFor(() => {
    const states = [result.current].flat() as Settled[];
    expect(states.every(({ isSuccess, isError }) => isSuccess || isError)).toBe(true);
  });
  unmount();
  return result.current;
}

/** What a screen reads from an accessor before anything is answered. */
export function stateOf<Result>(useAccessor: () => Result) {
  const { result, unmount } = renderHook(useAccessor, { wrapper });
  unmount();
  return result.current;
}

export async function mutate<Variables, Data>(
  useMutation: () => { mutateAsync: (variables: Variables) => Promise<Data> },
  variables: Variables,
): Promise<Data> {
  const { result } = renderHook(useMutation, { wrapper });
  return await act(async () => result.current.mutateAsync(variables));
}
