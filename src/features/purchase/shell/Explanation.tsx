/*
 * Stacks a picture, a title, any number of paragraphs and one button, and leaves all decisions to
 * the caller. The texts are catalogue keys that KRGText translates, and the button does nothing
 * but call onPress.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { SPACE } from './layout';

interface ExplanationProps {
  picture: PictureSource;
  /** Catalogue keys. */
  title: string;
  /**
   * Shown in this order. Each key is also the React key of its paragraph, so the same one must not
   * come twice.
   */
  texts: string[];
  /**
   * Reaches the paragraphs but not the title, so values to fill in belong in the texts.
   */
  translateOption?: KRGTextProps['translateOption'];
  buttonTitle: string;
  onPress: () => void;
  /**
   * The entries of texts go by position: with two paragraphs and one ID, the second paragraph has
   * none.
   */
  testIDs: { button: string; picture?: string; title?: string; texts?: string[] };
}

/** What a modal has to say before the customer goes on. */
export const Explanation = ({ picture, title, texts, testIDs, ...props }: ExplanationProps) => (
  <View style={styles.view}>
    <Icon
      name={picture}
      size={Metrics.icons.doubleLarge}
      style={styles.picture}
      testID={testIDs.picture}
    />
    <KRGText i18nKey={title} biggerText bold textAlign="center" testKey={testIDs.title} />
    {texts.map((text, position) => (
      <KRGText
        key={text}
        i18nKey={text}
        translateOption={props.translateOption}
        biggerText
        thin
        textAlign="center"
        testKey={testIDs.texts?.[position]}
      />
    ))}
    <ModalPrimaryButton
      title={props.buttonTitle}
      onPress={props.onPress}
      style={styles.button}
      testKey={testIDs.button}
    />
  </View>
);

const styles = StyleSheet.create({
  view: { gap: SPACE, paddingTop: SPACE },
  button: { marginTop: 8 },
  picture: { alignSelf: 'center' },
});
