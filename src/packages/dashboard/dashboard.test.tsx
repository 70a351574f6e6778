/*
 * Tests the dashboard from its public components down to two of its pure helpers, in three groups:
 * the status banner, the cards with the discover section, and the whole feature. Time is faked, so
 * the tests move the clock themselves through passTime and then look at the texts on screen or at
 * the calls the host received. Links and the look-up of other apps are mocked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import { BackHandler, StatusBar, Text } from 'react-native';

import { openLinkingURL } from '@/platform/openLinkingURL';
import { canOpenApp } from '@/platform/otherApps';
import { passTime } from '@/testing/passTime';
import { renderWithProviders } from '@/testing/render';
import { DashboardContainer, DashboardFeature, EIOHeaderContainer } from '.';
import { placeCards, type DashboardData } from './cards/dashboardData';
import type { DiscoverChildProps } from './discover/DiscoverCard';
import type { DiscoverItem } from './discover/discoverItem';
import { getStatus, type EIOItem } from './everythingIsOk/status';
import { runDuration } from './everythingIsOk/useExpansion';
import type { DashboardFeatureHandle } from './feature/DashboardFeature';

// Jest lifts these mocks above the imports, so the components get the mocked modules from the
// start.
jest.mock('@/platform/openLinkingURL');
jest.mock('@/platform/otherApps');

// The fake clock must be in place before a render starts a timer, and real time returns after each
// test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (text: string) => fireEvent.press(screen.getByText(text));

/**
 * Builds an area with one check for each further number: area(0, 1) has status 0 and a single
 * check of status 1.
 */
const area = (status: number | undefined, ...below: number[]): EIOItem => ({
  title: 'area',
  status,
  subItems: below.map((own) => ({
    title: 'check',
    status: own,
    actionTitle: 'fix',
    actionClass: 'card',
  })),
});

describe('status banner', () => {
  // The highest status wins, whether it sits on an area or on a check: areas of 1 and 0 with a
  // check of 2 give 2. An area without a status of its own gives 0 in spite of its check of 2, and
  // so does an empty list.
  it.each([
    [[], 0],
    [[area(0, 1)], 1],
    [[area(1), area(0, 2)], 2],
    [[area(undefined, 2)], 0],
  ])('reduces %j to %i', (items, status) => expect(getStatus(items)).toBe(status));

  // Without a release point the run takes 400 ms. The same point, 500, gives 205 ms or 250 ms
  // depending on isOpen.
  it.each([
    [false, undefined, 400],
    [false, 500, 205],
    [true, 500, 250],
  ])('open: %s, released at %s: runs %i ms', (isOpen, at, time) =>
    expect(runDuration(isOpen, 800, at)).toBe(time),
  );

  // The five seconds must be fine without a break. An issue after three of them has to cancel the
  // wait, and the count starts anew once the issue is gone.
  it('greets after five fine seconds, and not if an issue came between', async () => {
    const host = { onChange: jest.fn(), onChangeSpaceType: jest.fn() };
    // Rerenders the same tree, so the banner keeps its state and timers between the steps.
    const show = (...data: EIOItem[]) =>
      screen.rerender(<EIOHeaderContainer {...host} data={data} />);
    renderWithProviders(<EIOHeaderContainer {...host} />);
    expect(screen.getByText('everything_is_ok_in_progress_text')).toBeTruthy();

    show(area(0));
    await passTime(3000);
    show(area(1));
    // Nine seconds have now passed since the first fine status, so a timer left over from it would
    // have fired by now.
    await passTime(6000);
    expect(screen.getByText('everything_is_ok_error_text')).toBeTruthy();
    expect(host.onChangeSpaceType).not.toHaveBeenCalledWith(0);

    show(area(0));
    await passTime(5000);
    // New data with the same status must not take the greeting away.
    show(area(0));
    expect(screen.getByText('everything_is_ok_greeting_text')).toBeTruthy();
    expect(host.onChangeSpaceType).toHaveBeenLastCalledWith(0);
    // Flattening joins the arguments of all calls into one list, so a repeated report would show
    // up as well.
    expect(host.onChange.mock.calls.flat()).toEqual([
      'secondary',
      'primary',
      'secondary',
      'primary',
    ]);
  });

  it('opens at the issue, once for a double tap, and closes by its fix or the back button', async () => {
    // The spy lets the listener through and records it, so the test can call it later as the back
    // button.
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    // Closes at once through the function that the banner hands over as second argument.
    const onEIOActionPress = jest.fn((_: unknown, close: () => void) => close());
    const onExpantionChange = jest.fn();
    renderWithProviders(
      <EIOHeaderContainer
        expandable
        data={[area(0, 1)]}
        onEIOActionPress={onEIOActionPress}
        onExpantionChange={onExpantionChange}
      />,
    );
    // Both taps come before the clock moves, so the second one falls into the opening run.
    const open = async () => {
      fireEvent.press(screen.getByTestId('DBHeaderLayout'));
      fireEvent.press(screen.getByTestId('DBHeaderLayout'));
      await passTime(1000);
    };
    expect(screen.queryByText('fix')).toBeNull();

    await open();
    // Finding the text proves that the banner is open, since getByText throws when nothing
    // matches.
    press('fix');
    await passTime(1000);
    expect(onEIOActionPress).toHaveBeenCalledWith('card', expect.any(Function));
    // A second opening caused by the double tap would add entries to this list.
    expect(onExpantionChange.mock.calls.flat()).toEqual([false, false, false, true]);

    await open();
    // Takes the handler from the latest registration, which belongs to the second opening.
    act(() => void (listen.mock.lastCall?.[1] as () => boolean)());
    await passTime(1000);
    expect(screen.queryByText('fix')).toBeNull();
  });
});

