import { useState } from 'react';

import { KRHeaderTabs } from './KRHeaderTabs';

interface TabsProps<Item> {
  data: Item[];
  /** The label of an item; by default the item itself. */
  valueExtractor?: (item: Item) => string;
  onSelectedTab?: (item: Item, index: number) => void;
  scrollable?: boolean;
  testID?: string;
}

/** A strip of choices that keeps the chosen one itself, at first the first. */
export function Tabs<Item>({
  data,
  valueExtractor = String,
  onSelectedTab,
  scrollable = false,
  testID,
}: TabsProps<Item>) {
  const [chosen, setChosen] = useState(0);
  return (
    <KRHeaderTabs
      tabs={data.map((item, index) => ({ index, tab_key: valueExtractor(item) }))}
      activeTab={chosen}
      setActiveTab={(index) => {
        setChosen(index);
        onSelectedTab?.(data[index] as Item, index);
      }}
      withTabsScroll={scrollable}
      testID={testID}
    />
  );
}
