/*
 * Lays out a box from top to bottom: a heading in two colours, one BoxItem for each entry, a
 * primary button and an optional secondary link. It keeps no state, and passes presses and its
 * measured layout straight to the callbacks of the caller. ImageWithOverlapBoxScreenView derives
 * the height of its banner from that layout.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { BoxItem, type BoxItemContent } from './BoxItem';
import { TwoColorsHeader } from './TwoColorsHeader';

/** All texts are catalogue keys. */
export interface BoxViewProps {
  /** Ends the test ids of the box. */
  name: string;
  /**
   * Titles have to differ from one another, since each is also the React key of its row.
   */
  items: BoxItemContent[];
  /**
   * Shown in this order as one paragraph. TwoColorsHeader puts a non-breaking blank after each of
   * the first two.
   */
  header: { blackHeader1?: string; redHeader?: string; blackHeader2?: string };
  primaryButtonTitle: string;
  onButtonPress: () => void;
  /**
   * `boldText` follows `normalText` in the same paragraph, joined by a non-breaking blank.
   */
  secondaryButtonTitle?: { normalText: string; boldText?: string };
  onSecondaryButtonPress?: () => void;
  /**
   * True when left out, yet the link needs `secondaryButtonTitle` as well: without one nothing is
   * drawn.
   */
  withSecondaryButton?: boolean;
  /**
   * Measures the outermost view, so the height includes the padding of 20 above and 40 below the
   * content.
   */
  onLayout?: ViewProps['onLayout'];
}

/** A heading, rows with icons and what the user can do about it. */
export function BoxView({
  name,
  items,
  header,
  primaryButtonTitle,
  onButtonPress,
  secondaryButtonTitle,
  onSecondaryButtonPress,
  withSecondaryButton = true,
  onLayout,
}: BoxViewProps) {
  const { textColorSix } = useTheme().colors;
  return (
    <View style={styles.box} onLayout={onLayout} testID={`BoxView-${name}`}>
      <TwoColorsHeader
        header={{
          blackText1: header.blackHeader1,
          redText: header.redHeader,
          blackText2: header.blackHeader2,
        }}
      />
      <View style={styles.items}>
        {items.map((item, index) => (
          <BoxItem {...item} key={item.title} index={index} />
        ))}
      </View>
      <KRButton
        title={primaryButtonTitle}
        onPress={onButtonPress}
        testID={`BoxView-primaryButton-${name}`}
      />
      {withSecondaryButton && secondaryButtonTitle && (
        <Touchable
          role="button"
          slop={Metrics.baseMargin}
          onPress={onSecondaryButtonPress}
          style={styles.secondary}
          testID={`BoxView-secondaryButton-${name}`}
        >
          <KRGText regular underline textAlign="center" color={textColorSix}>
            {Translator.translate(secondaryButtonTitle.normalText).trim()}
            {secondaryButtonTitle.boldText && (
              <KRGText regular underline bold color={textColorSix}>
                {`\u00a0${Translator.translate(secondaryButtonTitle.boldText)}`}
              </KRGText>
            )}
          </KRGText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 20, paddingBottom: 40 },
  items: { marginTop: 22 },
  secondary: { marginTop: 20 },
});
