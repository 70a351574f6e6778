import type { BuildTypes } from '@/core/config/buildType';

type Records = Map<string, string>;

/** Starts the app's store anew, as a launch does, over what earlier launches left on the device. */
function launch(device: Records, safe: Records, buildType = 'develop') {
  jest.resetModules();
  const storage = (records: Records) => ({
    getItem: async (key: string) => records.get(key) ?? null,
    setItem: async (key: string, value: string) => void records.set(key, value),
    removeItem: async (key: string) => void records.delete(key),
  });
  jest.doMock('@/platform/keyValueStorage', () => ({ keyValueStorage: storage(device) }));
  jest.doMock('@/platform/secureStorage', () => ({ secureStorage: storage(safe) }));
  jest.doMock('@/core/config/buildType', () => ({
    ...jest.requireActual('@/core/config/buildType'),
    getBuildType: () => buildType as BuildTypes,
  }));
  let leave = () => {};
  jest.doMock('@/platform/appHiding', () => ({
    onAppHidden: (callback: () => void) => {
      leave = callback;
    },
  }));
  const app = {
    ...jest.requireActual<typeof import('./store')>('./store'),
    account:
      jest.requireActual<typeof import('./slices/currentAccount')>('./slices/currentAccount'),
    settings: jest.requireActual<typeof import('./slices/settings')>('./slices/settings'),
    language: jest.requireActual<typeof import('./slices/appLanguage')>('./slices/appLanguage'),
    repay: jest.requireActual<typeof import('./slices/repay')>('./slices/repay'),
    developer: jest.requireActual<typeof import('./slices/developerSettings')>(
      './slices/developerSettings',
    ),
  };
  const isReady = new Promise<void>((resolve) => {
    app.persistor.subscribe(() => app.persistor.getState().bootstrapped && resolve());
  });
  return { ...app, isReady, leave };
}

async function launched(...args: Parameters<typeof launch>) {
  const app = launch(...args);
  await app.isReady;
  return app;
}

const pick = { id: 'P1', entityType: 'product', name: 'My phone' };
const repay = { serviceNumber: '420777000111', dateTime: 'Tue Mar 05 2024 14:03:02 GMT+0100' };

let device: Records;
let safe: Records;

beforeEach(() => {
  device = new Map();
  safe = new Map();
});

it('takes back at the next launch what is kept, and only that', async () => {
  const first = await launched(device, safe);
  expect(device.get('reducerVersion')).toBe('1.0');
  first.dispatch(first.account.setPickedItem(pick));
  first.dispatch(first.language.storeLanguage('en'));
  first.dispatch(first.repay.setPaymentEstablishmentDT(repay));
  await first.persistor.flush();

  const { currentAccount, appLanguage, Repay } = (await launched(device, safe)).store.getState();
  expect(currentAccount).toEqual(pick);
  expect(appLanguage.storedLanguage).toBe('');
  expect(Repay.paymentEstablishmentDT).toEqual([repay]);
  expect(device.get('persist:primary')).not.toContain(repay.serviceNumber);
});

it('has written the last change by the time the user has left', async () => {
  const app = await launched(device, safe);
  app.dispatch(app.account.setPickedItem(pick));
  app.leave();
  expect(device.get('persist:primary')).toContain(pick.name);
});

it('drops every record that another version wrote', async () => {
  const first = await launched(device, safe);
  first.dispatch(first.account.setPickedItem(pick));
  first.dispatch(first.repay.setPaymentEstablishmentDT(repay));
  await first.persistor.flush();
  device.set('reducerVersion', '0.9');

  const { currentAccount, Repay } = (await launched(device, safe)).store.getState();
  expect(currentAccount).toEqual({});
  expect(Repay.paymentEstablishmentDT).toEqual([]);
  expect(device.get('reducerVersion')).toBe('1.0');
});

