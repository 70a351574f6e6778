/*
 * Tests the add-on views as a user meets them: a view is rendered in English, elements are pressed
 * by role and name, and the texts on screen and the calls to the host are compared. Two tables
 * test the totals and dates as plain functions beforehand. The clock is faked around each test, so
 * a date counted from today comes out the same on any day. Some cases render the mounted view
 * again with other props, so what earlier presses left in its state is part of the test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { renderWithProviders } from '@/testing/render';
import type { PlanUser } from '../plans/planRecords';
import { makeUsers } from '../sampleData';
import { AddOnDetails } from './AddOnDetails';
import { getDate, getTotalCost } from './addOnFacts';
import { AddOns } from './AddOns';
import { AddOnsUsers } from './AddOnsUsers';
import { addOns } from './sampleAddOns';

const show = (view: ReactElement) => renderWithProviders(view, { language: 'en' });
/**
 * The asynchronous `act` lets promises settled by the press, and the renders they cause, finish
 * before the next line looks at the screen. A name that matches no element, or several, throws.
 */
const press = (name: string | RegExp, role = 'button') =>
  act(async () => void fireEvent.press(screen.getByRole(role, { name })));
const shows = (text: string | RegExp) => screen.queryByText(text) !== null;

// Months count from 0, so this is 31 January 2025, a day that the next month lacks.
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 0, 31) }));
afterEach(() => jest.useRealTimers());

// `parseFloat` reads "5 each" as 5, so two users pay 10.00. A missing price becomes NaN and ends
// as a dash, not as a zero.
it.each([
  ['9.9', 3, false, '29.70€'],
  ['5 each', 2, true, '€10.00'],
  [undefined, 2, false, '–'],
])('totals a price of %s for %d users', (value, count, isCurrencyFirst, total) => {
  expect(getTotalCost(count, { value, currency: '€' }, isCurrencyFirst)).toBe(total);
});

// REMOVE takes the given end date and ignores the duration. BUY adds one month to 31 January,
// which stops at the last day of February. An amount that is no number, or is missing, gives no
// date. CANCEL_REQUEST takes its word from `units`, the other request from `unit`.
it.each([
  ['REMOVE', '1', '05/02/2025'],
  ['BUY', '1', '28/02/2025'],
  ['BUY', 'some', undefined],
  ['BUY', undefined, undefined],
  ['REQUEST', '1', '1 month'],
  ['CANCEL_REQUEST', '2', '2 months'],
] as const)('dates %s with a duration of %s', (mode, amount, date) => {
  expect(getDate(mode, { endDate: '05/02/2025' }, { amount, unit: 'month', units: 'months' })).toBe(
    date,
  );
});

describe('the tab', () => {
  it('shows the state of the chosen list alone, and retries that one', async () => {
    const host = {
      onTryAgainPress: jest.fn(),
      onExpiredAddOnsPress: jest.fn(),
      onDisplayTypeChange: jest.fn(),
    };
    show(
      <AddOns
        {...addOns}
        {...host}
        title={null}
        withDisplayChange
        requestedAddOnsError={{ message: 'No answer' }}
      />,
    );
    // The failure belongs to the requests, so it must stay hidden while the first list is chosen.
    expect(shows('No answer')).toBe(false);
    await press(/500 SMS/);
    expect(host.onExpiredAddOnsPress).toHaveBeenCalledWith(addOns.expiredAddOns[0]);

    // The error and the recommendation are both on screen now, while the expired add-on went with
    // the other list.
    await press('View requests');
    expect(['No answer', 'Requested addons', 'Secure Net', '500 SMS'].map(shows)).toEqual([
      true,
      true,
      true,
      false,
    ]);
    await press('Try again');
    expect(host.onDisplayTypeChange.mock.calls).toEqual([['requests']]);
    expect(host.onTryAgainPress.mock.calls).toEqual([['requests']]);

    // The view still has the requests chosen, so `isLoading`, which concerns the other list, must
    // not hide them. Their own flag then takes every button away.
    screen.rerender(<AddOns {...addOns} isLoading />);
    expect(shows('Extra 20 GB')).toBe(true);
    screen.rerender(<AddOns {...addOns} isRequestedAddOnsLoading />);
    expect(screen.queryByRole('button')).toBeNull();
  });

  // With no list at all the general text stands alone. Expired add-ons replace it with their own
  // heading and the text about missing active ones. The empty recommendation must draw no heading
  // in either case.
  it.each([
    [undefined, [true, false, false]],
    [addOns.expiredAddOns, [false, true, true]],
  ])('says what is missing, case %#', (expired, texts) => {
    show(
      <AddOns
        expiredAddOns={expired}
        recommendation={{}}
        emptyAddOnsTitle="None"
        emptyActiveAddOnsTitle="None active"
      />,
    );
    expect(['None', 'None active', 'Expired addons'].map(shows)).toEqual(texts);
    expect(shows('Recommended for you')).toBe(false);
  });
});

