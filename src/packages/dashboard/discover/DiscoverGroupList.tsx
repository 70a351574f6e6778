/*
 * Turns group links into rows for DashboardList, giving them a chevron, a themed divider and a
 * press handler that reports the link. Properties it does not use itself pass straight through to
 * the list.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/packages/foundation/themes';
import {
  bareList,
  DashboardList,
  type DashboardListProps,
  type DashboardListRow,
} from './DashboardList';
import type { GroupLink } from './discoverItem';

interface DiscoverGroupListProps extends Omit<DashboardListProps, 'title' | 'items'> {
  /** A catalogue key. */
  header: string;
  items: GroupLink[];
  onPressDiscoverListItem?: (link: GroupLink) => void;
}

/** A titled group of links; without any it draws nothing. */
export function DiscoverGroupList({
  header,
  items,
  onPressDiscoverListItem,
  ...list
}: DiscoverGroupListProps) {
  const { borderColorNine } = useTheme().colors;
  // The theme hook stands above this return because hooks must run in the same order whether or
  // not there are links.
  if (items.length === 0) return null;

  const rows = items.map((link): DashboardListRow => ({
    extraInfo: link.extraInfo,
    // The handler receives a shallow copy: replacing a field on it leaves the item alone, but
    // extraInfo is still the same object.
    onPress: () => onPressDiscoverListItem?.({ ...link }),
    leftIconSize: 24,
    showRightIcon: true,
    rightIconName: 'ic_chevron_right_red',
    rightIconSize: 20,
    rightIconStyle: styles.chevron,
    containerStyle: [
      styles.row,
      { borderBottomColor: borderColorNine },
      link.listItemContainerStyle,
    ],
    textStyle: styles.text,
    itemAccessibilityLabel: link.containerAccessibilityLabel ?? 'GroupCard',
    itemIconAccessibilityLabel: link.leftIconAccessibilityLabel ?? 'GroupCardIcon',
    itemTitleAccessibilityLabel: link.titleAccessibilityLabel ?? 'GroupCardTxt',
    itemRightIconAccessibilityLabel: link.rightIconAccessibilityLabel ?? 'GroupCardArrow',
  }));
  // The order of the spreads matters: the bareList defaults come first, so properties from the
  // caller override them.
  return <DashboardList {...bareList} title={header} items={rows} {...list} />;
}

const styles = StyleSheet.create({
  row: { paddingVertical: 20, paddingHorizontal: 0, borderTopWidth: 0, borderBottomWidth: 1 },
  chevron: { marginHorizontal: 5 },
  text: { fontSize: 18.7, lineHeight: 24 },
});
