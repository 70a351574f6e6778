/*
 * Draws one tile as a radio button, with a title and, where given, a smaller line below it. It
 * keeps no state: a press only reports the tile's index, and the mark moves when the parent passes
 * a new isActive.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';

interface OptionProps {
  /** Catalogue keys. */
  mainTitle: string;
  subTitle?: string;
  isActive?: boolean;
  /**
   * Counted from 0, unlike the positions in SelectedOptions.
   */
  index: number;
  selectOption?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  mainTitleTextStyle?: StyleProp<TextStyle>;
  subTitleTextStyle?: StyleProp<TextStyle>;
}

/** One tile of a choice. */
export function Option({ mainTitle, subTitle, isActive = false, index, ...props }: OptionProps) {
  const { activeColor, optionBorderColor } = useTheme().colors;
  // false when the tile is not chosen; style arrays skip such entries.
  const weight = isActive && Fonts.type.bold;
  // The tile is at least 82 high with a subtitle and 48 without. The caller's containerStyle comes
  // last and so wins.
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      dims={false}
      onPress={() => props.selectOption?.(index)}
      style={[
        styles.tile,
        { minHeight: subTitle ? 82 : 48, borderColor: isActive ? activeColor : optionBorderColor },
        isActive && styles.active,
        props.containerStyle,
      ]}
      testID={FrameworkTestKeys.OptionTouchableContainer}
    >
      <KRText
        i18nKey={mainTitle}
        style={[styles.title, weight, !!subTitle && styles.titleAbove, props.mainTitleTextStyle]}
        testID={FrameworkTestKeys.OptionMainTitle}
      />
      {!!subTitle && (
        <KRText
          i18nKey={subTitle}
          style={[styles.subtitle, weight, props.subTitleTextStyle]}
          testID={FrameworkTestKeys.OptionSubTitle}
        />
      )}
    </Touchable>
  );
}

/**
 * Border and padding add up to 4 in both states, 1 + 3 and 2 + 2, so the thicker border does not
 * shift the texts or resize the tile.
 */
const styles = StyleSheet.create({
  tile: {
    borderRadius: 5,
    borderWidth: 1,
    padding: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  active: { borderWidth: 2, padding: 2 },
  title: { fontSize: 18, lineHeight: 25, textAlign: 'center' },
  titleAbove: { marginTop: 5 },
  subtitle: { fontSize: 14, lineHeight: 18, marginTop: 8, textAlign: 'center' },
});
