/*
 * Checks that KRButton passes on presses, shows when it is disabled, and follows the theme while
 * letting the caller's style win.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { DarkThemeColors, LightThemeColors, ThemeProvider } from '@/packages/foundation/themes';
import { KRButton, type ButtonType, type KRButtonProps } from './KRButton';

/**
 * Merges the style list into one object, later entries winning, as the screen would show it.
 */
const boxStyle = () => StyleSheet.flatten(screen.getByTestId('button').props.style);
const button = (props: Partial<KRButtonProps>) => (
  <KRButton title="Install profile" testKey="button" {...props} />
);

it('calls back when pressed, unless it is disabled', async () => {
  const onPress = jest.fn();
  render(button({ onPress }));
  await userEvent.press(screen.getByRole('button', { name: 'Install profile' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  // The count stays at 1, so the second press has not come through.
  screen.rerender(button({ onPress, disabled: true }));
  await userEvent.press(screen.getByText('Install profile'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// Without a type the button is primary. Quaternary has no dimmed look of its own, so there the
// caller's `disabledStyle` is the sign to look for.
it.each<[ButtonType | undefined, KRButtonProps, object]>([
  [
    undefined,
    {},
    { opacity: 0.38, backgroundColor: LightThemeColors.colors.buttons.primary.default },
  ],
  ['secondary', {}, { opacity: 0.38 }],
  ['quaternary', { disabledStyle: { width: 3 } }, { width: 3 }],
])('shows that a %s button is disabled', async (type, props, expected) => {
  render(button({ type, ...props, disabled: true }));
  expect(boxStyle()).toMatchObject(expected);
  screen.rerender(button({ type, ...props }));
  expect(boxStyle()).toMatchObject({ minHeight: 44 });
  // Enabled again, the button must lose that sign, or the first check would prove nothing about
  // being disabled.
  expect(boxStyle()).not.toMatchObject(expected);
});

// The same button is drawn again under another theme, so colours kept from the first one would
// show up here.
it("takes the colours of a new theme, and the caller's over them", async () => {
  const inTheme = (theme: typeof LightThemeColors) => (
    <ThemeProvider theme={theme}>
      {button({ type: 'secondary', style: { height: 30 } })}
    </ThemeProvider>
  );
  render(inTheme(LightThemeColors));
  screen.rerender(inTheme(DarkThemeColors));
  // A height of 30 would be stretched to 44 by the usual least height, so that has to drop to 0.
  expect(boxStyle()).toMatchObject({
    height: 30,
    minHeight: 0,
    borderColor: DarkThemeColors.colors.buttons.secondary.borderColor,
  });
});
