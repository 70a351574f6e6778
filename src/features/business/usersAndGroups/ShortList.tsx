import { useState, type ReactNode } from 'react';

import { Colors } from '@/packages/foundation/themes';
import { LinkButton } from '@/packages/business/shared/LinkButton';
import { WindowedList } from '@/packages/business/shared/WindowedList';
import { estimateItemHeight } from './ItemCard';
import { INITIAL_LIST_LENGTH_MAX } from './usersAndGroups';

interface ShortListProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  /** Shows all without being asked. */
  isWhole?: boolean;
  showMoreTestID: string;
}

/** The first few cards and a way to the rest. Once it is open it stays so, whatever it is given next. */
export function ShortList<Item extends { id: string }>({
  items,
  renderItem,
  isWhole,
  showMoreTestID,
}: ShortListProps<Item>) {
  const [isOpen, setOpen] = useState(false);
  const isCut = !isOpen && !isWhole && items.length > INITIAL_LIST_LENGTH_MAX;
  return (
    <>
      <WindowedList
        items={isCut ? items.slice(0, INITIAL_LIST_LENGTH_MAX) : items}
        keyOf={({ id }, index) => `${id}-${index}`}
        estimateHeight={estimateItemHeight}
        renderItem={renderItem}
      />
      {isCut && (
        <LinkButton
          title="soho_my_users_and_groups_users_show_more"
          onPress={() => setOpen(true)}
          textStyle={{ color: Colors.krRed }}
          testID={showMoreTestID}
        />
      )}
    </>
  );
}
