/*
 * Arranges the content of one sub-tray from top to bottom: host header, description, second host
 * header, cards and footer, then a strip as high as the tray bar. `SubTrayGroup` decides between
 * two layouts: a scrolling body with a `CardRow`, or a fixed body whose `CardGrid` scrolls by
 * itself under tabs. The cards arrive already drawn in `items`, and the chosen tab is held by the
 * caller, so nothing here filters or keeps state.
 */
import type { ReactElement, ReactNode } from 'react';
import {
  Animated,
  FlatList,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Tabs } from '@/packages/foundation/components/HeaderTabs/Tabs';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { useTrayBarHeight } from '../layout';
import type { AnimatedStyle, CategoryGroup, SubTray, TrayAction, TrayPlaceHolders } from '../types';
import { CardRow } from './CardRow';
import { Description } from './Description';

/**
 * Each name also forms a key of `animations`, such as `cardsAnimation`. The header's style is
 * applied to both header slots.
 */
type Part = 'description' | 'cards' | 'footer' | 'header';
type Render = (subTray: SubTray, isLoading?: boolean) => ReactNode;

export interface SubTrayGroupProps {
  /** The cards, as they are drawn. */
  items: ReactElement[];
  subTray: SubTray;
  description: string;
  isVisible?: boolean;
  isLoading?: boolean;
  trayAction?: TrayAction;
  trayPlaceHolders?: TrayPlaceHolders;
  animations?: Partial<Record<`${Part}Animation`, AnimatedStyle>>;
  /**
   * Gives a grid only together with the products sub-tray; on any other it merely keeps the row
   * from sliding.
   */
  trayShouldBeExpandable?: boolean;
  /**
   * Used for the label of the first tab, where a missing count reads as 0.
   */
  totalItemsCount?: number;
  /** The tab of all products is a text. */
  onSelectedTab?: (tab: CategoryGroup | string) => void;
  /** The chosen tab. */
  expandedTrayItem?: CategoryGroup;
  renderHeaderBeforeDescription?: (
    subTray: SubTray,
    isLoading?: boolean,
    toggleModal?: () => void,
  ) => ReactNode;
  renderHeader?: Render;
  renderFooter?: Render;
  /**
   * Passed to `renderHeaderBeforeDescription`; the other two render functions do not receive it.
   */
  toggleModal?: () => void;
  withLock?: boolean;
  cardContainerStyle?: StyleProp<ViewStyle>;
  scrollableContentContainerStyle?: StyleProp<ViewStyle>;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
  footerWrapperStyle?: StyleProp<ViewStyle>;
  accessibilityID?: string;
}

/** Only the products are ever laid out as a grid. */
export const isProductsSubTray = ({ subTrayTitle }: SubTray) =>
  subTrayTitle === 'sub_tray_my_products_title';

/**
 * Tabs above a two-column list. A press on a tab goes out through `onSelectedTab`, and the caller
 * answers with a new `expandedTrayItem` and new `items`. The list is keyed by the tab's id, so
 * changing tabs mounts a new list that starts at the top. The header appears only for a tab that
 * has `onHeaderButtonPress`.
 */
function CardGrid({ subTray, expandedTrayItem: tab, ...group }: SubTrayGroupProps) {
  // This tab is a plain string, not a group, which is how `valueExtractor` and the caller tell it
  // from the categories.
  const all = Translator.translate('sub_tray_all_category', [group.totalItemsCount ?? 0]);
  return (
    <>
      <Tabs<CategoryGroup | string>
        scrollable
        data={[all, ...(subTray.expandedTrayItems ?? [])]}
        valueExtractor={(item) =>
          typeof item === 'string' ? item : (subTray.getCategoryName?.(item) ?? item.name)
        }
        onSelectedTab={(item) => group.onSelectedTab?.(item)}
      />
      <FlatList
        key={tab?.id}
        numColumns={2}
        data={group.items}
        renderItem={({ item }) => item}
        ListHeaderComponent={
          tab?.onHeaderButtonPress && (
            <View style={styles.gridHeader}>
              <KRText i18nKey={tab.headerTitle} />
              <KRButton
                type="secondary"
                title={tab.headerButtonText}
                onPress={tab.onHeaderButtonPress}
              />
            </View>
          )
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={group.scrollableContentContainerStyle}
        testID="subTrayGrid"
      />
    </>
  );
}

/** What one sub-tray holds: a row of cards, or tabs above a grid of them. */
export function SubTrayGroup(group: SubTrayGroupProps) {
  const { subTray, isLoading, animations = {} } = group;
  const { colors } = useTheme();
  const barHeight = useTrayBarHeight();
  // Both conditions are needed: an expandable tray with another title still gets a row.
  const isExpanded = isProductsSubTray(subTray) && !!group.trayShouldBeExpandable;
  // The grid is a vertical list, and inside a vertical `ScrollView` it would lose its windowing,
  // so the expanded body is a plain `View`.
  const Body = isExpanded ? View : ScrollView;

  // Custom content comes first and replaces even the grid. In the expanded layout it must do its
  // own scrolling, because the body around it does not. In the row, `cardContainerStyle` is
  // dropped for a sub-tray with `withBusinessOverview`, and `withLock` adds 10 above the cards.
  function renderCards() {
    if (subTray.renderCustomContent) return subTray.renderCustomContent(subTray, isLoading);
    if (isExpanded) return <CardGrid {...group} />;
    return (
      <CardRow
        items={group.items}
        trayAction={group.trayAction}
        isVisible={group.isVisible}
        isStill={isLoading || group.trayShouldBeExpandable}
        style={!subTray.withBusinessOverview && group.cardContainerStyle}
        contentStyle={[group.withLock && styles.belowLocks, group.scrollableContentContainerStyle]}
      />
    );
  }

  // The closing strip stands outside the body, so it stays put while the body scrolls and keeps
  // the last content above the height of the bar. The footer is left out of the expanded layout.
  return (
    <>
      <Body style={styles.filling}>
        <Animated.View style={animations.headerAnimation}>
          {group.renderHeaderBeforeDescription?.(subTray, isLoading, group.toggleModal)}
        </Animated.View>
        <Description
          description={group.description}
          trayPlaceHolders={group.trayPlaceHolders}
          animation={animations.descriptionAnimation}
          style={group.descriptionContainerStyle}
          testKey={`${group.accessibilityID ?? 'subTray'}Header`}
        />
        <Animated.View style={animations.headerAnimation}>
          {group.renderHeader?.(subTray, isLoading)}
        </Animated.View>
        <Animated.View style={[isExpanded && styles.filling, animations.cardsAnimation]}>
          {renderCards()}
        </Animated.View>
        {!isExpanded && (
          <Animated.View style={[group.footerWrapperStyle, animations.footerAnimation]}>
            {group.renderFooter?.(subTray, isLoading)}
          </Animated.View>
        )}
      </Body>
      <View
        style={[
          { height: barHeight, backgroundColor: colors.backgroundColorSix },
          isExpanded && { borderTopWidth: 1, borderTopColor: colors.borderColorSix },
        ]}
      />
    </>
  );
}

/**
 * `filling` is needed on the body and again around the grid: without a bounded height the list
 * could not scroll.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  belowLocks: { paddingTop: 10 },
  gridHeader: { gap: 12, paddingHorizontal: 16, paddingTop: 16 },
});
