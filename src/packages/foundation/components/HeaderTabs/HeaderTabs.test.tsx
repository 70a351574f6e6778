/*
 * Presses tabs as a user would and covers both ways of holding the choice: a caller that shares
 * its own state between the bar and the pages, and a strip that keeps the state itself.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { HeaderTabs, TabView } from './HeaderTabs';
import { KRHeaderTabs } from './KRHeaderTabs';
import { Tabs } from './Tabs';

/**
 * The indices run against the order of the array, so matching tabs by position instead of by
 * `index` would select the wrong one and fail the test.
 */
const tabs = [
  { index: 1, tab_key: 'Unread' },
  { index: 0, tab_key: 'Read' },
];

function Messages() {
  const [activeTab, setActiveTab] = useState(0);
  return (
    <>
      <KRHeaderTabs tabs={tabs} activeTab={activeTab} setActiveTab={setActiveTab} />
      <HeaderTabs activeTab={activeTab}>
        <TabView index={0}>
          <Text>Old news</Text>
        </TabView>
        <TabView index={1}>
          <Text>Fresh news</Text>
        </TabView>
      </HeaderTabs>
    </>
  );
}

it('mounts only the page of the tab that was pressed', async () => {
  render(<Messages />);
  expect(screen.getByRole('tab', { name: 'Read', selected: true })).toBeTruthy();
  expect(screen.queryByText('Fresh news')).toBeNull();

  await userEvent.press(screen.getByRole('tab', { name: 'Unread' }));
  expect(screen.getByRole('tab', { name: 'Unread', selected: true })).toBeTruthy();
  expect(screen.getByText('Fresh news')).toBeTruthy();
  expect(screen.queryByText('Old news')).toBeNull();
});

it('keeps the choice of a strip and tells which item it is', async () => {
  const onSelectedTab = jest.fn();
  const data = [{ name: 'Mobile' }, { name: 'TV' }];
  // No active tab is passed in: the strip starts at position 0, and the press has to move it to 1.
  render(<Tabs data={data} valueExtractor={({ name }) => name} onSelectedTab={onSelectedTab} />);
  await userEvent.press(screen.getByText('TV'));
  expect(onSelectedTab).toHaveBeenCalledWith(data[1], 1);
  expect(screen.getByRole('tab', { name: 'TV', selected: true })).toBeTruthy();
});
