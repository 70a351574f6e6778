/*
 * Draws a breakdown row with its titles, price and optional info button. ExpansionPanelItem wraps
 * Row in a press target when there are lines to unfold, and in a plain view when there are none.
 * Whether the lines are open is the row's own state, separate from the panel's isCollapsed, which
 * here affects only the info button.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';
import { InfoButton } from '../shared/InfoButton';

/**
 * Row reads isShownOutside itself; the other four fields are handed to toggleModal in the order
 * headline, title, content, close button.
 */
interface AdditionalInfo {
  modalHeadline?: string;
  additionalInfoTitle?: string;
  additionalInfoContent?: string;
  withCloseButton?: boolean;
  /** Offers it in a collapsed panel too. */
  isShownOutside?: boolean;
}

/** The texts are catalogue keys or finished texts. */
export interface ExpansionPanelItemProps {
  title?: string;
  beforeTitleLabel?: string;
  subtitle?: string;
  price?: string;
  /** Lines that a press on the row shows under it. */
  items?: string[];
  /**
   * Besides adding the info button, this changes how a row with items is offered to assistive
   * technology.
   */
  additionalInfo?: AdditionalInfo;
  /** Cuts the title to one line. */
  omitLongText?: boolean;
  itemTitleStyle?: StyleProp<TextStyle>;
  /**
   * Concerns the line under the unfolded items only. A row without items draws no border, whatever
   * is set here.
   */
  removeBorderBottom?: boolean;
  /** Whether the panel around the row is. */
  isCollapsed?: boolean;
  toggleModal?: (
    headline?: string,
    title?: string,
    content?: string,
    withCloseButton?: boolean,
  ) => void;
}

/**
 * Lays out the titles on the left and the price on the right. The info button needs a reason to
 * show: either the panel is open or isShownOutside is set. A row used without a panel has
 * isCollapsed undefined, which counts as open.
 */
function Row(props: ExpansionPanelItemProps) {
  // Cutting to one line also changes the widths: the price then gets a fixed share of the row,
  // where it otherwise takes the room it needs and leaves the rest to the titles.
  const { beforeTitleLabel, subtitle, omitLongText, additionalInfo: info } = props;
  const text = [styles.text, { color: useTheme().colors.textColorTwo }];
  return (
    <KrView row style={styles.row} testID={ids.expansionPanelItemView}>
      <KrView
        style={omitLongText ? styles.cutTitles : styles.titles}
        testID={ids.ExpansionPanelItemTitleView}
      >
        <KrView row alignItems="center">
          {!!beforeTitleLabel && (
            <KrView row testID={ids.expansionPanelItemBeforeTitleLabelView}>
              <KRText
                i18nKey={beforeTitleLabel}
                style={text}
                testID={ids.expansionPanelItemBeforeTitleLabelText}
              />
              <KRText style={text} testID={ids.ExpansionPanelItemTitleSeperator}>
                {': '}
              </KRText>
            </KrView>
          )}
          <KRText
            i18nKey={props.title}
            numberOfLines={omitLongText ? 1 : undefined}
            style={[text, styles.title, props.itemTitleStyle]}
            testID={ids.expansionPanelItemTitleText}
          />
          {info && (info.isShownOutside || !props.isCollapsed) && (
            <InfoButton
              size={20}
              onPress={() =>
                props.toggleModal?.(
                  info.modalHeadline,
                  info.additionalInfoTitle,
                  info.additionalInfoContent,
                  info.withCloseButton,
                )
              }
              testIDs={[
                ids.additionalInfoIconTO,
                ids.additionalInfoIconView,
                ids.additionalInfoIconIcon,
              ]}
            />
          )}
        </KrView>
        {!!subtitle && (
          <KRText
            i18nKey={subtitle}
            style={[text, styles.subtitle]}
            testID={ids.expansionPanelItemSubtitleText}
          />
        )}
      </KrView>
      <KRText
        i18nKey={props.price}
        style={[text, omitLongText && styles.cutPrice]}
        testID={ids.expansionPanelItemPriceText}
      />
    </KrView>
  );
}

/** One row of a breakdown. */
export function ExpansionPanelItem(props: ExpansionPanelItemProps) {
  // Missing items are treated like an empty list.
  const { items = [], removeBorderBottom, additionalInfo } = props;
  // Both hooks run before the return for a row without items, so items may come or go between
  // renders without changing the order of hooks.
  const [isOpen, setIsOpen] = useState(false);
  const color = useTheme().colors.textColorTwo;
  // With nothing to unfold the row is a plain view, so it takes no press and is not announced as a
  // button. The test ID is the same in both cases.
  if (items.length === 0) {
    return (
      <View testID={ids.expansionPanelItemTO}>
        <Row {...props} />
      </View>
    );
  }
  // A button cannot hold another one.
  const asButton = additionalInfo
    ? { accessible: false }
    : { role: 'button' as const, 'aria-expanded': isOpen };
  // The press toggles the lines in both cases. With additionalInfo, accessible is false, so that a
  // screen reader can reach the info button inside as an element of its own; the row then has no
  // button role and no expanded state.
  return (
    <>
      <Touchable {...asButton} onPress={() => setIsOpen(!isOpen)} testID={ids.expansionPanelItemTO}>
        <Row {...props} />
      </Touchable>
      <Fold isOpen={isOpen}>
        <KrView
          style={[styles.list, !removeBorderBottom && styles.closedList]}
          testID={ids.expansionPanelItemListView}
        >
          {items.map((item, index) => (
            <KrView
              key={index}
              style={styles.line}
              testID={ids.expansionPanelItemCollapsedListView}
            >
              <KRText
                i18nKey={item}
                style={[styles.text, { color }]}
                testID={ids.expansionPanelItemCollapsedListTitleText}
              />
            </KrView>
          ))}
        </KrView>
      </Fold>
    </>
  );
}

/**
 * With cut titles the widths are shared by flex. Of a row 312 wide, 300 remain after the gap of
 * 12: the titles get 200 and the price 100, or 180 and 120 on iOS.
 */
const styles = StyleSheet.create({
  row: { gap: 12, paddingVertical: 11 },
  text: { fontSize: 16, lineHeight: 22 },
  titles: { flex: 1 },
  cutTitles: { flex: Platform.OS === 'ios' ? 1.5 : 2, zIndex: 1 },
  title: { flexShrink: 1 },
  subtitle: { paddingTop: 4 },
  cutPrice: { flex: 1, textAlign: 'right' },
  list: { borderTopWidth: 1, borderColor: Colors.veryLightPinkTwo },
  closedList: { borderBottomWidth: 1 },
  line: { paddingVertical: 10, paddingLeft: 32 },
});
