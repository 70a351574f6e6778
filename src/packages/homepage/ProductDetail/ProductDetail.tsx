/*
 * Lays out one product detail in one of four ways, picked by its type. The shared pieces, an icon,
 * a heading and a usage bar, are built first, and the chosen layout places those it needs. Fields
 * a layout has no place for are silently ignored.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { findPicture } from '@/packages/foundation/images/pictureSet';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { HomepageAssets } from '../assets';
import { PercentageIndicator } from '../PercentageIndicator/PercentageIndicator';

/** The layouts of a product's detail. */
export enum ProductDetailType {
  NORMAL = 'normal',
  CENTERED = 'centered',
  MESSAGE = 'message',
  SERVICE = 'service',
}

export interface ProductDetailProps {
  type: ProductDetailType;
  /** A key of `HomepageAssets`. */
  iconName?: string;
  /** A catalogue key. */
  title?: string;
  detail?: string;
  balance?: string;
  /** From 0 to 100. */
  usage?: number;
}

/**
 * A missing or empty text renders nothing, so it takes up no gap in the column. Text here is
 * passed with `localize` off, unlike the titles.
 */
const Value = ({ text, style }: { text?: string; style: object }) =>
  !!text && <KRText localize={false} i18nKey={text} style={style} />;

function Content({ type, iconName, title, detail, balance, usage }: ProductDetailProps) {
  const { primaryGrey } = useTheme().colors.text;
  const icon = <Icon name={findPicture(HomepageAssets, iconName)} size={20} />;
  const heading = (
    <View style={styles.row}>
      {icon}
      <KRText i18nKey={title} style={styles.title} />
    </View>
  );
  // The check is against undefined so that a usage of 0 still draws an empty track. A usage of 42
  // grows from nothing to 42% of the width.
  const bar = usage !== undefined && <PercentageIndicator value={usage} animationType="scale_up" />;

  switch (type) {
    case ProductDetailType.NORMAL:
      return (
        <>
          {heading}
          <Value text={balance} style={styles.balance} />
          <Value text={detail} style={styles.detail} />
          {bar}
        </>
      );
    // Uses `detail` as the caption under the icon; `title` and `balance` are not shown.
    case ProductDetailType.CENTERED:
      return (
        <>
          <View style={styles.centered}>
            {icon}
            <KRText i18nKey={detail} style={styles.title} />
          </View>
          {bar}
        </>
      );
    // Only `detail` is used, without icon or bar.
    case ProductDetailType.MESSAGE:
      return <KRText i18nKey={detail} style={styles.message} />;
    // Here `balance` is the state, written beside the small icon, and `usage` has no effect.
    case ProductDetailType.SERVICE:
      return (
        <>
          {heading}
          <Value text={detail} style={styles.detail} />
          <View style={[styles.row, styles.state]}>
            <Icon name={HomepageAssets.connected} size={8} />
            <Value text={balance} style={[styles.stateText, { color: primaryGrey }]} />
          </View>
        </>
      );
    // Reached only by a type outside the enum at run time; the surrounding block still takes its
    // place in the row.
    default:
      return null;
  }
}

/** One line of a product's card: an allowance, a state or a message. */
export const ProductDetail = (props: ProductDetailProps) => (
  <View style={styles.block} testID={`detail-${props.type}`}>
    <Content {...props} />
  </View>
);

/**
 * With `flex: 1`, details in a row share its width evenly: in a row 256 wide, two of them get (256
 * - 2 × 10) / 2 = 118 each.
 */
const styles = StyleSheet.create({
  block: { flex: 1, marginRight: 10, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  centered: { alignItems: 'center', gap: 4 },
  title: { ...Fonts.type.bold, fontSize: 16, flexShrink: 1 },
  balance: { ...Fonts.type.bold, fontSize: 24 },
  detail: { fontSize: 16 },
  message: { fontSize: 24, lineHeight: 32 },
  state: { gap: 8 },
  stateText: { fontSize: 14 },
});
