/*
 * Draws a pressable card: a picture across its full width, the title below and, given a footnote,
 * one more line for the subtitle and the footnote. Props that `Panel` does not take out for
 * itself, such as the press handler, go on to `Touchable`. They are spread before the panel's own
 * settings, so those win.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';

interface PanelProps {
  image: ImageSourcePropType;
  title: string;
  /** Shows only beside a footnote. */
  subTitle?: string;
  /**
   * An empty text counts as none and takes the subtitle away with it.
   */
  footnote?: string;
  onPress?: () => void;
  accessible?: boolean;
  accessibilityLabel?: string;
  /**
   * Names the picture alone, while `accessibilityLabel` goes to the whole card.
   */
  imageAccessibilityLabel?: string;
}

/** A card with a picture over its title. */
export function Panel({
  image,
  title,
  subTitle,
  footnote,
  imageAccessibilityLabel,
  ...rest
}: PanelProps) {
  const { cardBackgroundColor } = useTheme().colors;
  return (
    <Touchable
      {...rest}
      role="button"
      dims={false}
      style={[styles.panel, { backgroundColor: cardBackgroundColor }]}
      testID={testIds.panelTouchable}
    >
      <Image
        source={image}
        accessibilityLabel={imageAccessibilityLabel}
        style={styles.picture}
        testID={testIds.panelImage}
      />
      <View style={styles.body}>
        <KRText i18nKey={title} style={styles.title} testID={testIds.panelTitle} />
        {!!footnote && (
          <View style={styles.row}>
            {!!subTitle && (
              <KRText i18nKey={subTitle} style={styles.subTitle} testID={testIds.panelSubTitle} />
            )}
            <KRText i18nKey={footnote} style={styles.footnote} testID={testIds.panelFootnote} />
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * Hiding the overflow lets the card's rounded corners cut the picture, which has none of its own.
 * The row wraps, so a long footnote can move below the subtitle.
 */
const styles = StyleSheet.create({
  panel: { borderRadius: 10, overflow: 'hidden' },
  picture: { width: '100%', height: 200 },
  body: { marginTop: 7, marginHorizontal: 19, marginBottom: 19 },
  title: { ...Fonts.type.bold, fontSize: 24, marginBottom: 7 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  subTitle: { fontSize: 16, paddingTop: 3 },
  footnote: { ...Fonts.type.bold, fontSize: 16 },
});
