/*
 * Drives the consent hooks as a screen would, against one operator that is started once and reset
 * before each test. A test logs a customer in, renders a hook, waits for its answer, then changes
 * a consent or makes a request fail and looks at what the hook shows. Hooks within a test share
 * one query cache, so some expectations rest on what an earlier read left there.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  startOperator,
  stateOf,
  wrapper,
  type RunningOperator,
} from '../testing/runningOperator';
import { patchPrivacyManagementProfile } from '@/api/privacyManagement/privacyProfiles';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { EntityTypes } from '@/core/session/userModel';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { showAlert } from '@/platform/alert';
import { queryClient } from '../client/queryClient';
import { useMissingConsents } from './missingConsents';
import { useGetPartyPrivacyProfiles } from './partyPrivacyProfiles';
import { PrivacyConsents } from './privacyConsents';
import { useGetPrivacyManagementProfile } from './privacyManagementProfile';
import { usePrivacyConsents } from './usePrivacyConsents';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());
beforeEach(async () => {
  jest.clearAllMocks();
  await operator.reset();
});

const { OWNING_ACCOUNT, BILLING_ACCOUNT, PRODUCT } = EntityTypes;
const { CAKRCommercialCommunication, SubKRCommercialCommunication, SubKROperData, SubTNPS } =
  PrivacyConsents;

const eva = 'eva.polakova@example.com';
const evasLine = '420609100701';
const petr = 'petr.dvoracek@example.com';
const petrsLine = '420609100202';
const product = (id: string) => ({ role: 'product', id });

/** A screen with the consents of one party, once they are there. */
async function showConsents(options: Parameters<typeof usePrivacyConsents>[0]) {
  // `values` stays undefined until the profile has been read, and also after a failed read, so
  // this suits only parties that the logged-in customer can read.
  const { result } = renderHook(() => usePrivacyConsents(options), { wrapper });
  await waitFor(() => expect(result.current.values).toBeDefined());
  return result;
}

// The last column is the value to change to, so it must be the opposite of what the operator holds
// at the start.
test.each([
  ['an account', petr, OWNING_ACCOUNT, '1000202', CAKRCommercialCommunication, false],
  ['a billing account', eva, BILLING_ACCOUNT, '2000706', SubKRCommercialCommunication, true],
  ['a service', petr, PRODUCT, petrsLine, SubKROperData, false],
  ['a service never asked before', eva, PRODUCT, evasLine, SubKROperData, true],
])('a changed consent of %s stays changed', async (_, email, entityType, id, name, value) => {
  await operator.logIn(email);
  const onItemChange = jest.fn();
  const screen = await showConsents({ id, entityType, onItemChange });
  // A consent that was never asked for is missing from the profile; `Boolean` makes that count as
  // not given.
  expect(Boolean(screen.current.values?.[name])).toBe(!value);

  // The promise of `handlePress` fulfils after a failure too, since `tellOfFailure` handles the
  // rejection. Only the expectations below tell the two outcomes apart.
  await act(() => screen.current.handlePress(name)(value));
  expect(screen.current.values?.[name]).toBe(value);
  expect(onItemChange.mock.calls).toEqual([[name, value]]);
  expect(showAlert).not.toHaveBeenCalled();

  // Until here the value may come from the cache, where `noteConsents` wrote it. Reading again
  // shows that the operator holds it too.
  await act(() => screen.current.refetch());
  expect(screen.current.values?.[name]).toBe(value);
});

const operation = 'ChangePrivacyProfileConsents';

// The first two answers arrive intact but lack the status 'Accepted', which `send` turns into a
// `RefusalError`; the other two fail as requests.
test.each([
  ['refused', { body: { data: { changePrivacyProfileConsents: { status: 'Rejected' } } } }],
  ['answered without a status', { body: { data: { changePrivacyProfileConsents: null } } }],
  ['an error', { graphqlError: 'Out of order' }],
  ['cut off', { refuse: true }],
])('a change that is %s is taken back, and the user is told', async (_, answer) => {
  await operator.logIn(petr);
  const logError = jest.spyOn(LoggerManager, 'error');
  const onItemChange = jest.fn();
  const screen = await showConsents({ id: petrsLine, entityType: PRODUCT, onItemChange });
  // The delay keeps the change on its way long enough for the wished value to be seen before it is
  // taken back.
  await operator.addFault({ operation, count: 1, answer: { delay: 200, ...answer } });

  let change: Promise<void> | undefined;
  // Not awaited, so that the screen can be looked at while the change is still under way.
  act(() => {
    change = screen.current.handlePress(SubKROperData)(false);
  });
  await waitFor(() => expect(screen.current.values?.[SubKROperData]).toBe(false));
  await act(() => change!);

  // With the wish gone, `values` falls back to what is held, which is still true.
  await waitFor(() => expect(screen.current.values?.[SubKROperData]).toBe(true));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(onItemChange).not.toHaveBeenCalled();
  expect(logError.mock.calls).toEqual([
    [ErrorTypesEnum.API_ERROR, 'marketing consents', expect.anything()],
  ]);
});

