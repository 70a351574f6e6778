/*
 * Renders a part whose first load is rejected and whose later loads succeed, inside a boundary
 * that shows a text to press in place of the failed tree.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Component, Suspense, type ReactNode } from 'react';
import { Text } from 'react-native';

import { loadLater } from './loadLater';

class Boundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };
  /**
   * React calls this for an error thrown while rendering, which includes the rejected load of a
   * lazy part.
   */
  static getDerivedStateFromError = () => ({ failed: true });
  override render() {
    if (!this.state.failed) return this.props.children;
    // Clearing the flag makes the boundary render its children again.
    return <Text onPress={() => this.setState({ failed: false })}>again</Text>;
  }
}

it('asks again for a part that could not be loaded', async () => {
  // React logs errors that a boundary catches; the spy keeps them out of the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <Text>loaded</Text> });
  const Part = loadLater(load);
  render(
    <Boundary>
      <Suspense>
        <Part />
      </Suspense>
    </Boundary>,
  );
  const again = await screen.findByText('again');
  await new Promise((resolve) => setTimeout(resolve, 400));
  fireEvent.press(again);
  expect(await screen.findByText('loaded')).toBeTruthy();
});
