/*
 * Tests the stories row with its viewer, the sorting of stories and the countdown's text. Time is
 * faked, so page durations and expiry dates pass only when a test advances them. Most tests go
 * through show, which renders the row and returns a reader for the list last given to
 * onStoriesChange.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { CountDown } from './CountDown';
import { Stories } from './Stories';
import { sortStories, type StoryRecord } from './story';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The act call lets React apply the updates that the timers set off before the next expectation.
 */
const pass = (time: number) => act(() => void jest.advanceTimersByTime(time));
/**
 * The avatar is titled "A" and its page "page A", so a query can tell the row from the open
 * viewer.
 */
const story = (
  id: string,
  type: StoryRecord['type'] = 'regular',
  more?: Partial<StoryRecord>,
): StoryRecord => ({
  id,
  type,
  title: id,
  children: [{ id, title: `page ${id}`, duration: 3000 }],
  ...more,
});

/**
 * Renders the loading state first and then the stories, because the list is read only once loading
 * is over.
 */
function show(...stories: StoryRecord[]) {
  const onStoriesChange = jest.fn<void, [StoryRecord[]]>();
  renderWithProviders(<Stories stories={[]} isLoading onStoriesChange={onStoriesChange} />);
  screen.rerender(
    <Stories stories={stories} withDissmissOnPress onStoriesChange={onStoriesChange} />,
  );
  // Writes the list as ids with a tick for the viewed, such as "C B✓ A✓"; it gives undefined if no
  // list was reported.
  return () =>
    onStoriesChange.mock.lastCall?.[0]
      .map(({ id, isViewed }) => `${id}${isViewed ? '✓' : ''}`)
      .join(' ');
}
const open = (title: string) => fireEvent.press(screen.getByText(title));

it('orders by type, and the viewed by the time of their viewing', () => {
  const sorted = sortStories([
    story('A'),
    story('B', 'featured'),
    story('C', 'pinned', { isViewed: true }),
    story('D', 'countdown'),
    story('H', 'regular', { isViewed: true }),
    story('E', 'regular', { isViewed: true, viewDate: 2000 }),
    story('F', 'featured', { isViewed: true, viewDate: 1000 }),
    story('G', 'locked'),
  ]);
  // C keeps its place by type although it was viewed, because it is pinned. The other viewed
  // stories come last: F at 1000, E at 2000, then H without a date.
  expect(sorted.map(({ id }) => id).join('')).toBe('DCBGAFEH');
});

it('moves what was seen to the end in the order seen, and nothing after the back button', () => {
  const list = show(story('A'), story('B'), story('C'));
  open('B');
  // From the only page of B this goes back to story A, so B counts as seen before A.
  fireEvent.press(screen.getByTestId('PrevBtn'));
  pass(400);
  fireEvent.press(screen.getByTestId('CloseButton'));
  expect(list()).toBe('C B✓ A✓');

  open('C');
  // Stands for the system's back button: the viewer closes, but C is neither marked nor moved.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(screen.queryByText('page C')).toBeNull();
  expect(list()).toBe('C B✓ A✓');
});

it('goes on by itself, waits under a finger, and closes after the last page', () => {
  const list = show(
    story('A', 'regular', {
      children: ['one', 'two'].map((id) => ({ id, title: id, duration: 3000 })),
    }),
  );
  open('A');
  // Uses 2000 of the first page's 3000.
  pass(2000);
  fireEvent(screen.getByTestId('SecondLevelTouchable'), 'longPress');
  // Longer than the page has left, so the page could not still show if the hold did not pause it.
  pass(5000);
  expect(screen.getByText('one')).toBeTruthy();
  fireEvent(screen.getByTestId('SecondLevelTouchable'), 'pressOut');
  // Only 1000 were left after the pause, so 1200 are enough to reach the second page.
  pass(1200);
  expect(screen.getByText('two')).toBeTruthy();
  // Runs past the second page's 3000; with no page or story after it, the viewer closes and A is
  // marked.
  pass(3200);
  expect(list()).toBe('A✓');
});

it('closes by a button that does something, and draws no other', () => {
  const onPress = jest.fn();
  const list = show(
    story('A', 'regular', {
      children: [
        { id: 1, title: 'page', action1: { title: 'idle' }, action2: { title: 'buy', onPress } },
      ],
    }),
  );
  open('A');
  // An action without onPress is not drawn.
  expect(screen.queryByText('idle')).toBeNull();
  fireEvent.press(screen.getByText('buy'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The viewer closes because show sets withDissmissOnPress.
  expect(list()).toBe('A✓');
});

it('drops an offer that has run out, but not from under the viewer', () => {
  // The fake clock also drives Date.now, so these dates come due as the tests advance the timers.
  const offer = (id: string, time: number) =>
    story(id, 'countdown', { expireDate: Date.now() + time });
  const list = show(offer('A', 500), offer('B', 2500), story('C'));
  pass(1000);
  expect(screen.queryByText('A')).toBeNull();
  expect(list()).toBe('B C');

  open('B');
  // The clock stands at 3000, past B's 2500, while its page has used only 2000 of its 3000. The
  // viewer therefore still shows B, now marked as expired, and B leaves the row on closing.
  pass(2000);
  expect(screen.getByText('story_offer_expired')).toBeTruthy();
  fireEvent.press(screen.getByTestId('CloseButton'));
  expect(screen.queryByText('B')).toBeNull();
  expect(list()).toBe('C');
});

// The cases lie on both sides of a full hour, and the last shows that a past date stops at zero.
it.each([
  [3545, '59:05story_countdown_minute'],
  [3600, '01:00:00story_countdown_hour'],
  [-5, '00:00story_countdown_minute'],
])('writes %i seconds as %s', (seconds, text) => {
  renderWithProviders(<CountDown withUnit expireDate={Date.now() + 1000 * seconds} />);
  expect(screen.getByTestId('countDown')).toHaveTextContent(text);
});
