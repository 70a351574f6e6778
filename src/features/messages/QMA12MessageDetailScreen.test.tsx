/*
 * Checks when the detail screen reports a message as read. Each test opens the screen through a
 * link, with the network call replaced by one canned answer that holds the message "news", and
 * moves fake timers on. The calls recorded on that replacement then show which marks were sent.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { postQuery } from '@/graphql/client/postQuery';
import { SET_MESSAGE_READ_MUTATION } from '@/graphql/messages/setMessageRead';
import { passTime } from '@/testing/passTime';
import { queryClient, renderWithProviders } from '@/testing/render';
import QMA12MessageDetailScreen from './QMA12MessageDetailScreen';

jest.mock('@/graphql/client/postQuery');
jest.mock('@/core/flags/useFeatureFlag', () => ({ useFeatureFlag: () => true }));
jest.mock('@/platform/HtmlView', () => ({ HtmlView: () => null }));
// Without fake timers the three-second wait would take real time.
jest.useFakeTimers();

/**
 * The inbox query goes through postQuery too, so the calls are narrowed down to the mark mutation.
 */
const marks = () =>
  jest.mocked(postQuery).mock.calls.filter(([call]) => call === SET_MESSAGE_READ_MUTATION);

async function openLink(id: string) {
  // The cache outlives a test, so messages read earlier would otherwise be shown again.
  queryClient.clear();
  // The reset drops earlier calls too, so marks() counts from this opening on.
  jest
    .mocked(postQuery)
    .mockReset()
    .mockResolvedValue({ messages: [{ id: 'news', attachment: [{ content: '<p>Hi</p>' }] }] });
  renderWithProviders(<QMA12MessageDetailScreen />, {
    route: { name: 'QMA12MessageDetailScreen', params: { link: { id, subscriber: '420601' } } },
  });
  // Lets the canned answer arrive and render before a test goes on.
  await passTime(10);
}

it('marks a message once, after three seconds', async () => {
  await openLink('news');
  await passTime(3000);
  // A further six seconds would reveal a timer that repeats.
  await passTime(6000);
  expect(marks().map(([, variables]) => variables)).toEqual([
    { subscriberId: '420601', messageId: 'news' },
  ]);
});

it('does not mark a message that was left earlier', async () => {
  await openLink('news');
  // 2000 ms is short of the 3000 needed, so unmounting has to cancel the waiting timer.
  await passTime(2000);
  screen.unmount();
  await passTime(6000);
  expect(marks()).toEqual([]);
});

it('says that an unknown message is not there, leads to the inbox and marks nothing', async () => {
  // The answer holds only "news", so "other" finds no message although the query succeeds.
  await openLink('other');
  await passTime(6000);
  const replace = jest.spyOn(navigationAdapter, 'replace').mockImplementation();
  expect(screen.getByText('messages_not_found_title')).toBeTruthy();
  fireEvent.press(screen.getByText('messages_not_found_button'));
  expect(replace).toHaveBeenCalledWith('QMA12MessagesScreen');
  expect(marks()).toEqual([]);
});