it.each([
  ['a record that is no JSON', '{"settings":', false],
  ['a slice that is no JSON', '{"settings":"{","currentAccount":"{\\"id\\":\\"P1\\"}"}', true],
  ['a slice of another kind', '{"settings":"5","currentAccount":"{\\"id\\":\\"P1\\"}"}', true],
  ['a slice without its list', '{"settings":"{}","currentAccount":"{\\"id\\":\\"P1\\"}"}', true],
])('starts in spite of %s', async (_, record, keepsRest) => {
  device.set('reducerVersion', '1.0').set('persist:primary', record);
  const { settings, currentAccount } = (await launched(device, safe)).store.getState();
  expect(settings).toEqual({ acceptedPermissions: [], biometricsEnabled: false });
  expect(currentAccount).toEqual(keepsRest ? { id: 'P1' } : {});
});

it('starts in spite of a chat whose members are null', async () => {
  const pimo = JSON.stringify({ conversations: null, messages: null, configuration: null });
  const atFirst = (await launched(new Map(), safe)).store.getState().pimo;
  device.set('reducerVersion', '1.0').set('persist:primary', JSON.stringify({ pimo }));
  expect((await launched(device, safe)).store.getState().pimo).toEqual(atFirst);
});

it.each<[string, object, object]>([
  [
    'onboarding',
    { isDone: null, checkedSteps: [null, { id: 0, status: 'COMPLETED' }, { id: 1, status: {} }] },
    { isDone: false, checkedSteps: [{ id: 0, status: 'COMPLETED' }] },
  ],
  ['cookies', { acceptedCookies: [{}, 'REQUIRED', null] }, { acceptedCookies: ['REQUIRED'] }],
  ['currentAccount', { id: 'P1', name: {}, entityType: null }, { id: 'P1', name: undefined }],
  ['privacyManagement', { crashlyticsId: {} }, { crashlyticsId: undefined }],
  [
    'tariffPurchase',
    { step: {}, tariffId: 'T', tariffCard: { name: null, price: 5 }, mockedSimCards: [null] },
    { step: 0, tariffId: 'T', tariffCard: { name: '', price: 5 }, mockedSimCards: [] },
  ],
  [
    'krtvPurchase',
    { KRTVStep: null, KRTVCartId: [], contactDraft: { city: 'Brno', phone: {} } },
    {
      KRTVStep: 0,
      KRTVCartId: undefined,
      contactDraft: expect.objectContaining({ city: 'Brno', phone: '' }),
    },
  ],
  ['developerSettings', { selectedBGWEnv: {} }, { selectedBGWEnv: expect.any(String) }],
])('keeps what is sound of a damaged %s, and only that', async (name, stored, expected) => {
  device.set('persist:primary', JSON.stringify({ [name]: JSON.stringify(stored) }));
  const slices = Object.entries((await launched(device, safe)).store.getState());
  const slice = Object.fromEntries(slices)[name];
  expect(slice).toEqual({ ...slice, ...expected });
});

it('does so with the records in the secure storage too', async () => {
  const paymentEstablishmentDT = JSON.stringify([null, repay, { serviceNumber: '1' }]);
  safe.set('Repay', JSON.stringify({ paymentEstablishmentDT }));
  safe.set('userCredentials', JSON.stringify({ email: '{}', password: 'null' }));
  const { Repay, userCredentials } = (await launched(device, safe)).store.getState();
  expect(Repay.paymentEstablishmentDT).toEqual([repay]);
  expect(userCredentials).toMatchObject({ email: '', password: '' });
});

it('prefers a change of this run to the stored slice', async () => {
  const first = await launched(device, safe);
  first.dispatch(first.account.setPickedItem(pick));
  first.dispatch(first.settings.acceptPermission('camera'));
  await first.persistor.flush();

  const second = launch(device, safe);
  second.dispatch(second.account.setName('Changed at once'));
  await second.isReady;
  expect(second.store.getState().currentAccount).toEqual({ name: 'Changed at once' });
  expect(second.store.getState().settings.acceptedPermissions).toEqual(['camera']);
});

it.each([
  ['prod', false],
  ['prodff', true],
])('keeps developer settings in a build of type %s: %s', async (buildType, isKept) => {
  const first = await launched(device, safe, 'develop');
  first.dispatch(first.developer.changeData({ key: 'tealiumDebug', value: true }));
  await first.persistor.flush();

  const { store } = await launched(device, safe, buildType);
  expect(store.getState().developerSettings.tealiumDebug).toBe(isKept);
});
