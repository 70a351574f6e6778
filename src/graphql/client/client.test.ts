import { onlineManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { wrapper } from '../testing/runningOperator';
import { configure } from '@/api/gateway/credentials';
import { GATEWAY_TIME_LIMIT, isTimeLimitError } from '@/api/gateway/timeLimit';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { gql } from './operation';
import { postQuery } from './postQuery';
import { queryClient, staleQueryParams } from './queryClient';
import { useServerMutation } from './useServerMutation';
import { useServerQuery } from './useServerQuery';

const document = gql<{ bills: number }, { id: string }>`
  query GetBills($id: String) {
    bills(id: $id)
  }
`;
const ask = () => postQuery(document, { id: '1' });

const gateway = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
const log: string[] = [];
LoggerManager.addListener((...entry) => void log.push(entry.join('\n')));

beforeEach(() => {
  globalThis.fetch = gateway;
  gateway.mockReset().mockImplementation(async () => Response.json({ data: { bills: 3 } }));
  log.length = 0;
  queryClient.clear();
});

test('a call carries the language and a trace of its moment', async () => {
  const headers = () => Object.fromEntries(new Headers(gateway.mock.lastCall?.[1]?.headers));
  messageCatalogue.locale = 'cs';
  expect(await ask()).toEqual({ bills: 3 });
  const { 'kr-trace-transaction-id': firstTrace, ...first } = headers();
  messageCatalogue.locale = 'en';
  await ask();
  const { 'kr-trace-transaction-id': secondTrace, ...second } = headers();
  expect(secondTrace).not.toBe(firstTrace);
  expect(first).toMatchObject({ 'accept-language': 'cs', 'kr-country-code': 'CZ' });
  expect(second).toEqual({ ...first, 'accept-language': 'en' });
  expect(JSON.parse(String(gateway.mock.lastCall?.[1]?.body))).toMatchObject({
    query: document,
    variables: { id: '1' },
  });
});

test('the log has the call and its answer, but never the token', async () => {
  configure('secret-token', 'Bearer');
  await ask();
  expect(log).toEqual([
    expect.stringMatching(/^log\n%H GraphQL endpoint request\n[^]*"Authorization": "\*+"/),
    expect.stringMatching(/^log\nGraphQLLog\n%H GraphQL endpoint response\n/),
  ]);
  expect(log.join()).not.toContain('secret-token');
});

test('a long answer is logged in part, and once', async () => {
  const bills = Array.from({ length: 2000 }, (_, index) => `bill ${index}`);
  gateway.mockImplementation(async () => Response.json({ data: { bills } }));
  await ask();
  const entry = log.at(-1) ?? '';
  expect(entry.split('bill 49"')).toHaveLength(2);
  expect(entry).not.toContain('bill 50"');
  expect(entry).toContain('and 1950 more');
});

test.each([
  ['a GraphQL error', () => Response.json({ errors: [{ message: 'No' }] })],
  ['an outage', () => new Response('{}', { status: 503 })],
  ['a page that tells of an outage', () => new Response('<html>', { status: 502 })],
  ['a broken answer', () => new Response('{"data":')],
  ['a lost connection', () => Promise.reject(new TypeError('Network request failed'))],
])('%s is thrown and logged once', async (_, answer) => {
  gateway.mockImplementation(async () => answer());
  await expect(ask()).rejects.toThrow();
  expect(log.filter((entry) => entry.startsWith('warn\nGraphQLError:'))).toHaveLength(1);
});

describe('an entry of the cache', () => {
  const show = (options = {}) => {
    const query = { queryKey: ['bills', 1], queryFn: ask, ...options };
    return renderHook(() => useServerQuery(query), { wrapper });
  };
  const answered = ({ result }: ReturnType<typeof show>) =>
    waitFor(() => expect(result.current).toMatchObject({ isSuccess: true, isFetching: false }));
  const MINUTE = 60_000;

  it.each([
    ['is asked for once', {}, 60 * MINUTE, 1],
    ['that may change is kept for five minutes', staleQueryParams, 4 * MINUTE, 1],
    ['that may change is then asked for again', staleQueryParams, 6 * MINUTE, 2],
  ])('%s', async (_, options, later, calls) => {
    const first = show(options);
    await answered(first);
    first.unmount();
    const now = Date.now();
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now + later);
    const second = show(options);
    clock.mockRestore();
    await answered(second);
    expect(gateway).toHaveBeenCalledTimes(calls);
  });

  it.each([0, 1])(
    'speaks the new language of the app, after %d answers in the old one',
    async (came) => {
      const language = (init?: RequestInit) => new Headers(init?.headers).get('accept-language');
      let comeLate = () => {};
      const late = new Promise<void>((resolve) => (comeLate = resolve));
      gateway.mockImplementation(async (_, init) => {
        if (language(init) === 'cs' && came === 0) await late;
        return Response.json({ data: { bills: language(init) } });
      });
      messageCatalogue.locale = 'cs';
      const { result } = show();
      await waitFor(() => expect(gateway).toHaveBeenCalledTimes(1));
      if (came) await waitFor(() => expect(result.current.data).toEqual({ bills: 'cs' }));
      act(() => void (messageCatalogue.locale = 'en'));
      await waitFor(() => expect(result.current.data).toEqual({ bills: 'en' }));
      await act(async () => comeLate());
      expect(result.current.data).toEqual({ bills: 'en' });
    },
  );

  it('that was invalidated while nobody looked is asked for by the next screen', async () => {
    const first = show();
    await answered(first);
    first.unmount();
    await act(() => queryClient.invalidateQueries({ queryKey: ['bills'] }));
    expect(gateway).toHaveBeenCalledTimes(1);
    await answered(show());
    expect(gateway).toHaveBeenCalledTimes(2);
  });
});

