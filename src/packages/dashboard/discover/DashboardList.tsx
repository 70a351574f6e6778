/*
 * Draws a heading and rows under it, and folds a long list to its first rows behind a toggle.
 * Whether it folds follows from the props, while whether it is open is state of the list itself.
 * Each row takes its title and icon from extraInfo and its pictures from the list, and the rest of
 * its fields go to the row component unchanged.
 */
import { useState } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Colors, Fonts, Metrics, useTheme } from '@/packages/foundation/themes';
import { DashboardListItem, type DashboardListItemProps } from './DashboardListItem';

/**
 * Leaves out the three props that the list fills in itself, so a row cannot set them directly.
 */
export interface DashboardListRow extends Omit<
  DashboardListItemProps,
  'title' | 'leftIconName' | 'images'
> {
  /** A catalogue key and the name of a picture. */
  extraInfo: { title: string; icon: string };
}

export interface DashboardListProps {
  /** Catalogue keys; without `moreText` all rows show. */
  title: string;
  moreText?: string;
  /**
   * Shown on the toggle while the list is open, so it belongs with moreText.
   */
  lessText?: string;
  items: DashboardListRow[];
  images?: object;
  /**
   * Comes after the defaults and so can replace the computed width and the card's background.
   */
  style?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
  itemsContainerStyle?: StyleProp<ViewStyle>;
  /** Test ids. */
  viewAccessibilityLabel?: string;
  listTitleAccessibilityLabel?: string;
  itemsAccessibilityLabel?: string;
  /**
   * Has a default, unlike lessTextTestId, so the toggle's text loses its test id when the list
   * opens unless both are given.
   */
  moreTextTestId?: string;
  lessTextTestId?: string;
}

/**
 * The number of rows that stay visible when folded, and also the length up to which a list does
 * not fold.
 */
const SHORT_LIST = 3;

/** Lets a list stand on the ground of the page instead of on a card. */
export const bareList = StyleSheet.create({
  style: { backgroundColor: Colors.transparent, borderRadius: 0, boxShadow: 'none' },
  headerContainerStyle: { paddingHorizontal: 0, paddingTop: 0 },
});

/** A titled list that shows three rows until it is asked for more. */
export function DashboardList({
  title,
  items,
  moreText,
  lessText,
  images,
  moreTextTestId = 'DBbasicsShowMoreText',
  ...props
}: DashboardListProps) {
  const { headerTitleColor, showMoreColor, cardBackgroundColor } = useTheme().colors;
  // Takes the page's padding off both sides of the window; the hook draws the list again when the
  // window changes its size, as on rotation.
  const width = useWindowDimensions().width - 2 * Metrics.mainContentPadding;
  // Starts folded and is not reset by new items, so an open list stays open when its data changes.
  const [showMore, setShowMore] = useState(false);
  // With moreText, four items show three rows and a toggle, while three items show all rows and no
  // toggle, since there is nothing to unfold.
  const folds = !!moreText && items.length > SHORT_LIST;

  return (
    <View
      style={[styles.list, { width, backgroundColor: cardBackgroundColor }, props.style]}
      testID={props.viewAccessibilityLabel}
    >
      <View style={[styles.header, props.headerContainerStyle]} testID="dashboardListView">
        <KRText
          role="heading"
          aria-level={3}
          i18nKey={title}
          style={[styles.title, { color: headerTitleColor }, props.headerStyle]}
          testID={props.listTitleAccessibilityLabel}
        />
      </View>
      <View style={props.itemsContainerStyle} testID={props.itemsAccessibilityLabel}>
        {(folds && !showMore ? items.slice(0, SHORT_LIST) : items).map(
          ({ extraInfo, ...row }, index) => (
            <DashboardListItem
              key={index}
              {...row}
              title={extraInfo.title}
              leftIconName={extraInfo.icon}
              images={images}
            />
          ),
        )}
      </View>
      {folds && (
        <Touchable
          role="button"
          aria-expanded={showMore}
          onPress={() => setShowMore(!showMore)}
          style={styles.toggle}
          testID="DBbasicsShowMore"
        >
          <KRText
            i18nKey={showMore ? lessText : moreText}
            style={[styles.toggleText, { color: showMoreColor }]}
            testID={showMore ? props.lessTextTestId : moreTextTestId}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The minimum height gives the toggle a target larger than its text.
 */
const styles = StyleSheet.create({
  list: { marginBottom: 32, borderRadius: 10, boxShadow: `0 2px 4px ${Colors.linegrey}` },
  header: { paddingHorizontal: 18, paddingTop: 18, paddingBottom: 18 },
  title: { ...Fonts.type.bold, fontSize: 25 },
  toggle: { minHeight: 44, marginTop: 6, alignItems: 'center', justifyContent: 'center' },
  toggleText: { fontSize: 16.6 },
});
