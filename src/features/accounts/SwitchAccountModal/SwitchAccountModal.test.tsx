/*
 * Renders the account switcher with the real store and query client, while the two requests for
 * names and the feature flag are mocked. open() saves a user with the given assets, renders the
 * modal and waits for the names. The tests then read the rows by their test ids, which end in the
 * name that was passed to the row.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { getCustomerManagementCustomer } from '@/api/customerManagement/customerManagement';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { UserAssetType, type UserAsset } from '@/core/session/userModel';
import { saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { postQuery } from '@/graphql/client/postQuery';
import { queryClient } from '@/graphql/client/queryClient';
import { renderWithProviders } from '@/testing/render';
import SwitchAccountModal from './SwitchAccountModal';

jest.mock('@/api/customerManagement/customerManagement');
jest.mock('@/graphql/client/postQuery', () => ({ postQuery: jest.fn() }));
jest.mock('@/core/flags/useFeatureFlag', () => ({ useFeatureFlag: jest.fn() }));

/**
 * Given to the modal as its own prop. It shows whether a button of the modal has asked for
 * closing.
 */
const closeAllModals = jest.fn();
/**
 * open() adds this asset to every user, and the expected rows never contain it.
 */
const session: UserAsset = {
  id: '',
  entityType: 'session',
  assetType: UserAssetType.GOLD_MFA_KRID,
};
const customer = { id: '1', entityType: 'customer' };
const payer = { id: '2', entityType: 'account' };
const phone = { id: '420601234567', entityType: 'product', assetType: 'mobile' };
/**
 * Makes an asset belong to the given parent, to be spread into the asset.
 */
const under = (parent: UserAsset) => ({ relatedAsset: [parent] });

async function open(...assets: UserAsset[]) {
  const user_info = { sub: 'eva', userAssets: [...assets, session] };
  store.dispatch(saveUser({ access_token: 'token', user_info }));
  renderWithProviders(
    <SwitchAccountModal {...({ closeAllModals } as unknown as ModalBodyProps)} />,
  );
  // A real wait of 10 ms inside act lets the mocked answers arrive and the rows render again
  // before a test reads them.
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
}
/**
 * Takes what follows the last hyphen of the test id, so a name that has a hyphen itself would come
 * out cut.
 */
const rows = () => screen.getAllByRole('radio').map((row) => row.props.testID.split('-').at(-1));
const row = (name: string) => screen.getByTestId(`SwitchAccountItem-${name}`);

beforeEach(() => {
  jest.clearAllMocks();
  queryClient.clear();
  // Without retries a rejected request counts as failed at once, and the fallback name shows
  // within the short wait of open().
  queryClient.setDefaultOptions({ queries: { gcTime: Infinity, retry: false } });
  // clearAllMocks forgets calls but keeps implementations, so the answers are set anew here;
  // otherwise a rejection from one test would last into the next.
  jest
    .mocked(getCustomerManagementCustomer)
    .mockImplementation(async (id) => ({ data: { id, name: `Customer ${id}` } }) as never);
  jest.mocked(postQuery).mockResolvedValue({ billingAccounts: [{ id: '2', name: 'Payer' }] });
});

it('lists the accounts that belong to none of the others, and makes one current', async () => {
  // The payer belongs to the customer, who is listed, so it gets no row. The phone's parent is not
  // among the user's assets, so the phone stands for itself.
  await open(customer, { ...payer, ...under(customer) }, { ...phone, ...under({ id: 'foreign' }) });
  expect(rows()).toEqual(['Customer 1', '601 234 567']);
  const level = 'ca_switch_modal_entity_type_owning_account';
  expect(within(row('Customer 1')).getByText(level)).toBeTruthy();
  expect(row('Customer 1')).toBeChecked();

  fireEvent.press(row('601 234 567'));
  expect(row('601 234 567')).toBeChecked();
  expect(store.getState().currentAccount).toMatchObject({ id: phone.id, entityType: 'product' });
  // A press on a row closes the dialogs through useModal, not through this prop, which serves the
  // buttons that lead away.
  expect(closeAllModals).not.toHaveBeenCalled();
});

it('lists accounts whose names cannot be read', async () => {
  // Customers and billing accounts are read by separate requests, so the payer keeps its name
  // while the customer falls back to the key for an anonymous account.
  jest.mocked(getCustomerManagementCustomer).mockRejectedValue(new Error('503'));
  await open(customer, payer);
  expect(rows()).toEqual(['QMA12_dashboard_DAVivad_anonymous_account_name', 'Payer']);
});

it('leads to the pages about accounts, where there are any', async () => {
  const navigate = jest.spyOn(navigationAdapter, 'navigate').mockImplementation();
  // The mocked flag gives undefined so far, which counts as off, so the buttons to the web pages
  // are there.
  await open(customer);
  fireEvent.press(screen.getByTestId('ca-switch-modal-add-button-button'));
  expect(navigate).toHaveBeenCalledWith('WebViewScreen', { route: 'ADD_ACCOUNT', consumer: 'WSC' });
  expect(closeAllModals).toHaveBeenCalledTimes(1);

  // The first modal is taken away before the flag is turned on. After that the page buttons must
  // be gone, while the logout button stays.
  screen.unmount();
  jest.mocked(useFeatureFlag).mockReturnValue(true);
  await open(customer);
  expect(screen.queryByTestId('ca-switch-modal-add-button-button')).toBeNull();
  expect(screen.getByTestId('CAOverviewLogoutButton')).toBeTruthy();
});
