/*
 * Checks the overlay through its visible texts and its callbacks: how an acceptance ends, the way
 * from a failure to the switches, a rejection that never settles, and which texts are shown. A
 * shared helper renders it with defaults that each test overrides, and shared mocks record the
 * calls.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { renderWithProviders } from '@/testing/render';
import {
  PrivacyPermissionsOverlay,
  type PrivacyPermissionsOverlayProps,
} from './PrivacyPermissionsOverlay';

/**
 * Shared by the tests, so their calls are cleared before each one.
 */
const onPageChange = jest.fn();
const onToggle = jest.fn();
const onOkButtonPress = jest.fn();

/**
 * `props` is spread last and wins over the defaults. The type 'OTHER' is not `CHECK`, so the items
 * become switches; one has a key and one does not, to cover both ways of naming them.
 */
const show = (props?: Partial<PrivacyPermissionsOverlayProps>) =>
  renderWithProviders(
    <PrivacyPermissionsOverlay
      isVisible
      introSections={[
        {
          title: 'button_continue',
          content: { paragraphs: ['Short'] },
          moreContent: { bullets: ['Long'] },
        },
      ]}
      privacyPolicySections={[]}
      privacySettingsSections={[
        {
          actions: {
            type: 'OTHER',
            items: [
              { title: 'Network', key: 'net', onToggle },
              { title: 'Offers', onToggle },
            ],
          },
        },
      ]}
      {...{ onPageChange, onOkButtonPress }}
      onDismiss={jest.fn()}
      onAcceptAllManagePrivacy={jest.fn()}
      onRejectAllManagePrivacy={jest.fn()}
      {...props}
    />,
    { language: 'en' },
  );

/**
 * The async `act` lets settled promises and the state changes they cause finish before the test
 * goes on.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  jest.clearAllMocks();
  // Silences the warning that a failing callback logs.
  jest.spyOn(LoggerManager, 'warn').mockImplementation(() => undefined);
});

// A callback that resolves to false and one that rejects must lead to the same page.
it.each([
  ['stored', async () => true, 'ACCEPT_SUCCESS', 'Privacy settings saved'],
  ['refused', async () => false, 'ACCEPT_FAIL', 'Try again'],
  ['failing', () => Promise.reject(new Error()), 'ACCEPT_FAIL', 'Try again'],
])('tells how a %s acceptance ended', async (_, onAcceptAll, page, text) => {
  show({ onAcceptAll });
  await press('Accept all');
  // Each call carries one page, so flattening gives the sequence. The opening page is absent
  // because it is not reported.
  expect(onPageChange.mock.calls.flat()).toEqual(['PROCESSING', page]);
  expect(screen.getByText(text)).toBeTruthy();
});

it('leads from a failure to the single settings', async () => {
  show({ onAcceptAll: async () => false });
  await press('Accept all');
  await press('Try again');
  screen.getAllByRole('switch').forEach((toggle) => fireEvent.press(toggle));
  await press('I’m happy with this');
  // The first item is named by its key, the second by its title.
  expect(onToggle.mock.calls).toEqual([['net'], ['Offers']]);
  expect(onOkButtonPress).toHaveBeenCalledTimes(1);
});

it('does not wait for a rejection to be stored', async () => {
  const onRejectAllManagePrivacy = jest.fn();
  // This promise never settles, so the test would not get past the rejection if the overlay waited
  // for it.
  show({ onRejectAll: () => new Promise(() => undefined), onRejectAllManagePrivacy });
  await press('Reject all');
  await press('Manage settings');
  expect(onRejectAllManagePrivacy).toHaveBeenCalledTimes(1);
});

it("offers only the owner's choices, and the owner's texts as they stand", async () => {
  show({ withSetPrivacySettingBtn: false });
  // 'Long' belongs to the folded part and must be absent until the link is pressed.
  expect(screen.queryByText(/Accept all|Reject all|Set my|Long/)).toBeNull();
  // The title has the form of a catalogue key but must appear untranslated.
  expect(screen.getByText('button_continue')).toBeTruthy();
  await press('Learn more');
  expect(screen.getByText('Long')).toBeTruthy();
});
