/*
 * Two bodies for a highlight card: a large figure with smaller texts after it, and a row of
 * columns that each hold a heading above a bar. Both accept a single key or a list of keys, and
 * flatten it to a list before drawing.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { PercentageIndicator } from '../PercentageIndicator/PercentageIndicator';

interface TextsProps {
  /** Catalogue keys; those after the first run on in a smaller size. */
  text: string | string[];
  /** Of a list only the first counts. */
  textStyle?: TextStyle | TextStyle[];
}

/** A large figure with its unit. */
export function Texts({ text, textStyle }: TextsProps) {
  // 'a' becomes ['a'] and ['a', 'b'] keeps its two entries, so the first key is the figure and the
  // rest, if any, are the small texts.
  const [figure, ...others] = [text].flat();
  // Given to each text after its base style, so a fontSize in it also replaces the smaller 16.
  const [style] = [textStyle].flat();
  // Nested in one text, the parts flow as one paragraph and share the limit of two lines.
  return (
    <KRText numberOfLines={2} style={[styles.figure, style]}>
      <KRText i18nKey={figure} style={style} />{' '}
      {others.map((other, position) => (
        <KRText key={position} i18nKey={other} style={[styles.small, style]} />
      ))}
    </KRText>
  );
}

interface UsageInfoProps {
  /** Catalogue keys, one for each column; the other two may be one for all. */
  title: string | string[];
  iconName?: PictureSource | PictureSource[];
  /**
   * A list is read by position, and a column beyond its end gets 0: two titles with [40] show 40
   * and 0. A single number counts for all columns.
   */
  value: number | number[];
  /** Milliseconds before the bars start. */
  delay?: number;
}

/** Allowances side by side, each with its bar. */
export function UsageInfo({ title, iconName, value, delay }: UsageInfoProps) {
  const backgroundColor = useTheme().colors.borderColorFour;
  // A list of one still counts as a list, so its heading is centred and bold.
  const isList = Array.isArray(title);
  return (
    <View style={styles.columns}>
      {[title].flat().map((key, position) => {
        const icon = Array.isArray(iconName) ? iconName[position] : iconName;
        // The divider stands before each column but the first, so three titles get two dividers.
        return (
          <Fragment key={position}>
            {position > 0 && <View style={[styles.divider, { backgroundColor }]} />}
            <View style={styles.column}>
              <View style={[styles.heading, isList && styles.centred]}>
                {!!icon && <Icon name={icon} size={20} />}
                <KRText
                  i18nKey={key}
                  numberOfLines={1}
                  style={[styles.title, isList && Fonts.type.bold]}
                />
              </View>
              <PercentageIndicator
                value={Array.isArray(value) ? (value[position] ?? 0) : value}
                delay={delay}
              />
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { fontSize: 32, lineHeight: 40, flexShrink: 1 },
  small: { fontSize: 16 },
  columns: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  column: { flex: 1, gap: 8 },
  divider: { width: 1, height: 46 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  centred: { justifyContent: 'center' },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 20 },
});
