/*
 * Renders the screen with chosen insets and checks its header buttons, the room left above the
 * body, the bottom padding and the collapse of the sub-header. `show` puts a known text into the
 * body, and `around` climbs from an element to the nearest ancestor that sets a style, so the
 * tests need not know which view carries it.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet, Text, type ViewStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { renderWithProviders } from '@/testing/render';
import type { HeaderHandle } from '../ScreenHeader/ScreenHeader';
import { KRScreen, type KRScreenProps } from './KRScreen';

const tabs = { tabs: [{ index: 0, tab_key: 'Plans' }], activeTab: 0, setActiveTab: jest.fn() };

/** The nearest value of that style around an element. */
function around(element: ReactTestInstance | null, key: 'marginTop' | 'height'): unknown {
  // Only undefined sends the search on to the parent, so a value of 0 counts as found, as the
  // collapsed height needs. Past the root the answer is undefined.
  const value = StyleSheet.flatten<ViewStyle>(element?.props.style)?.[key];
  return value === undefined && element ? around(element.parent, key) : value;
}

const show = (props: KRScreenProps, top = 0) =>
  renderWithProviders(
    <KRScreen title="Bills" {...props}>
      <Text>body</Text>
    </KRScreen>,
    { insets: { top } },
  );

it('shows title and buttons and calls back', async () => {
  const [onBack, onClose, onShare] = [jest.fn(), jest.fn(), jest.fn()];
  show({ showBack: true, onBack, onClose, onShare });
  expect(screen.getByRole('header')).toHaveTextContent('Bills');
  for (const name of ['spoken_back', 'spoken_share', 'spoken_close']) {
    await userEvent.press(screen.getByRole('button', { name }));
  }
  [onBack, onClose, onShare].forEach((call) => expect(call).toHaveBeenCalledTimes(1));
});

// The numbers follow the iOS branch: 150 + 110 = 260 by default, and 150 + 72 = 222 with a given
// sub-header. The inset of 59 adds 26 to the usual 260. The last row also asks for the measured
// height, but the fixed 170 goes first.
it.each<[string, KRScreenProps, number, number]>([
  ['its usual height', {}, 0, 260],
  ['the given height of the sub-header', { subHeaderMaxHeight: 72 }, 0, 222],
  ['a status bar higher than usual', {}, 59, 286],
  ['a header without its main row', { hideMainHeader: true, withHeaderSpace: true }, 0, 170],
])('places the body of a screen with tabs below %s', (_, props, top, expected) => {
  show({ configureHeaderTabs: tabs, ...props }, top);
  expect(around(screen.getByText('body'), 'marginTop')).toBeCloseTo(expected);
});

it("keeps clear of the system's bottom bar", () => {
  renderWithProviders(<KRScreen testID="screen" />, { insets: { bottom: 48 } });
  expect(screen.getByTestId('screen')).toHaveStyle({ paddingBottom: 48 });
});

// Tabs are given here too, to show that they bring no list without a header.
it('draws the body alone without a header', () => {
  show({ withHeader: false, configureHeaderTabs: tabs });
  expect(screen.queryByText('Bills')).toBeNull();
  expect(screen.queryByTestId('screen-scroll')).toBeNull();
});

// The height is 72 less the offset, held between 0 and 72: 36 leaves 36, 100 leaves 0, and a pull
// to -50 gives 72 again. The ref has to be an object, since the screen hands scroll events on
// through `ref.current`.
it('collapses the sub-header while the body scrolls, if the screen asks for it', () => {
  const handleOnScroll = jest.fn();
  const subHeader = { withSubHeader: true, subHeaderTitle: 'Overview', subHeaderMaxHeight: 72 };
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('screen-scroll'), {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 2000, width: 400 },
        layoutMeasurement: { height: 800, width: 400 },
      },
    });
  const height = () => around(screen.getByTestId('sub-header'), 'height');

  show({ ...subHeader, configureHeaderTabs: tabs, handleOnScroll, ref: createRef<HeaderHandle>() });
  scrollTo(36);
  expect(handleOnScroll).toHaveBeenCalledWith(36);
  expect(height()).toBe(36);
  scrollTo(100);
  expect(height()).toBe(0);
  scrollTo(-50);
  expect(height()).toBe(72);
});
