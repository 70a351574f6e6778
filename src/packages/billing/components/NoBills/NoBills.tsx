/*
 * Centres a title and a subtitle in the theme's error colour, well below the top of the space it
 * gets. It holds no state and does not decide whether there are bills; the caller renders it when
 * there are none.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';

interface NoBillsProps {
  /** Catalogue keys. */
  title?: string;
  subtitle?: string;
  /**
   * Fills the gaps in the subtitle; the title takes no placeholders.
   */
  subtitlePLaceholder?: KRTextProps['placeHolders'];
  /**
   * Applied after the theme colour, so a colour given here wins; subtitleStyle works the same way.
   */
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
}

/** Stands where a billing account has no bill yet. */
export function NoBills({
  title,
  subtitle,
  subtitlePLaceholder,
  titleStyle,
  subtitleStyle,
}: NoBillsProps) {
  const color = useTheme().colors.errorMessageColor;
  return (
    <KrView alignItems="center" style={styles.place} testID={ids.NoBillsView}>
      <KRText
        i18nKey={title}
        style={[styles.title, { color }, titleStyle]}
        testID={ids.noBillsTitleText}
      />
      <KRText
        i18nKey={subtitle}
        placeHolders={subtitlePLaceholder}
        style={[styles.subtitle, { color }, subtitleStyle]}
        testID={ids.noBillsSubtitleText}
      />
    </KrView>
  );
}

/**
 * The side padding of 24 keeps long centred texts off the screen's edges.
 */
const styles = StyleSheet.create({
  place: { marginTop: 67, paddingHorizontal: 24 },
  title: {
    ...Fonts.type.bold,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    marginBottom: 60,
  },
  subtitle: {
    fontWeight: '200',
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    marginBottom: 16,
  },
});
