/*
 * Drives the whole tray through its test ids and texts, first as `SampleTray` and then through the
 * `withTray` wrapper. Time is faked: `press` lets a second pass after each press, whereas a bare
 * `fireEvent.press` stops in the middle of an animation, and some tests depend on that difference.
 * Expected texts are catalogue keys such as `sub_tray_my_orders_title`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle, useState } from 'react';
import { Text } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import type { AssistantWindowProps } from './host/useAssistantWindow';
import { withTray, type TrayConfiguration, type TrayControls } from './host/withTray';
import { button, sampleTray } from './sampleData';
import { SampleTray } from './SampleTray';
import type { TrayCard } from './types';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const PRODUCTS = 'tray_my_products_section_title';
const ACCOUNT = 'tray_accounts_section_title';

/**
 * Runs inside `act`, so that state set by timers and animations is rendered before the next
 * assertion. The `void` keeps the callback from returning a value to `act`.
 */
const wait = (time = 1000) => act(() => void jest.advanceTimersByTime(time));
function press(element: Parameters<typeof fireEvent.press>[0] | string) {
  fireEvent.press(typeof element === 'string' ? screen.getByTestId(element) : element);
  wait();
}
/**
 * The merge is shallow: a test that passes `data` replaces all the sample buttons, not just the
 * one it names.
 */
const show = (config?: TrayConfiguration) =>
  renderWithProviders(<SampleTray config={{ ...sampleTray, ...config }} />);
/**
 * A query, not a get, so that a closed sheet gives null and can be asserted.
 */
const sheet = (id: string) => screen.queryByTestId(`${id}Sheet`);

describe('sub-trays', () => {
  it('open, give way to one another, and leave with their cards', () => {
    show();
    press(PRODUCTS);
    expect(sheet(PRODUCTS)).toBeTruthy();
    press(ACCOUNT);
    expect([!!sheet(PRODUCTS), !!sheet(ACCOUNT)]).toEqual([false, true]);

    // Pressed without waiting, to catch the sheet on its way out: its cards must still be there
    // now and be gone after `wait`.
    fireEvent.press(screen.getByTestId(ACCOUNT));
    expect(screen.getByText('sub_tray_my_orders_title')).toBeTruthy();
    wait();
    expect(sheet(ACCOUNT)).toBeNull();
  });

  it('stay closed when closed in the middle of a switch', () => {
    show();
    press(PRODUCTS);
    // No wait here either, so `trayClose` is pressed while the switch is still under way.
    fireEvent.press(screen.getByTestId(ACCOUNT));
    press('trayClose');
    expect(screen.queryByRole('button', { expanded: true })).toBeNull();
  });

  // Leaving `isToggled` out closes the sheet after a card is pressed; only an explicit false keeps
  // it open.
  it.each([
    [undefined, false],
    [false, true],
  ])('with isToggled %s: open after a press on a locked card is %s', (isToggled, isOpen) => {
    const onPressSubTrayItems = jest.fn();
    const data = { account: button(ACCOUNT, { isToggled }) };
    show({ data, onPressSubTrayItems, isSubTrayItemsLocked: true });
    press(ACCOUNT);
    press(screen.getByText('sub_tray_access_secure_content_subtitle'));
    // The second argument tells the host that the card was locked. In the test of a host-drawn
    // card, which has no lock, it is false.
    expect(onPressSubTrayItems).toHaveBeenCalledWith(data.account.subTray.subTrayItems[1], true);
    expect(!!sheet(ACCOUNT)).toBe(isOpen);
  });

  it('show a failure even while loading, and retry for their button', () => {
    // The button is loading and the tray has failed at once, so finding the retry text proves that
    // the error wins over the placeholders.
    const account = button(ACCOUNT, { isLoading: true });
    const errorConfig = { data: { tryAgainMessage: 'again' }, onTryAgainPress: jest.fn() };
    show({ data: { account }, isLoadingError: true, errorConfig });
    press(ACCOUNT);
    press(screen.getByText('again'));
    expect(errorConfig.onTryAgainPress).toHaveBeenCalledWith(account);
  });

  it('let the host draw a card, which is pressed like any other', () => {
    const onPressSubTrayItems = jest.fn();
    // `componentId` picks `Own` from `componentList`. Its count is looked up by the button's title
    // and then by the card's `itemTitle`, so `own: 2` is drawn as "2 new".
    const card = { itemTitle: 'own', itemSubTitle: '', componentId: 'Own' };
    show({
      data: { account: button(ACCOUNT, { subTrayItems: [card] }) },
      componentList: { Own: ({ notification }) => <Text>{`${notification} new`}</Text> },
      notificationsCount: { [ACCOUNT]: { own: 2 } },
      onPressSubTrayItems,
    });
    press(ACCOUNT);
    press(screen.getByText('2 new'));
    expect(onPressSubTrayItems).toHaveBeenCalledWith(card, false);
  });

  // Two categories with 4 + 3 = 7 products make a grid. The same 7 in a single category do not,
  // nor do 3 + 2 = 5 in two, so both the number of categories and the number of products matter.
  it.each([
    [[4, 3], true],
    [[7], false],
    [[3, 2], false],
  ])('with categories of %j products: a grid is %s', (sizes, isGrid) => {
    const expandedTrayItems = sizes.map((length, id) => ({
      id,
      name: `group${id}`,
      headerButtonText: 'add',
      onHeaderButtonPress: jest.fn(),
      products: Array<TrayCard>(length).fill({ itemTitle: 'product', itemSubTitle: '' }),
    }));
    const subTrayTitle = 'sub_tray_my_products_title';
    const subTray = { subTrayTitle, isExpandedTrayEnabled: true, expandedTrayItems };
    show({ data: { products: button(PRODUCTS, subTray) } });
    press(PRODUCTS);
    expect(!!screen.queryByTestId('subTrayGrid')).toBe(isGrid);
    // The steps below need tabs, which the row does not have.
    if (!isGrid) return;

    press(screen.getByText('group1'));
    // `group1` is the second category, with 3 products; the tab of all brings back 4 + 3 = 7.
    expect(screen.getAllByText('product')).toHaveLength(3);
    press(screen.getByText('add'));
    expect(expandedTrayItems[1]?.onHeaderButtonPress).toHaveBeenCalledTimes(1);
    press(screen.getByText('sub_tray_all_category'));
    expect(screen.getAllByText('product')).toHaveLength(7);
  });
});