describe('the details', () => {
  const addOn = { name: 'Extra', price: { value: 9.9, currency: '€' }, users: makeUsers(3) };

  it('removes an add-on once the host agrees', async () => {
    // The first run fails and later ones succeed, which takes one test through failure, retry and
    // success.
    const order = jest.fn().mockRejectedValueOnce(new Error('Locked')).mockResolvedValue(true);
    const onDone = jest.fn();
    show(
      <AddOnDetails
        {...addOn}
        mode="REMOVE"
        validFor={{ endDate: '05/02/2025' }}
        onQAConfirmPress={order}
        onPrimaryModalSuccessPress={onDone}
      />,
    );
    expect(shows('29.70€')).toBe(true);
    await press('Remove this addon');
    expect(shows('They can keep using it until 05/02/2025.')).toBe(true);
    await press('Remove addon');
    expect(shows('Locked')).toBe(true);
    await press('Try again');
    expect(shows('Extra won’t be renewed.')).toBe(true);
    await press('Back to addons');
    // The retry must send the same order again, and the host hears of the success once, after the
    // button is pressed.
    expect(order.mock.calls).toEqual([[{ QAmode: 'REMOVE' }], [{ QAmode: 'REMOVE' }]]);
    expect(onDone).toHaveBeenCalledTimes(1);
  });

  // In REMOVE mode the first button sends EDIT, not REMOVE.
  it.each([
    ['REMOVE', 'Apply changes', 'Confirm', 'EDIT'],
    ['BUY', 'Buy this addon', 'Buy', 'BUY'],
  ] as const)(
    'in %s sends its main order, and tells when the user gives up',
    async (mode, button, confirm, QAmode) => {
      // Rejecting with undefined checks that a failure without an error object still reaches the
      // screen with its "Close" button.
      const order = jest.fn().mockRejectedValue(undefined);
      const onGiveUp = jest.fn();
      show(
        <AddOnDetails
          {...addOn}
          mode={mode}
          onQAConfirmPress={order}
          onSecondaryModalFailurePress={onGiveUp}
        />,
      );
      await press(button);
      await press(confirm);
      await press('Close');
      expect(order.mock.calls).toEqual([[{ QAmode }]]);
      expect(onGiveUp).toHaveBeenCalledTimes(1);
    },
  );

  // Without `onQAConfirmPress` the confirmation has nothing to run, so the question must still be
  // there after "Buy". `withStartDate={false}` takes the hint about the next bill away.
  it('claims no success where the host has no action', async () => {
    show(<AddOnDetails {...addOn} mode="BUY" withStartDate={false} />);
    await press('Buy this addon');
    await press('Buy');
    expect(['Buy Extra for the chosen users?', /next bill/, 'Renews on'].map(shows)).toEqual([
      true,
      false,
      false,
    ]);
  });

  it('names the date after the renewal switch', async () => {
    const onToggle = jest.fn();
    // The empty user list is why no total is expected below.
    show(<AddOnDetails {...addOn} users={[]} mode="BUY" onToggleAutoRenew={onToggle} />);
    await press('Renew automatically', 'switch');
    expect(['Expires on', 'Renews on', 'Total cost'].map(shows)).toEqual([true, false, false]);
    expect(onToggle).toHaveBeenCalledWith(false, true);
  });
});

describe('the users', () => {
  // The cast only tells TypeScript that four users exist; nothing checks it at run time.
  const [alena, petr, kristyna, jan] = makeUsers(4) as [PlanUser, PlanUser, PlanUser, PlanUser];
  const save = jest.fn();
  const view = (users: PlanUser[], others: PlanUser[], isLoading = false) => (
    <AddOnsUsers
      id="1"
      name="Extra"
      price={{}}
      users={users}
      unassignedUsers={others}
      isLoading={isLoading}
      onBack={jest.fn()}
      onPrimaryButtonPress={save}
    />
  );
  const tick = ({ name = '' }: PlanUser) => press(name, 'checkbox');
  // `getByRole` throws without a match, so the button has to be present even while it is disabled.
  const confirmButton = () => screen.getByRole('button', { name: 'Confirm selection' });

  // Alena leaves and Jan joins before the reload empties both lists. Those choices must survive
  // it, and Kristyna, who first appears afterwards, must count as a holder. Hence Petr, Kristyna
  // and Jan are assigned and Alena is not.
  it('keeps holders who arrive late, and the choices over a reload', async () => {
    show(view([], [], true));
    screen.rerender(view([alena, petr], [jan]));
    expect(confirmButton()).toBeDisabled();
    await tick(alena);
    await tick(jan);
    screen.rerender(view([], [], true));
    screen.rerender(view([alena, petr, kristyna], [jan]));
    await press('Confirm selection');
    expect(save).toHaveBeenLastCalledWith({
      newAssignedUsers: [petr, kristyna, jan],
      newUnAssignedUsers: [alena],
    });
  });

  it('begins afresh with each saved split', async () => {
    show(view([alena], [jan]));
    await tick(alena);
    await tick(jan);
    // The lists arrive swapped, as after a save. Each ticked user has left the list they were
    // ticked in, so both choices are forgotten, and swapping the lists back must not revive them.
    screen.rerender(view([jan], [alena]));
    expect(confirmButton()).toBeDisabled();
    screen.rerender(view([alena], [jan]));
    expect(confirmButton()).toBeDisabled();
    expect(screen.getByRole('checkbox', { name: alena.name })).toBeChecked();
  });
});
