/*
 * Wraps one text, looked up by key, in a touchable with the role of a button. Properties not meant
 * for the text go to the touchable, where they can replace the role and the slop of 11 but not the
 * test id, which is written after them.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

interface LabelProps extends Omit<TouchableProps, 'children'> {
  title: string;
  placeHolders?: KRTextProps['placeHolders'];
  /**
   * Merged after the base style, so a `fontSize` given here replaces the 16.
   */
  textStyle?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  /** Test id of the text. */
  secondLabelTestId?: string;
}

/** A line of text that can be pressed. */
export const Label = ({
  title,
  placeHolders,
  textStyle,
  allowFontScaling,
  secondLabelTestId = testIds.labelText,
  ...rest
}: LabelProps) => (
  <Touchable role="button" slop={11} {...rest} testID={testIds.labelTO}>
    <KRText
      i18nKey={title}
      placeHolders={placeHolders}
      allowFontScaling={allowFontScaling}
      style={[styles.textStyle, textStyle]}
      testKey={secondLabelTestId}
    />
  </Touchable>
);

const styles = StyleSheet.create({ textStyle: { fontSize: 16, lineHeight: 22 } });