test('an answer from before a change does not undo it on the screen', async () => {
  await operator.logIn(petr);
  const screen = await showConsents({ id: petrsLine, entityType: PRODUCT });
  // Each entry is a pair of key and data; this takes the data of the first, the profile as it was
  // before the change.
  const [[, old] = []] = queryClient.getQueriesData({ queryKey: ['partyPrivacyProfiles'] });
  await operator.addFault({
    operation: 'GetPartyPrivacyProfiles',
    count: 1,
    answer: { delay: 300, body: { data: old } },
  });
  // The order matters: the read starts first and answers after 300 ms with the old profile, while
  // the change is made meanwhile. `noteConsents` cancels that read before it writes. The pause of
  // 500 ms outlasts the late answer, so it would show if it still counted.
  await act(async () => {
    void screen.current.refetch();
    await screen.current.handlePress(SubKROperData)(false);
    await new Promise((resolve) => setTimeout(resolve, 500));
  });
  expect(screen.current.values?.[SubKROperData]).toBe(false);
});

test('without an id nothing is read, and a failed read shows no consents', async () => {
  await operator.logIn(petr);
  expect(stateOf(() => usePrivacyConsents({ id: '', entityType: PRODUCT }))).toMatchObject({
    values: undefined,
    isDataLoading: false,
  });
  const foreign = renderHook(() => usePrivacyConsents({ id: evasLine, entityType: PRODUCT }), {
    wrapper,
  });
  await waitFor(() => expect(foreign.result.current.isDataLoading).toBe(false));
  expect(foreign.result.current.values).toBeUndefined();
});

test('services are read no further than it takes to find what one of them lacks', async () => {
  await operator.logIn(petr);
  // Set up after the login, so that only later requests count. The count runs on over both calls
  // below.
  const reads = jest.spyOn(globalThis, 'fetch');
  async function findMissing(numbers: string[], names: PrivacyConsents[]) {
    const { result } = renderHook(() => useMissingConsents(numbers.map(product), names), {
      wrapper,
    });
    await waitFor(() => expect(result.current.data).toBeDefined());
    return [result.current.data, reads.mock.calls.length];
  }
  const lines = [petrsLine, '420609100203'];
  // Both lines have given this consent, so nothing cuts the search short and both are read.
  expect(await findMissing(lines, [SubKROperData])).toEqual([[], 2]);
  const strangers = Array.from({ length: 50 }, (_, id) => String(id));
  // The cached profiles are looked at before any request goes out. One of the two lines lacks the
  // consent, so none of the 50 strangers is read and the count stays at 2.
  expect(await findMissing([...strangers, ...lines], [SubTNPS])).toEqual([[SubTNPS], 2]);
});

test('the current account is asked for when no party is named', async () => {
  await operator.logIn(petr);
  const { data } = await answerOf(() => useGetPartyPrivacyProfiles());
  expect(data?.partyPrivacyProfiles?.[0]?.agreedByParty).toMatchObject({
    id: '1000202',
    role: 'owningAccount',
  });
});

test('the other service knows the same consents, and by what names others know a line', async () => {
  await operator.logIn(petr);
  // Written through the other service before either profile is read here, so both hooks must get
  // the value from the operator.
  await patchPrivacyManagementProfile(`SN:${petrsLine}`, [{ key: SubKROperData, value: false }]);
  const { data } = await answerOf(() => useGetPrivacyManagementProfile(petrsLine));
  expect(data?.[0]?.partyPrivacyProfileCharacteristic).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ name: '0', value: expect.any(String) }),
      expect.objectContaining({ name: '50', value: expect.any(String) }),
      expect.objectContaining({ name: SubKROperData, value: false }),
    ]),
  );
  const screen = await showConsents({ id: petrsLine, entityType: PRODUCT });
  expect(screen.current.values?.[SubKROperData]).toBe(false);
});