/**
 * The empty first entry leaves the four card places without records.
 */
const discovering = (...discoveryItems: DiscoverItem[]): DashboardData => [
  {},
  { componentName: 'DashboardDiscovery', title: 'discover', discoveryItems },
];

describe('cards and discover section', () => {
  const [main, second] = ['MainCardComponent', 'SecondaryCardComponent'];

  // In the first case 'C' is dropped because only four places exist. In the last, the main card
  // does not come first, so its own place stays empty; the secondary card is taken, and the main
  // card lands in the third place.
  it.each([
    [
      [main, second, 'A', 'B', 'C'],
      [main, second, 'A', 'B'],
    ],
    [
      [second, 'A'],
      [undefined, second, 'A', undefined],
    ],
    [
      [second, main],
      [undefined, second, main, undefined],
    ],
  ])('places %j', (names, places) =>
    expect(placeCards(names.map((name) => ({ name }))).map((card) => card?.name)).toEqual(places),
  );

  // Three cards in different states stand side by side: the main one loads, the secondary one has
  // failed, and 'A' is ready. The failed one needs no component in the list, because its error
  // takes the place of the content.
  it('loads, fails and reports a press card by card', () => {
    const [onPressCard, errorHandler] = [jest.fn(), jest.fn()];
    const Name = ({ name }: { name: string }) => <Text>{name}</Text>;
    const dashboardItems = [
      { name: main },
      { name: second, error: { errorHandler } },
      { name: 'A', extraInfo: { id: 1 } },
    ];
    renderWithProviders(
      <DashboardContainer
        data={[{ dashboardItems }]}
        componentList={{ [main]: Name, A: Name }}
        isLoading={{ dashboard: { isLoadingMainCard: true } }}
        onPressCard={onPressCard}
      />,
    );
    expect(screen.queryByText(main)).toBeNull();
    press('dashboard_loading_error_try_again_button');
    press('A');
    expect(errorHandler).toHaveBeenCalled();
    // Comparing the whole list of calls also shows that the press on the retry button did not
    // count as a press on a card.
    expect(onPressCard.mock.calls).toEqual([
      ['A', expect.objectContaining({ extraInfo: { id: 1 } })],
    ]);
  });

  // Film records what is called on its ref handle, so the order of starts and stops can be
  // compared at the end.
  it('starts a card that is seen, and stops it under a modal or out of view', () => {
    const calls: string[] = [];
    function Film({ ref }: DiscoverChildProps) {
      useImperativeHandle(ref, () => ({
        init: () => calls.push('init'),
        dispose: () => calls.push('dispose'),
      }));
      return null;
    }
    const props = {
      data: discovering({ name: 'film', componentId: 'Film' }),
      componentList: { Film },
      isCurrentScreen: true,
    };
    // Reports visibility by hand, since the test renderer does no layout. The key joins the name
    // of the item and its index.
    const see = (isViewable: boolean) =>
      fireEvent(screen.getByTestId('dashboardContainerAnimatedFlatlist'), 'viewableItemsChanged', {
        changed: [{ key: 'film-0', index: 0, isViewable }],
      });
    renderWithProviders(<DashboardContainer {...props} />);
    // Coming into view gives the first init, the background the first dispose, the return another
    // init, and leaving the view the last dispose. The final rerender must add nothing.
    see(true);
    screen.rerender(<DashboardContainer {...props} isBackground />);
    screen.rerender(<DashboardContainer {...props} />);
    see(false);
    screen.rerender(<DashboardContainer {...props} />);
    expect(calls).toEqual(['init', 'dispose', 'init', 'dispose']);
  });

  it('leads to the store, and to the app once a refresh finds it installed', async () => {
    const extraInfo = { title: 'tv', icon: 'tv', appSchema: 'tv://', appId: '123' };
    // The app has no url of its own, so this answer alone decides between the store and the app.
    jest.mocked(canOpenApp).mockResolvedValue(false);
    renderWithProviders(
      <DashboardContainer
        data={discovering({ type: 'apps', name: 'apps', subItems: [{ extraInfo }] })}
        onRefresh={() => Promise.resolve(true)}
      />,
    );
    // Lets the promise of the check settle; until then the list of apps draws nothing.
    await passTime(0);
    press('dashboard_app_get_action_label');

    jest.mocked(canOpenApp).mockResolvedValue(true);
    // The label of the last update is what the user presses to refresh, which also starts a new
    // check of the apps.
    press('lastupdatedlabel_justupdated');
    await passTime(0);
    press('dashboard_app_open_action_label');
    expect(jest.mocked(openLinkingURL).mock.calls.flat()).toEqual([
      'itms-apps://apps.apple.com/cz/app/id123?mt=8',
      'tv://',
    ]);
  });
});

