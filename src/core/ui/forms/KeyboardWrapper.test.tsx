/*
 * Replays the keyboard events of Android and iOS and checks how screens and sheets make room. Each
 * platform brings its event names and the height it reports; open and close emit them, and layOut
 * stands in for the native layout that a test renderer lacks. revealFocusedField is mocked, so its
 * calls can be examined. The keyboard is closed after each test, so none starts with the one
 * before still open.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, Dimensions, Platform, TextInput, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Modal } from '@/core/modals/Modal';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { testIds } from '@/packages/foundation/testIds';
import { revealFocusedField } from '@/platform/focusedField';
import { KeyboardWrapper } from './KeyboardWrapper';

jest.mock('@/platform/focusedField');

const { height } = Dimensions.get('screen');
/**
 * The keyboard covers 300 from the bottom of the screen, the bar's 48 included. Android's events
 * therefore report a height of 252 and those of iOS 300, while screenY is the same for both.
 */
const BAR = 48;
const COVERED = 300;

const show = (children: ReactNode) =>
  render(
    <SafeAreaInsetsContext value={{ top: 32, bottom: BAR, left: 0, right: 0 }}>
      {children}
    </SafeAreaInsetsContext>,
  );

const send = (names: string[], endCoordinates: object) =>
  act(async () => names.forEach((name) => DeviceEventEmitter.emit(name, { endCoordinates })));

/**
 * KeyboardAvoidingView calls persist on the event, then measures the keyboard's overlap from this
 * frame.
 */
const layOut = (view: Parameters<typeof fireEvent>[0]) =>
  act(async () => view.props.onLayout({ persist() {}, nativeEvent: { layout: { y: 0, height } } }));

/**
 * Climbs to the nearest host element, whose type is a string; components in between are passed
 * over.
 */
function around(view: Parameters<typeof fireEvent>[0]): typeof view {
  const parent = view.parent!;
  return typeof parent.type === 'string' ? parent : around(parent);
}

describe.each([
  ['android', ['keyboardDidShow'], ['keyboardDidHide'], COVERED - BAR],
  [
    'ios',
    ['keyboardWillChangeFrame', 'keyboardWillShow'],
    ['keyboardWillChangeFrame', 'keyboardWillHide'],
    COVERED,
  ],
] as const)('on %s', (os, coming, going, reported) => {
  const open = () => send([...coming], { screenY: height - COVERED, height: reported });
  const close = () => send([...going], { screenY: height, height: reported });

  beforeEach(() => {
    jest.clearAllMocks();
    jest.replaceProperty(Platform, 'OS', os);
  });
  afterEach(close);

  it("screens end above the keyboard as they do above the system's bar", async () => {
    show(
      <KeyboardWrapper>
        <TextInput testID="field" />
      </KeyboardWrapper>,
    );
    const room = around(screen.getByTestId('keyboardWrapperHidden'));
    await layOut(room);
    fireEvent(screen.getByTestId('field'), 'focus');
    expect(revealFocusedField).not.toHaveBeenCalled();

    await open();
    // The wrapper's offset of -48 lowers the keyboard's edge in the calculation, so 300 becomes
    // 252 on both platforms.
    expect(room).toHaveStyle({ paddingBottom: COVERED - BAR });
    await layOut(screen.getByTestId('keyboardWrapperShown'));
    fireEvent(screen.getByTestId('field'), 'focus');
    // One call comes from the layout and one from the focus, both with the keyboard's upper edge.
    expect(jest.mocked(revealFocusedField).mock.calls).toEqual([
      [height - COVERED],
      [height - COVERED],
    ]);

    await close();
    expect(room).toHaveStyle({ paddingBottom: 0 });
  });

  it('a sheet stands on the keyboard, and a page in it gives way', async () => {
    // Asking for the full screen height makes the room that is left decide the result, not the
    // wish.
    const Page = () => <View testID="page" style={{ height: useSheetBodyHeight(height) }} />;
    show(
      <Modal isVisible>
        <Page />
      </Modal>,
    );
    const sheet = screen.getByTestId(testIds.QAMModal);
    const whole: number = screen.getByTestId('page').props.style.height;

    await open();
    // A sheet gets no deduction for the bar: its padding is the full 300.
    expect(around(sheet)).toHaveStyle({ paddingBottom: COVERED });
    expect(screen.getByTestId('page')).toHaveStyle({ height: whole - COVERED });
    await layOut(sheet);
    expect(revealFocusedField).toHaveBeenCalled();

    await close();
    expect(around(sheet)).toHaveStyle({ paddingBottom: 0 });
  });
});
