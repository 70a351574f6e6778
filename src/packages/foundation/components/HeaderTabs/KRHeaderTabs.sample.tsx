/*
 * Shows the bar with two tabs that share its width and with five that scroll.
 */
import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { KRText } from '../KRText/KRText';
import { TabPane } from '../TabItem/TabPane';
import { KRHeaderTabs } from './KRHeaderTabs';

const tabs = ['Overview', 'Usage', 'Add-ons', 'Roaming', 'Settings'].map((tab_key, index) => ({
  tab_key,
  index,
}));

/**
 * Scrolling starts above three tabs. Only index 0 has a pane, so choosing another tab leaves the
 * space under the bar empty.
 */
function Strip({ count }: { count: number }) {
  const [active, setActive] = useState(0);
  return (
    <>
      <KRHeaderTabs
        tabs={tabs.slice(0, count)}
        withTabsScroll={count > 3}
        activeTab={active}
        setActiveTab={setActive}
      />
      <TabPane index={0} activeTab={active}>
        <KRText style={{ marginTop: 12 }}>The first pane</KRText>
      </TabPane>
    </>
  );
}

export const Shared: Sample = () => <Strip count={2} />;

export const Scrolling: Sample = () => <Strip count={5} />;
