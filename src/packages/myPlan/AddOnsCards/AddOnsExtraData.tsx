/*
 * Draws the details of an add-on as rows with an icon and a label on the left and an amount with
 * its unit on the right. Nothing is drawn until the caller expands it; the component keeps no
 * state of its own. Each row's icon name is resolved against the images passed in, and the
 * caller's styles come after the built-in ones, so they win.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';
import { rowStyle } from './Row';

interface AddOnsExtraDataProps {
  /**
   * Left out, it counts as collapsed.
   */
  isExpanded?: boolean;
  /** `icon` is a key of `images`; `label` and `unit` are catalogue keys. */
  showMoreData?: readonly { icon: string; label: string; amount: number; unit: string }[];
  /**
   * One style per part, applied alike to all rows; a single row cannot be styled apart.
   */
  showMoreDataStyles?: {
    container?: StyleProp<ViewStyle>;
    rowContainer?: StyleProp<ViewStyle>;
    icon?: StyleProp<ImageStyle>;
    iconSize?: number;
    label?: StyleProp<TextStyle>;
    amount?: StyleProp<TextStyle>;
    unit?: StyleProp<TextStyle>;
  };
  images?: object;
}

/** What an add-on holds, row by row. */
export function AddOnsExtraData({
  isExpanded,
  showMoreData = [],
  showMoreDataStyles: own = {},
  images,
}: AddOnsExtraDataProps) {
  // Has to stay above the early return: React needs the same hooks in every render, and the number
  // would change when the details open or close.
  const borderColor = useTheme().colors.KRDivider.primary;
  // Collapsed details leave no view behind, so they take no space and their test ids cannot be
  // found.
  if (!isExpanded) return null;
  // An expanded but empty list still draws the container, without its top margin. Lines are drawn
  // above every row but the first, so three rows get two. The amount is a plain number and is
  // shown unlocalized, while the label and the unit are translated.
  return (
    <View
      style={[showMoreData.length > 0 && styles.filled, own.container]}
      testID={FrameworkTestKeys.AddOnsExtraDataContainer}
    >
      {showMoreData.map(({ icon, label, amount, unit }, index) => (
        <View
          key={index}
          style={[rowStyle, index > 0 && { borderTopWidth: 1, borderColor }, own.rowContainer]}
          testID={FrameworkTestKeys.AddOnsExtraDataMoreDataRowContainer}
        >
          <View style={styles.left} testID={FrameworkTestKeys.AddOnsExtraShowMoreDataLeftItem}>
            <Icon
              name={toPicture(icon, images)}
              size={own.iconSize}
              style={own.icon}
              testID={FrameworkTestKeys.AddOnsExtraIcon}
            />
            <KRText
              i18nKey={label}
              style={[styles.label, own.label]}
              testID={FrameworkTestKeys.AddOnsExtraLabel}
            />
          </View>
          <View style={styles.right} testID={FrameworkTestKeys.AddOnsExtraRightItem}>
            <KRText
              i18nKey={amount}
              localize={false}
              style={[styles.amount, own.amount]}
              testID={FrameworkTestKeys.AddOnsExtraDataAmount}
            />
            <KRText
              i18nKey={unit}
              style={own.unit}
              testID={FrameworkTestKeys.AddOnsExtraDataUnit}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The left side and its label may both shrink, so a long label wraps instead of pushing the amount
 * out of the row. The baseline alignment keeps the small unit level with the larger amount.
 */
const styles = StyleSheet.create({
  filled: { marginTop: 15 },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  label: { flexShrink: 1, fontSize: 15, marginLeft: 15 },
  right: { flexDirection: 'row', alignItems: 'baseline' },
  amount: { fontSize: 20, marginRight: 7 },
});
