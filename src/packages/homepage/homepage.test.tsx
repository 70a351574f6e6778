/*
 * Tests the homepage's quick links, offers, assistant badge and progress bar through the package's
 * public index. No language is asked for here, so the texts to find and press are catalogue keys.
 * Most checks render once, press by visible text and then look at what is left on screen or at
 * what a mock was called with.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import {
  navigationHolder,
  type NavigationAdapter,
} from '@/packages/foundation/navigation/navigationHolder';
import { renderWithProviders } from '@/testing/render';
import { PercentageIndicator, Pimo, QuickLinks, WhatsNew } from '.';

/**
 * Throws when the text is missing or occurs twice, so every press also checks that exactly one
 * such text is shown.
 */
const press = (text: string) => fireEvent.press(screen.getByText(text));

describe('quick links', () => {
  const links = ['a', 'b', 'c', 'd'].map((title) => ({ title, onPress: jest.fn() }));

  it('keeps a fourth link behind a toggle', () => {
    renderWithProviders(<QuickLinks title="title" links={links} error={{}} />);
    expect(screen.queryByText('d')).toBeNull();
    press('quick_links_show_more');
    press('d');
    // Called with no arguments at all: the press event must not leak through to the link's
    // handler.
    expect(links[3]?.onPress).toHaveBeenCalledWith();
    press('quick_links_show_less');
    expect(screen.queryByText('d')).toBeNull();

    // Three links are left, which fit without a toggle.
    screen.rerender(<QuickLinks title="title" links={links.slice(1)} />);
    expect(screen.queryByText('quick_links_show_more')).toBeNull();
  });

  it('lets only the button of a link with a button be pressed', () => {
    const onPress = jest.fn();
    const link = { title: 'TV', onPress, buttonProps: { text: 'Get' } };
    renderWithProviders(<QuickLinks title="title" links={[link]} />);
    // The title of such a link is still drawn, but a press on it must not reach the handler that
    // the button shares with it.
    press('TV');
    expect(onPress).not.toHaveBeenCalled();
    press('Get');
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('shows an error with its retry, but not while loading', () => {
    const error = { message: 'failed', onPress: jest.fn() };
    // The error is given in both renders, so only the loading flag can be what hides it.
    renderWithProviders(<QuickLinks title="title" error={error} isLoading />);
    expect(screen.queryByText('failed')).toBeNull();
    screen.rerender(<QuickLinks title="title" error={error} />);
    press('error_card_try_again_button_text');
    expect(error.onPress).toHaveBeenCalled();
  });
});

describe("what's new", () => {
  const jana = { id: 1, name: 'Jana' };
  const petr = { id: 2, name: 'Petr' };

  // Three and four cards stand on either side of the limit; the other two rows show that loading
  // or an error withdraws the link even with four.
  it.each([
    [3, {}, false],
    [4, {}, true],
    [4, { isLoading: true }, false],
    [4, { hasError: true }, false],
  ])('with %i cards and %j offers to see all: %s', (count, state, isOffered) => {
    renderWithProviders(<WhatsNew cards={Array(count).fill({})} {...state} />);
    expect(!!screen.queryByText('whats_new_cta_title')).toBe(isOffered);
  });

  it("leads to all offers, and marks those of the user's own account", () => {
    const navigate = jest.fn();
    // The link looks up the adapter at the moment of the press, so a stub with the one method it
    // calls is enough.
    navigationHolder.instance = { navigate } as unknown as NavigationAdapter;
    const cards = [{ account: jana }, { account: petr }, {}, {}];
    renderWithProviders(<WhatsNew cards={cards} primaryAccountId={1} />);
    // The end anchors matter: Jana's account has id 1, the primary one, and gets the suffix, while
    // Petr's label has to end right after the name.
    expect(screen.getByText(/Jana whats_new_card_account_sufix$/)).toBeTruthy();
    expect(screen.getByText(/Petr$/)).toBeTruthy();
    press('whats_new_cta_title');
    expect(navigate).toHaveBeenCalledWith('WhatsNew');
  });

  it('narrows all offers to the chosen accounts', () => {
    const cardsData = [
      { category: 'Phones', data: [{ id: 1, account: jana, header: 'Phone' }] },
      { category: 'Films', data: [{ id: 2, account: petr, header: 'Film' }] },
    ];
    renderWithProviders(<WhatsNew.SeeAllCards cardsData={cardsData} />);
    // Counts category titles only, since the anchored pattern matches neither the offers' headers
    // nor the account names.
    const categories = () => screen.queryAllByText(/^(Phones|Films)$/).length;
    press('Petr');
    expect(screen.queryByText('Phones')).toBeNull();
    expect(categories()).toBe(1);
    press('whats_new_filter_bar_see_all_text');
    expect(categories()).toBe(2);
    // A second press while everything is already shown must not turn the filter into an empty
    // list.
    press('whats_new_filter_bar_see_all_text');
    expect(categories()).toBe(2);
  });
});

// 99 is the last count written out; from 100 on the badge stays at one text.
it.each([
  [0, '0'],
  [99, '99'],
  [100, '99+'],
])("shows %i on the assistant's badge as %s", (count, text) => {
  renderWithProviders(<Pimo maxHeight={100} minHeight={100} notificationCount={count} />);
  expect(screen.getByTestId('notificationBadge')).toHaveTextContent(text);
});

it('resumes a paused progress bar for the time that was left', () => {
  jest.useFakeTimers();
  // Timers that fire here may set state, so the clock moves inside act and React has applied the
  // updates before the next check.
  const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));
  const onFinish = jest.fn();
  const bar = (pause: boolean) => (
    <PercentageIndicator value={0} pause={pause} onFinish={onFinish} />
  );

  renderWithProviders(bar(false));
  wait(300);
  screen.rerender(bar(true));
  // The pause lasts longer than the whole run, so a bar that kept counting would have finished
  // here.
  wait(1000);
  screen.rerender(bar(false));
  // 300 before the pause and 150 after make 450, still too short; the next 100 make 550 and finish
  // it. A bar that started anew would have run for only 250 by then.
  wait(150);
  expect(onFinish).not.toHaveBeenCalled();
  wait(100);
  expect(onFinish).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
