/*
 * Checks whom the guard lets in, whom it turns away and when it leaves the question open. Flags,
 * billing accounts and the modal are mocked, while the picked account goes through the real store.
 * The helper sets up one situation and returns the hook's decision; the tests then look at the
 * navigation and, after the timers have run, at the modal.
 */
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { setPickedItem } from '@/core/store/slices/currentAccount';
import { store } from '@/core/store/store';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { renderHookWithProviders } from '@/testing/render';
import { useBlockQMAUsers } from './useBlockQMAUsers';

jest.mock('@/core/flags/useFeatureFlag', () => ({ useFeatureFlag: jest.fn() }));
jest.mock('@/core/modals/useModal', () => ({ useModal: jest.fn() }));
jest.mock('@/graphql/billing/billingAccounts', () => ({ useBillingAccounts: jest.fn() }));

const openModal = jest.fn();
const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();

const ordinary = { id: '1' };
/**
 * The value is the string 'true', not a boolean; this characteristic is what sets the digital
 * account apart from the ordinary one.
 */
const digital = { id: '2', accountCharacteristics: [{ name: 'isDigisub', value: 'true' }] };

/**
 * The QMA12 flag is on throughout, so hasOnlyTarvo alone settles whether the guard applies.
 * Leaving out the accounts means that they have not been fetched, whereas an empty list is a
 * fetched answer.
 */
const decide = (hasOnlyTarvo: boolean, entityType: string, billingAccounts?: object[]) => {
  jest
    .mocked(useFeatureFlag)
    .mockImplementation((flag) => flag === UnleashFF.BPU_230_QMA12 || hasOnlyTarvo);
  jest.mocked(useBillingAccounts).mockReturnValue({
    data: billingAccounts && { billingAccounts },
    isFetched: Boolean(billingAccounts),
  } as never);
  store.dispatch(setPickedItem({ id: '1', entityType }));
  return renderHookWithProviders(useBlockQMAUsers).result.current;
};

beforeEach(() => {
  // The modal opens from a timer, which the fake clock lets a test run at once.
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the implementations, so the navigation stays stubbed.
  jest.clearAllMocks();
  jest.mocked(useModal).mockReturnValue({ isModalOpen: false, openModal } as never);
});

it.each<[string, boolean, string, object[] | undefined]>([
  ['any customer where the app serves all', false, 'customer', [ordinary]],
  ['a digital subscription', true, 'customer', [ordinary, digital]],
  ['a customer with nothing yet', true, 'customer', []],
])('lets %s in', (_, ...situation) => {
  expect(decide(...situation)).toBe(false);
  expect(reset).not.toHaveBeenCalled();
});

// An ordinary customer without fetched accounts could still turn out either way, hence undefined
// and not false.
it('waits for the accounts to be known', () => {
  expect(decide(true, 'customer')).toBeUndefined();
});

// The user of a single product is turned away without waiting for billing accounts, so the second
// case passes none.
it.each<[string, string, object[] | undefined]>([
  ['a customer of the other app', 'customer', [ordinary]],
  ['the user of a single product', 'product', undefined],
])('turns %s away and says why', (_, ...situation) => {
  expect(decide(true, ...situation)).toBe(true);
  expect(reset).toHaveBeenCalledWith('QMA12PreLoginScreen');
  // The navigation has happened by now, but the modal is still pending on its timer.
  jest.runAllTimers();
  expect(useModal).toHaveBeenCalledWith(ModalEnum.EXISTING_CREDENTIALS);
  expect(openModal).toHaveBeenCalledTimes(1);
});
