/*
 * Draws the top row of a dashboard card: icon, title, raised suffix and subtitle, each left out
 * when it is not given. Title and suffix are passed as text keys, whereas the subtitle is shown as
 * it stands.
 */
import { StyleSheet, View } from 'react-native';

import { Fonts, Metrics, useTheme, useThemeImages, type PictureName } from '@/core/theme';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';

interface DashboardCardHeaderProps {
  icon?: PictureName;
  title?: string;
  titleSuperScript?: string;
  subTitle?: string;
  textColor?: string;
  testID?: string;
}

export function DashboardCardHeader({
  icon,
  title,
  titleSuperScript,
  subTitle,
  textColor,
  testID = 'Dashboard_Header',
}: DashboardCardHeaderProps) {
  const images = useThemeImages();
  const { colors } = useTheme();
  // Falls back to the theme's text colour only when none is passed. It comes last in each style
  // list, so it wins over a colour set by the fonts.
  const ink = { color: textColor ?? colors.textColor };
  return (
    <View style={styles.header} testID={testID}>
      {icon && (
        <Icon name={images[icon]} size={Metrics.icons.semiSmall} testID="Dashboard_Header_Icon" />
      )}
      {!!title && <FittedText i18nKey={title} style={[styles.title, ink]} />}
      {!!titleSuperScript && <KRText i18nKey={titleSuperScript} style={[styles.raised, ink]} />}
      {!!subTitle && <KRText style={[styles.subTitle, ink]}>{subTitle}</KRText>}
    </View>
  );
}

/**
 * In a narrow row the title shrinks and the subtitle keeps its width. The negative margin pulls
 * the suffix back towards the title against the row's gap.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Metrics.QMA12.separator },
  title: { ...Fonts.type.bold, fontSize: Fonts.size.regular, lineHeight: 22, flexShrink: 1 },
  raised: { fontSize: Fonts.size.small, alignSelf: 'flex-start', marginLeft: -Metrics.smallMargin },
  subTitle: { ...Fonts.style.thin, fontSize: Fonts.size.medium, lineHeight: 22, flexShrink: 0 },
});
