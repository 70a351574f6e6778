/*
 * Checks the devices tab from its rules up to its screens: when an upgrade is offered, which rows
 * a record yields, how the list pages and reports presses, and how a rename is saved or dropped.
 * The first tests call `describeDevice` directly, and the rest render components in English.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { CurrentDeviceCard } from './CurrentDeviceCard';
import { describeDevice } from './deviceRecords';
import { Devices } from './Devices';
import { makeDevices, term } from './sampleDevices';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

// The hours count from now, and the first term is always running. Day differences are cut towards
// zero, so a start 20 hours ahead gives 0 and passes, while 30 hours gives -1 and fails. At the
// other end, 20 hours past the end still gives 0, but 30 gives 1.
it.each([
  [20, 900, true],
  [30, 900, false],
  [-900, -20, true],
  [-900, -30, false],
])('with a second term from %d to %d hours, the offer is %s', (from, to, isAvailable) => {
  expect(
    describeDevice({ productTerm: [term(-900, 900), term(from, to)] }).isUpgradeAvailable,
  ).toBe(isAvailable);
});

it('offers nothing and invents no date without a second term', () => {
  expect(describeDevice({ productTerm: [term(-900, 900)], user: { name: 'Eva' } })).toEqual({
    isUpgradeAvailable: false,
    deviceExtraInfo: [{ title: 'soho_devices_assigned_to', subTitle: 'Eva' }],
  });
});

// Of the first three devices, the first and third have an offer, hence two prices and two reported
// presses. The fourth appears only after the button for more is pressed.
it('lists three devices at a time, with the price of those that can be upgraded', () => {
  const devices = makeDevices(4);
  const onUpgradePress = jest.fn();
  renderWithProviders(
    <Devices devices={devices} isCurrencyFirst onUpgradePress={onUpgradePress} />,
    { language: 'en' },
  );
  expect(screen.getAllByText('Lumen')).toHaveLength(3);
  expect(screen.getAllByText('Kč1990.00')).toHaveLength(2);
  for (const button of screen.getAllByText('Upgrade now')) fireEvent.press(button);
  expect(onUpgradePress.mock.calls).toEqual([[devices[0]], [devices[2]]]);
  press(/more/i);
  expect(screen.getAllByText('Lumen')).toHaveLength(4);

  // Passes an empty list together with an error, to prove that the error is shown in place of the
  // empty state.
  screen.rerender(<Devices devices={[]} error={{ message: 'No answer' }} />);
  expect(screen.getByText('No answer')).toBeTruthy();
  expect(screen.queryByText('No devices yet')).toBeNull();
});

it('renames a device, and forgets a name that was not saved', async () => {
  const onChange = jest.fn();
  renderWithProviders(<CurrentDeviceCard mobileName="Old" onMobileNameChange={onChange} />, {
    language: 'en',
  });
  press('Edit');
  fireEvent.changeText(screen.getByDisplayValue(''), 'Draft');
  press('Cancel');
  press('Edit');
  // After "Draft" was cancelled, a disabled button shows that the reopened form is blank again.
  expect(screen.getByRole('button', { name: 'Save device name' })).toBeDisabled();
  fireEvent.changeText(screen.getByDisplayValue(''), 'Work');
  press('Save device name');
  expect(onChange.mock.calls).toEqual([['Work']]);
  // `findByText` waits for the success message, which takes the place of the form after saving.
  expect(await screen.findByText('Congratulations!')).toBeTruthy();
});
