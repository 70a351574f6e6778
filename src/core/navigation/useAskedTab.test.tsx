/*
 * Checks `useAskedTab` under a hand-made route context, where a press on the text selects tab 0
 * and a new render stands for a new request.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useAskedTab } from './useAskedTab';

function Tabs({ asked }: { asked: number }) {
  const [activeTab, setActiveTab] = useAskedTab(asked);
  return <Text onPress={() => setActiveTab(0)}>{activeTab}</Text>;
}

it('opens the tab each time the route asks for it, also after another was pressed', () => {
  const ask = (asked: number) => (
    <NavigationRouteContext.Provider value={{ key: 'open', name: 'Tabs', params: { asked } }}>
      <Tabs asked={asked} />
    </NavigationRouteContext.Provider>
  );
  render(ask(1));
  fireEvent.press(screen.getByText('1'));
  expect(screen.getByText('0')).toBeTruthy();
  // The number is 1 as before, but `ask` builds a new `params` object. The hook compares by
  // identity, so it takes this as a new request and goes from 0 back to 1.
  screen.rerender(ask(1));
  expect(screen.getByText('1')).toBeTruthy();
});
