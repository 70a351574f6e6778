/*
 * Drives the hook through the real store and checks the current account after each pick, with the
 * customer service and the GraphQL queries mocked. The mocks derive their answers from the ids
 * they are asked about, so the expected name, segment, digital flag and products all follow from
 * which account is picked. Later steps rely on the values that earlier ones left in the store.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { getCustomerManagementCustomer } from '@/api/customerManagement/customerManagement';
import { UserAssetType, type UserAsset } from '@/core/session/userModel';
import { setPickedItem } from '@/core/store/slices/currentAccount';
import { saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { postQuery } from '@/graphql/client/postQuery';
import { createProviders } from '@/testing/render';
import { useCurrentAccountObserver } from './useCurrentAccountObserver';

jest.mock('@/api/customerManagement/customerManagement');
jest.mock('@/graphql/client/postQuery', () => ({ postQuery: jest.fn() }));

const wrapper = createProviders();

/**
 * The segment 'platinum' is not one that the app accepts, so the customer 'odd' covers the
 * fallback to consumer.
 */
const segments: Record<string, string> = { home: 'consumer', trade: 'business', odd: 'platinum' };

const customer = (id: string): UserAsset => ({ id, entityType: 'customer' });
const payer: UserAsset = { id: 'payer', entityType: 'account' };
/**
 * Belongs to the customer 'trade', which lets a query for that customer's products go by the
 * phone's number as well.
 */
const phone: UserAsset = {
  id: '420601',
  entityType: 'product',
  assetType: 'mobile',
  relatedAsset: [customer('trade')],
};
/**
 * Ties the phone as subscriber to 'payer' as billing account.
 */
const bastionix = {
  status: 'active',
  productCharacteristic: [{ name: 'subscriptionType', value: 'SecSubscription' }],
  relatedParty: [
    { role: 'subscriber', id: '420601' },
    { role: 'billingAccount', id: 'payer' },
  ],
};
const session: UserAsset = {
  id: '',
  entityType: 'session',
  assetType: UserAssetType.GOLD_MFA_KRID,
};

const pick = (id: string, entityType: string) =>
  act(async () => void store.dispatch(setPickedItem({ id, entityType })));
const current = () => store.getState().currentAccount;

it('keeps in step with the account that the user picks', async () => {
  jest.mocked(getCustomerManagementCustomer).mockImplementation(
    async (id) =>
      ({
        data: {
          id,
          name: `Name of ${id}`,
          characteristic: [{ name: 'segment', value: segments[id] }],
        },
      }) as never,
  );
  // One answer serves every query and is chosen by searching the variables as text. Those naming
  // 'payer' get the digital flag, and those naming 'trade' or 420601 get the product.
  jest.mocked(postQuery).mockImplementation(async (_, variables) => {
    const isPayer = JSON.stringify(variables).includes('payer');
    const accountCharacteristics = isPayer ? [{ name: 'isDigisub', value: 'true' }] : [];
    const products = JSON.stringify(variables).match(/trade|420601/) ? [bastionix] : [];
    return {
      billingAccounts: [{ id: 'payer', name: 'The payer', accountCharacteristics }],
      products,
    };
  });
  // The customers come first and 'home' leads them, which is the account expected to be current
  // before anything is picked.
  const userAssets = [...Object.keys(segments).map(customer), payer, phone, session];
  store.dispatch(saveUser({ access_token: 'token', user_info: { sub: 'eva', userAssets } }));
  renderHook(useCurrentAccountObserver, { wrapper });

  const home = { name: 'Name of home', customerSegment: 'consumer', hasDigiSub: false };
  // The answers arrive one by one, so the check is repeated until all of them have reached the
  // store.
  await waitFor(() => expect(current()).toMatchObject({ ...home, hasProducts: false }));

  await pick('trade', 'customer');
  await waitFor(() =>
    expect(current()).toMatchObject({
      name: 'Name of trade',
      customerSegment: 'business',
      hasProducts: true,
    }),
  );
  await pick('odd', 'customer');
  // The segment before was business, so consumer shows that the fallback was really written.
  expect(current().customerSegment).toBe('consumer');

  // Goes back to a business customer first. The consumer expected for 'payer' then proves that the
  // segment was replaced, where coming from 'odd' it would have been consumer already.
  await pick('trade', 'customer');
  await pick('payer', 'account');
  // A billing account takes its name from the account data and has no products here, although
  // 'trade' had one a moment ago.
  await waitFor(() =>
    expect(current()).toMatchObject({
      name: 'The payer',
      customerSegment: 'consumer',
      hasDigiSub: true,
      hasProducts: false,
    }),
  );
});
