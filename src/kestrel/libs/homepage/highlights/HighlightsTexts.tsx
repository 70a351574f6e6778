import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Fonts, useTheme } from '@/core/theme';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { KRText } from '@/packages/foundation/components/KRText/KRText';

interface HighlightsTextsProps {
  /** Catalogue keys or finished texts; those after the first run on in a smaller size. */
  text: string | string[];
  /** Catalogue key of a text that trails the others. */
  customText?: string;
  /** One for all texts, or one for each. */
  textStyle?: TextStyle | TextStyle[];
  customTextStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  inverted?: boolean;
}

/** The large text in the middle of a tile. */
export function HighlightsTexts({
  text,
  customText,
  textStyle,
  customTextStyle,
  numberOfLines = 2,
  inverted = false,
}: HighlightsTextsProps) {
  const { primary } = useTheme().colors.text;
  const ink = { color: inverted ? Colors.cardBackground : primary };
  const [main, ...others] = [text].flat();
  const styleOf = (position: number) =>
    Array.isArray(textStyle) ? textStyle[position] : textStyle;
  const mainStyle = [styles.main, ink, styleOf(0)];

  return (
    <View style={[styles.row, !!customText && styles.wrapping]}>
      <FittedText i18nKey={main} numberOfLines={numberOfLines} style={mainStyle}>
        {others.length > 0 && (
          <>
            <KRText i18nKey={main} style={mainStyle} />
            {others.map((other, position) => (
              <KRText
                key={position}
                i18nKey={other}
                style={[styles.secondary, ink, styleOf(position + 1)]}
              />
            ))}
          </>
        )}
      </FittedText>
      {!!customText && (
        <KRText i18nKey={customText} style={[styles.secondary, ink, customTextStyle]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  // A trailing text that finds no room goes beneath the figure, which must not be cut.
  wrapping: { flexWrap: 'wrap', columnGap: 4 },
  main: { flexShrink: 1, fontSize: Fonts.size.h2 },
  secondary: { fontSize: Fonts.size.regular },
});