// A single optional button is not shown at all, and of three the last is left out.
it.each([
  [1, []],
  [3, ['extra0', 'extra1']],
])('of %i optional buttons shows %j', (length, shown) => {
  const optionalItems = Array.from({ length }, (_, index) => button(`extra${index}`));
  show({ data: { ...sampleTray.data, optionalItems } });
  expect(screen.queryAllByTestId(/^extra/).map(({ props }) => props.testID)).toEqual(shown);
});

describe('the wrapper', () => {
  // A minimal assistant window: it offers `showModal` and `hideModal` through its ref and mounts
  // its children only while open.
  function Window({ ref, children }: AssistantWindowProps) {
    const [isOpen, setIsOpen] = useState(false);
    useImperativeHandle(ref, () => ({
      showModal: () => setIsOpen(true),
      hideModal: () => setIsOpen(false),
    }));
    return isOpen && children;
  }

  // Mounts a wrapped screen and returns the controls from its first render. The effect has no
  // dependency list, so `drawn` is called once for each render of the screen and its call count
  // shows whether the screen was drawn again.
  function wrap() {
    const drawn = jest.fn<void, [TrayControls]>();
    function Screen(controls: TrayControls) {
      useEffect(() => drawn(controls));
      return null;
    }
    const Wrapped = withTray(Screen, { assistantWindow: Window });
    renderWithProviders(<Wrapped />);
    return { drawn, ...drawn.mock.calls[0]![0] };
  }

  it('merges configurations without drawing the screen again, and closes the sheet as it hides', () => {
    const { drawn, setTrayConfig, setTrayVisable } = wrap();
    const toggleModal = jest.fn();
    expect(screen.queryByTestId('tray')).toBeNull();
    act(() => setTrayConfig('main', sampleTray));
    // Adds one field to the configuration set just before. The account button can still be pressed
    // afterwards, so the earlier fields were kept.
    act(() => setTrayConfig('main', { toggleModal }));
    press(ACCOUNT);
    expect(drawn).toHaveBeenCalledTimes(1);

    act(() => setTrayVisable(false));
    expect(screen.queryByTestId('tray')).toBeNull();
    // True comes from opening the sheet, false from hiding the tray, although nobody pressed
    // close.
    expect(toggleModal.mock.calls).toEqual([[true], [false]]);
  });

  it('opens the chat again after a link in it has closed it', () => {
    const { setTrayConfig } = wrap();
    act(() =>
      setTrayConfig('main', {
        // The link closes the window from inside through the `hidePimoModal` it is given. The
        // second press on the bubble shows that the tray has noticed and can open the window
        // again.
        renderPimoModal: ({ hidePimoModal }) => <Text onPress={hidePimoModal}>link</Text>,
      }),
    );
    press('PimoInteractiveTO');
    // A screen reader stays in the chat.
    expect(screen.queryByTestId('tray', { includeHiddenElements: false })).toBeNull();
    press(screen.getByText('link'));
    expect(screen.queryByText('link')).toBeNull();
    press('PimoInteractiveTO');
    expect(screen.getByText('link')).toBeTruthy();
  });

  it('says a notification on the second level once, and then the welcome', () => {
    const { setTrayConfig, setTrayType } = wrap();
    const messages = { welcomeMessage: 'welcome', notifications: [{ message: 'news' }] };
    // Configured while the main type is still showing, so neither the message nor its "!" mark may
    // appear yet.
    act(() => setTrayConfig('secondLevel', messages));
    expect(screen.queryByText('!')).toBeNull();
    act(() => setTrayType('secondLevel'));
    expect(screen.getByTestId('PimoMessage')).toHaveTextContent('news');
    expect(screen.getByText('!')).toBeTruthy();

    // Leaving the second level and coming back is what shows that the notification was used up:
    // the bubble now falls back to the welcome message.
    act(() => setTrayType('main'));
    act(() => setTrayType('secondLevel'));
    expect(screen.getByTestId('PimoMessage')).toHaveTextContent('welcome');
  });
});
