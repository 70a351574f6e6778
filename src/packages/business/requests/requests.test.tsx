/*
 * Tests the texts, the rows and the decision journey together, with the real translator and
 * catalogues. The first tests check that keys have texts and that rows carry the right date and
 * price type. The last group drives a mounted journey through `openRequestJourney` and presses its
 * buttons by their English names. Fake timers stand in for the time the sheet takes to leave.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Translator } from '@/packages/foundation/services/translator';
import { renderWithProviders } from '@/testing/render';
import {
  ConfirmationJourney,
  type ConfirmationJourneyHandle,
} from '../confirmation/ConfirmationJourney';
import { RequestCard } from './RequestCard';
import { openRequestJourney } from './requestJourney';
import { formatAndInjectSubtitleToUserObject, getFilterBarTypeLabel } from './requestLabels';
import { TABS_LABELS, type RequestAction } from './requestRecords';
import * as tables from './requestTexts';

const { PENDING, PAST } = TABS_LABELS;
/**
 * A different day for each date, so the day shown tells which field was chosen.
 */
const request = (state: string) => ({
  state,
  price: { priceType: 'oneoff' },
  requestedDate: '2025-03-01',
  requestedApprovedDate: '2025-03-02',
  cancellationDate: '2025-03-03',
});
const shows = (text: string) => screen.queryByText(text) !== null;

// A key without a text is translated to itself, which is how the filter finds it.
it.each(['cs', 'en'] as const)('has a text for every step of every decision in %s', (language) => {
  renderWithProviders(<RequestCard />, { language });
  // The keys are already whole strings in the exported tables, so turning the tables into JSON
  // brings out each one, however deep.
  const keys = JSON.stringify({ ...tables }).match(/soho_\w+/g) ?? [];
  // Guards against an empty match, with which the next check would pass without testing anything.
  expect(keys.length).toBeGreaterThan(0);
  expect(keys.filter((key) => Translator.translate(key) === key)).toEqual([]);
});

it('makes a label for a type that has none', () => {
  expect(getFilterBarTypeLabel('sim')).toBe('Sims');
});

// One case shows the price type; each of the others changes a single condition and gets the space.
it.each([
  ['addon', PENDING, false, 'oneoff'],
  ['addon', PENDING, true, ' '],
  ['addon', PAST, false, ' '],
  ['device', PENDING, false, ' '],
] as const)(
  'tells the price type of %s in tab %d, hidden: %s',
  (type, tab, isHidden, priceType) => {
    expect(
      formatAndInjectSubtitleToUserObject([request('PENDING')], '', type, tab, isHidden),
    ).toMatchObject([{ priceType }]);
  },
);

it('dates each request by how it ended, and offers a decision on the pending tab alone', () => {
  // Rendered first to set the language, because the rows are translated when they are built, not
  // when they are drawn.
  renderWithProviders(<RequestCard />, { language: 'en' });
  const requests = [
    request('COMPLETED'),
    request('PENDING'),
    request('REJECTED'),
    { state: 'CANCELLED' },
  ];
  // The records are formatted for the past tab, yet the pending one keeps the given subtitle: that
  // choice goes by state, not by tab.
  const users = formatAndInjectSubtitleToUserObject(requests, 'Asked %1$s', 'device', PAST);
  const card = { users, primaryButtonTitle: 'Yes', licencesCount: '5' };
  screen.rerender(<RequestCard {...card} tabKey={PAST} />);
  for (const text of ['Approved 02/03/2025', 'Asked 01/03/2025', 'Rejected 03/03/2025', 'Rejected'])
    expect(shows(text)).toBe(true);
  // The cancelled request has no date, so no digit follows its label. "in use" is absent because
  // only one of the two counts is given.
  expect(screen.queryByText(/Cancelled \d|Pending|Yes|in use/)).toBeNull();
  screen.rerender(<RequestCard {...card} tabKey={PENDING} activeLicencesCount="4" />);
  expect(['Yes', '4/5 licences in use'].map(shows)).toEqual([true, true]);
});

describe('a decision', () => {
  // Shared by the tests of this group and filled again when `beforeEach` mounts a journey.
  const journey = createRef<ConfirmationJourneyHandle<string>>();
  const host = {
    onConfirmPress: jest.fn(),
    onCancelPress: jest.fn(),
    onPrimaryBtnSuccessModalPress: jest.fn(),
  };
  const ask = (action: RequestAction) =>
    act(() =>
      openRequestJourney(journey.current, {
        type: 'addon',
        action,
        name: 'Extra',
        dataToBeSent: 'r1',
      }),
    );
  // The async `act` also lets settled promises run on, so the next step has been drawn when it
  // returns.
  const press = (name: string) =>
    act(async () => void fireEvent.press(screen.getByRole('button', { name })));
  const letSheetLeave = () => act(() => jest.advanceTimersByTimeAsync(500));

  beforeEach(() => {
    // Must come before the render, so that timers started by the journey are fake ones too.
    jest.useFakeTimers();
    // A reset drops the queued results as well as the calls, so nothing leaks into the next test.
    for (const callback of Object.values(host)) callback.mockReset();
    renderWithProviders(<ConfirmationJourney ref={journey} {...host} />, { language: 'en' });
  });
  afterEach(() => jest.useRealTimers());

  it('runs once the sheet has left, and again after a failure, even one without a value', async () => {
    // Replaced at once by the `reject` of the promise below, since a promise runs its executor
    // straight away.
    let fail = (_?: Error) => {};
    // The first call waits for `fail`, the second rejects with a message, and the third returns
    // undefined, which counts as success.
    host.onConfirmPress
      .mockReturnValueOnce(new Promise((_, reject) => (fail = reject)))
      .mockRejectedValueOnce(new Error('Locked'));
    ask('approve');
    await press('Approve');
    // Confirming alone does not start the work; it waits for the sheet to go.
    expect(host.onConfirmPress).not.toHaveBeenCalled();
    await letSheetLeave();
    expect(shows('We’re working on it…')).toBe(true);

    // Rejects with no error at all, and the journey must still offer another try.
    await act(async () => fail());
    await press('Try again');
    expect(shows('Locked')).toBe(true);
    await press('Try again');
    expect(shows('You’ve approved the request for Extra.')).toBe(true);
    await press('Back to requests');
    // Each try sends the same data again.
    expect(host.onConfirmPress.mock.calls).toEqual([['r1'], ['r1'], ['r1']]);
    expect(host.onPrimaryBtnSuccessModalPress).toHaveBeenCalledTimes(1);
    expect(screen.queryByRole('button')).toBeNull();
  });

  it('does nothing after the user has backed out', async () => {
    ask('reject');
    await press('Back');
    await letSheetLeave();
    expect(host.onCancelPress).toHaveBeenCalledTimes(1);
    expect(host.onConfirmPress).not.toHaveBeenCalled();
  });

  it('can be left by the second button of a success', async () => {
    // This entry has a second button, and pressing it leaves no button on screen.
    ask('reject_multi');
    await press('Reject');
    await letSheetLeave();
    await press('Back to requests');
    expect(screen.queryByRole('button')).toBeNull();
  });
});
