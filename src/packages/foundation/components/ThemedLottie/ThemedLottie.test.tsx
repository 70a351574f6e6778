/*
 * Checks the table of animations first, then the component that draws from it. The `nm` of a
 * document tells which one was loaded, both in the table's answers and in the JSON text handed to
 * the player. The last test changes the shared table for good, so a test placed after it would
 * meet `own` as the `smallSpinner` of either theme.
 */
import { render, screen, waitFor } from '@testing-library/react-native';

import { DarkThemeColors, LightThemeColors, ThemeProvider } from '@/packages/foundation/themes';
import type { AnimationDocument } from '../LottieView/LottieView';
import { getLottieSource, setLottieDefaultSource, type LottieType } from './lottieTypes';
import { ThemedLottie } from './ThemedLottie';

const own = { nm: 'own', layers: [] } as unknown as AnimationDocument;

// `whiteSpinner` gets the dark drawing even in the light theme, and `custom` hands back the
// caller's document.
it.each<[LottieType, string, string | undefined]>([
  ['spinner', 'light', 'spinner-light'],
  ['spinner', 'dark', 'spinner-dark'],
  ['whiteSpinner', 'light', 'spinner-dark'],
  ['smallSpinner', 'dark', 'small-spinner-dark'],
  ['tick', 'light', 'tick-light'],
  ['reward', 'dark', 'reward'],
  ['custom', 'dark', 'own'],
])('shows for %s in the %s theme the animation %s', async (type, theme, name) => {
  expect((await getLottieSource(type, theme, own))?.nm).toBe(name);
});

it('changes the animation with the theme', async () => {
  const inTheme = (theme: typeof LightThemeColors) => (
    <ThemeProvider theme={theme}>
      <ThemedLottie type="tick" autoPlay lottieViewTestID="player" />
    </ThemeProvider>
  );
  // Documents load asynchronously, so the player has the new one only some time after a render.
  const shows = (name: string) =>
    waitFor(() => expect(screen.getByTestId('player').props.sourceJson).toContain(`"${name}"`));
  render(inTheme(LightThemeColors));
  await shows('tick-light');
  screen.rerender(inTheme(DarkThemeColors));
  await shows('tick-dark');
});

it('lets only spinners be exchanged', async () => {
  const row = { light: async () => own, dark: async () => own };
  setLottieDefaultSource('smallSpinner', row);
  setLottieDefaultSource('tick', row);
  expect((await getLottieSource('smallSpinner', 'light'))?.nm).toBe('own');
  expect((await getLottieSource('tick', 'light'))?.nm).toBe('tick-light');
});
