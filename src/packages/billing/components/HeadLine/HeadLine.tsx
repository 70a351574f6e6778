/*
 * Builds one row of logo, title, subtitle and arrow, and returns it bare or wrapped in a
 * PackageCard. The bare row draws a line below itself, while the card version leaves that out and
 * adds pressing and loading. The same row element serves both forms, so a change to it shows in
 * both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { ShimmerWrapper } from '@/packages/foundation/components/Shimmer/Shimmer';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { Images } from '../../theme';
import { KrView } from '../KrView/KrView';
import { PackageCard } from '../shared/PackageCard';

export interface HeadLineProps {
  /** Catalogue keys or finished texts. */
  title?: string;
  /**
   * Left out or empty, it is not rendered at all, so its top margin of 5 goes too.
   */
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * Without a logo the title block starts at the left edge, as the logo's right margin of 16 goes
   * with it.
   */
  logo?: PictureSource;
  logoStyle?: StyleProp<ViewStyle>;
  /** null hides it. */
  arrow?: PictureSource | null;
  /**
   * Lands on the inner row, not on the card, and comes last, so it can override the bottom line.
   */
  style?: StyleProp<ViewStyle>;
  /** Only as a card can it be pressed, or be loading. */
  isCard?: boolean;
  onPress?: () => void;
  isLoading?: boolean;
  /**
   * Shown in place of the row while a card loads; left out, it is a shimmer made from
   * headLineLoadingConfig.
   */
  loader?: ReactNode;
}

export const headLineLoadingConfig: ShimmerLoadingConfig = [
  { left: bar(150, 10, { marginBottom: 10 }) },
];

/** The title row of a breakdown, or a card of its own. */
export function HeadLine({
  title,
  subtitle,
  subtitleStyle,
  logo,
  logoStyle,
  arrow = Images.chevronRightRed,
  style,
  isCard,
  onPress,
  isLoading,
  loader = <ShimmerWrapper isLoading loadingConfig={headLineLoadingConfig} />,
}: HeadLineProps) {
  // One colour serves title and subtitle, but only the subtitle takes a caller's style that can
  // change it.
  const { textColorThree: color, fillColor } = useTheme().colors;
  // The default arrow applies to undefined only, so null gets through to the check below and
  // removes the arrow with its box.
  const row = (
    <KrView
      row
      alignItems="center"
      style={[!isCard && { borderBottomWidth: 1, borderBottomColor: fillColor }, style]}
      testID={ids.HeadlineMainView}
    >
      <KrView row alignItems="center" style={styles.grows} testID={ids.HeadlineView}>
        {!!logo && (
          <Icon
            name={logo}
            size={32}
            style={[styles.logo, logoStyle]}
            testID={ids.billDetailsBreakdownHeadlineIcon}
          />
        )}
        <KrView style={styles.grows} testID={ids.HeadlineTitleView}>
          <KRText
            i18nKey={title}
            style={[styles.title, { color }]}
            testID={ids.billDetailsBreakdownHeadlineTitleText}
          />
          {!!subtitle && (
            <KRText
              i18nKey={subtitle}
              style={[styles.subtitle, { color }, subtitleStyle]}
              testID={ids.billDetailsBreakdownHeadlineSubtitleText}
            />
          )}
        </KrView>
      </KrView>
      {!!arrow && (
        <KrView testID={ids.HeadlineArrowView}>
          <Icon name={arrow} size={32} resizeMode="contain" testID={ids.HeadlineArrow} />
        </KrView>
      )}
    </KrView>
  );

  // From here on it is a card; a bare row has returned without looking at onPress, isLoading or
  // loader.
  if (!isCard) return row;
  return (
    <PackageCard onPress={onPress} testID={ids.HeadlineCard}>
      <KrView testID={ids.HeadlineKRView}>
        <KrView xs={11} testID={ids.Headline}>
          {isLoading ? loader : row}
        </KrView>
      </KrView>
    </PackageCard>
  );
}

/**
 * The outer use of grows pushes the arrow to the right edge, the inner one gives the texts the
 * width beside the logo.
 */
const styles = StyleSheet.create({
  grows: { flex: 1 },
  logo: { marginRight: 16 },
  title: { ...Fonts.type.bold, fontSize: 18 },
  subtitle: { fontSize: 16, lineHeight: 22, marginTop: 5 },
});