describe('the whole dashboard', () => {
  const configs = { dashboardConfig: {}, EIOConfig: {} };

  // The last update lies five minutes back, so the label can say "just updated" only after a
  // refresh has succeeded. The first interval ends in a rejection, the second in success, which
  // also proves that the timer survived the failure.
  it('counts only a refresh that succeeded, and goes on after one that failed', async () => {
    const onRefresh = jest.fn().mockRejectedValue(new Error('offline'));
    renderWithProviders(
      <DashboardFeature
        {...configs}
        EIOConfig={{ EIOView: <Text /> }}
        onRefresh={onRefresh}
        refreshInterval={1000}
        lastUpdateTime={Date.now() - 300_000}
      />,
    );
    await passTime(1000);
    expect(screen.queryByText('lastupdatedlabel_justupdated')).toBeNull();
    onRefresh.mockResolvedValue(true);
    await passTime(1000);
    expect(screen.getByText('lastupdatedlabel_justupdated')).toBeTruthy();
  });

  it('fills the status bar and locks the banner when scrolled, and clears the bar under a modal', async () => {
    const ref = createRef<DashboardFeatureHandle>();
    // Reads the props of the StatusBar element, because it draws nothing that could be queried.
    const bar = () => screen.UNSAFE_getByType(StatusBar).props as object;
    renderWithProviders(<DashboardFeature {...configs} ref={ref} />);
    const size = { width: 390, height: 800 };
    fireEvent.scroll(screen.getByTestId('DashboardMainScroll'), {
      nativeEvent: { contentOffset: { x: 0, y: 40 }, contentSize: size, layoutMeasurement: size },
    });
    // The page is scrolled by 40, so this press must not open the banner, and no close button may
    // appear.
    fireEvent.press(screen.getByTestId('DBHeaderLayout'));
    await passTime(1000);
    expect(screen.queryByTestId('EIOCloseButton')).toBeNull();

    act(() => ref.current?.toggleModal());
    // Under the modal the bar is transparent; closing the modal brings back the filled bar, as the
    // page is still scrolled.
    expect(bar()).toMatchObject({ barStyle: 'light-content', backgroundColor: 'rgba(0,0,0,0)' });
    act(() => ref.current?.toggleModal());
    expect(bar()).toMatchObject({ barStyle: 'dark-content', backgroundColor: '#f4f4f4' });
  });
});
