/*
 * Builds a card from a header, with icon and titles, and a column of key and value rows below it.
 * `details` is mapped in the order given, each entry to one row, its value passing through the
 * currency formatter first when that is asked for. The column is indented by the icon's size plus
 * the gap beside it, so the rows start under the titles.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import { useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';

export interface OrderDetail {
  /**
   * Both the text's catalogue key and the React key of the row, so two entries of one card must
   * not share it.
   */
  key: string;
  /**
   * Passed on with `localize={false}`, unlike the key, since it is content and not a catalogue
   * entry.
   */
  value: string | number;
  keyStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/**
 * The last member expands to five names, such as `detailsItem`; with the suffix added below, that
 * becomes the property `detailsItemTestId`.
 */
type Element =
  | 'container'
  | 'headerContainer'
  | 'icon'
  | 'titleSubTitleContainer'
  | 'title'
  | 'subTitle'
  | `details${'Container' | 'Wrapper' | 'Item' | 'Key' | 'Value'}`;

/**
 * The ids for item, key and value are repeated in each row, so a test finds as many matches as
 * there are `details`.
 */
interface OrderSummaryCardProps extends Partial<Record<`${Element}TestId`, string>> {
  icon?: PictureSource;
  /**
   * Also sets the indent of the rows: 32 gives a left margin of 52.
   */
  iconSize?: number;
  /** The small line over `subTitle`. */
  title?: string;
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  /**
   * Without entries the column is still laid out, with its top margin but no rows.
   */
  details?: OrderDetail[];
  /** Writes the values as amounts. */
  isCurrencyTransformer?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  detailsContainerStyle?: StyleProp<ViewStyle>;
  detailsWrapperStyle?: StyleProp<ViewStyle>;
}

/** What is being ordered, over a column of its items and their values. */
export function OrderSummaryCard({ iconSize = 32, details = [], ...props }: OrderSummaryCardProps) {
  const { backgroundColorThree, orderSummaryTitle } = useTheme().colors;
  return (
    <View
      style={[styles.card, { backgroundColor: backgroundColorThree }, props.containerStyle]}
      testID={props.containerTestId}
    >
      <View style={styles.header} testID={props.headerContainerTestId}>
        <Icon name={props.icon} size={iconSize} resizeMode="contain" testID={props.iconTestId} />
        <View style={styles.titles} testID={props.titleSubTitleContainerTestId}>
          {!!props.title && (
            <KRText
              type="primary"
              i18nKey={props.title}
              style={[styles.title, { color: orderSummaryTitle }]}
              testID={props.titleTestId}
            />
          )}
          <KRText
            i18nKey={props.subTitle}
            style={[styles.subTitle, props.subTitleStyle]}
            testID={props.subTitleTestId}
          />
        </View>
      </View>
      <View
        style={[styles.details, props.detailsContainerStyle]}
        testID={props.detailsContainerTestId}
      >
        <View
          style={[styles.column, { marginLeft: iconSize + titleGap }, props.detailsWrapperStyle]}
          testID={props.detailsWrapperTestId}
        >
          {details.map(({ key, value, keyStyle, valueStyle }) => (
            <View key={key} style={styles.row} testID={props.detailsItemTestId}>
              <KRText
                type="primary"
                i18nKey={key}
                style={[styles.key, keyStyle]}
                testID={props.detailsKeyTestId}
              />
              <KRText
                type="primary"
                localize={false}
                i18nKey={
                  props.isCurrencyTransformer
                    ? dateCurrencyFromatter.currencyTransformer(value, 0)
                    : value
                }
                style={[styles.value, valueStyle]}
                testID={props.detailsValueTestId}
              />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * Used for the titles' margin and again in the rows' indent; a different number in one of them
 * would put the two out of line.
 */
const titleGap = 20;

/**
 * `flexShrink` lets a long key wrap within its row instead of pushing the value out.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 2, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center' },
  titles: { flex: 1, marginLeft: titleGap },
  title: { fontSize: 16, lineHeight: 18.8, marginBottom: 1 },
  subTitle: { fontSize: 20, lineHeight: 25.1 },
  details: { flexDirection: 'row' },
  column: { flex: 1, marginTop: 10, gap: 4.2 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  key: { flexShrink: 1, fontSize: 18, lineHeight: 23 },
  value: { fontSize: 18 },
});