it('fails at once while offline; later only what is read is asked for by itself', async () => {
  gateway.mockRejectedValue(new TypeError('Network request failed'));
  onlineManager.setOnline(false);
  const { result } = renderHook(
    () => ({
      query: useServerQuery({ queryKey: ['bills', 1], queryFn: ask }),
      order: useServerMutation('order', ask),
    }),
    { wrapper },
  );
  act(() => result.current.order.mutate(undefined));
  await waitFor(() =>
    expect(result.current).toMatchObject({ query: { isError: true }, order: { isError: true } }),
  );

  gateway.mockClear().mockImplementation(async () => Response.json({ data: { bills: 3 } }));
  await act(async () => onlineManager.setOnline(true));
  await waitFor(() => expect(result.current.query.isSuccess).toBe(true));
  expect(result.current.order.isError).toBe(true);
  expect(gateway).toHaveBeenCalledTimes(1);
});

it('does not ask again for an entry that still waits for its variables', async () => {
  const query = { queryKey: ['bills', ''], queryFn: ask, enabled: false };
  const { result } = renderHook(() => useServerQuery(query), { wrapper });
  await act(() => result.current.refetch());
  expect(gateway).not.toHaveBeenCalled();
  expect(result.current.isIdle).toBe(true);
});

it.each([{ data: null }, {}, { data: {} }, { data: { bills: null } }, { data: { other: 1 } }])(
  'takes the answer %j for a failure',
  async (answer) => {
    gateway.mockResolvedValue(Response.json(answer));
    await expect(ask()).rejects.toThrow();
  },
);

it('takes null for an answer where a look-up may find nothing', async () => {
  gateway.mockResolvedValue(Response.json({ data: { cart: null } }));
  const lookUp = 'query GetCart { cart: getCart(cartId: "1") { id } }';
  expect(await postQuery(lookUp, {})).toEqual({ cart: null });
});

it('leaves the gaps of a list out, at any depth', async () => {
  const bills = [null, { items: [0, null], due: null }];
  gateway.mockResolvedValue(Response.json({ data: { bills } }));
  expect(await ask()).toEqual({ bills: [{ items: [0], due: null }] });
});

it('gives up on a gateway that stays silent', async () => {
  jest.useFakeTimers();
  gateway.mockImplementation(
    (_, request) =>
      new Promise((__, reject) =>
        request?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
      ),
  );
  const failure = ask().catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(GATEWAY_TIME_LIMIT);
  expect(isTimeLimitError(await failure)).toBe(true);
  jest.useRealTimers();
});

describe('an entry that is polled', () => {
  const queryKey = ['polled'];
  const usePolled = () =>
    useServerQuery({ queryKey, queryFn: ask, pollEvery: (data) => data?.bills === 3 && 20 });

  test('is neither loading nor failed for its screens, and takes what comes', async () => {
    const { result } = renderHook(usePolled, { wrapper });
    await waitFor(() => expect(result.current.isSuccess).toBe(true));
    const states = new Set<string>();
    const { result: other } = renderHook(
      () => {
        const query = useServerQuery({ queryKey, queryFn: ask });
        states.add(`${query.status} ${query.fetchStatus}`);
        return query;
      },
      { wrapper },
    );
    gateway.mockClear().mockImplementation(async () => new Response('', { status: 503 }));
    await waitFor(() => expect(gateway.mock.calls.length).toBeGreaterThan(1));
    gateway.mockImplementation(async () => Response.json({ data: { bills: 4 } }));
    await waitFor(() => expect(other.current.data).toEqual({ bills: 4 }));
    expect([...states]).toEqual(['success idle']);
  });

  test('that has failed says so until it has come', async () => {
    gateway.mockImplementation(async () => new Response('', { status: 503 }));
    const states = new Set<string>();
    const { result } = renderHook(
      () => {
        const query = useServerQuery({ queryKey, queryFn: ask });
        states.add(query.status);
        return query;
      },
      { wrapper },
    );
    await waitFor(() => expect(result.current.isError).toBe(true));
    states.clear();
    await act(() => result.current.renew());
    gateway.mockImplementation(async () => Response.json({ data: { bills: 3 } }));
    await act(() => result.current.renew());
    await waitFor(() => expect(result.current.isSuccess).toBe(true));
    expect([...states]).toEqual(['success']);
  });

  test('does not go back to an answer that a newer one has overtaken', async () => {
    const { result } = renderHook(() => useServerQuery({ queryKey, queryFn: ask }), { wrapper });
    await waitFor(() => expect(result.current.isSuccess).toBe(true));
    const renewal = result.current.renew();
    queryClient.setQueryData(queryKey, { bills: 4 });
    await act(() => renewal);
    expect(queryClient.getQueryData(queryKey)).toEqual({ bills: 4 });
  });
});
