/*
 * Runs the settings section inside the real withDisplayOptions wrapper, to check that a choice
 * shows at once and survives a new start.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { DisplayOptionsSection } from './DisplayOptionsSection';
import { withDisplayOptions } from './withDisplayOptions';

/**
 * Prints the option that the wrapper passes down, so the tests can tell it from the selection that
 * the section keeps itself.
 */
const App = withDisplayOptions(({ displayOption }) => (
  <>
    <Text testID="option">{displayOption}</Text>
    <DisplayOptionsSection />
  </>
));

const chosen = () =>
  screen
    .getAllByRole('radio')
    .filter(({ props }) => props.accessibilityState.checked)
    .map(({ props }) => props.testID);

it('changes the look of the app at once, and keeps it for the next start', async () => {
  const { unmount } = render(<App />);
  expect(chosen()).toEqual(['display_options_mode_auto']);
  expect(screen.getByText('display_options_display_mode_section_description')).toBeTruthy();

  fireEvent.press(screen.getByTestId('display_options_mode_dark'));
  expect(screen.getByTestId('option')).toHaveTextContent('dark');
  expect(chosen()).toEqual(['display_options_mode_dark']);
  expect(screen.queryByText('display_options_display_mode_section_description')).toBeNull();

  // Unmounting drops the component state, so the second render can know 'dark' only from what was
  // kept outside it; waitFor allows for its arriving after the first render.
  unmount();
  render(<App />);
  await waitFor(() => expect(screen.getByTestId('option')).toHaveTextContent('dark'));
});
