/*
 * Checks which part is drawn when two props compete for one place, and how the first button's
 * margin depends on the second.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { StatusView } from './StatusView';

it('prefers the animation to the picture and drawn texts to the description', () => {
  render(
    <StatusView
      image={{ uri: 'https://example.com/a.png' }}
      lottieProps={{ type: 'custom' }}
      description="Plain"
      renderDescription={() => <Text>Drawn</Text>}
    />,
  );
  expect(screen.getByTestId(testIds.statusViewContainerLottie)).toBeTruthy();
  expect(screen.queryByTestId(testIds.statusViewContainerIcon)).toBeNull();
  expect(screen.getByText('Drawn')).toBeTruthy();
  expect(screen.queryByText('Plain')).toBeNull();
  // No title was passed, so not even an empty text may be there.
  expect(screen.queryByTestId(testIds.statusViewContainerTitle)).toBeNull();
});

it('leaves room between two buttons', () => {
  const primary = { title: 'Go on' };
  render(<StatusView primaryButtonProps={primary} />);
  expect(screen.getByTestId(testIds.primaryButton)).toHaveStyle({ marginBottom: 0 });
  // The first button keeps the same props, so only the arrival of the second can move its margin
  // from 0 to 16.
  screen.rerender(
    <StatusView primaryButtonProps={primary} secondaryButtonProps={{ title: 'Stop' }} />,
  );
  expect(screen.getByTestId(testIds.primaryButton)).toHaveStyle({ marginBottom: 16 });
  expect(screen.getByText('Stop')).toBeTruthy();
});
