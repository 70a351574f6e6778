/*
 * Renders the body of a modal from its props: a picture, then an optional header, description,
 * main button and secondary text action. The text keys go to the text components as they are, and
 * the header and description keys also go to useSpokenMessage. The picture is looked up by name
 * among the images of the current theme. The component keeps no state of its own and closes
 * nothing; a press only runs the callback that was passed in.
 */
import { Platform, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { findPicture, useThemeImages } from '@/core/theme/images';
import { PrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';

/**
 * ErrorModal and SuccessModal accept a Partial of this and supply id and iconName themselves, so a
 * new required field here also needs a default in both of them.
 */
export interface BasicModalViewProps {
  /** Test id, and the end of the test ids of the parts. */
  id: string;
  /** Name of the picture in the theme's registry. */
  iconName: string;
  /** The texts are catalogue keys. */
  header?: string;
  /**
   * On screen these serve the header alone, but for the spoken message they are merged with the
   * description's options.
   */
  headerTranslationOptions?: KRGTextProps['translateOption'];
  description?: string;
  descriptionTranslationOptions?: KRGTextProps['translateOption'];
  /** Each action shows only with both its title and its callback. */
  buttonTitle?: string;
  onButtonPress?: () => void;
  secondaryButtonTitle?: string;
  onSecondaryButtonPress?: () => void;
}

/** What a modal shows that only has something to say. */
export function BasicModalView({
  id,
  iconName,
  header,
  headerTranslationOptions,
  description,
  descriptionTranslationOptions,
  buttonTitle,
  onButtonPress,
  secondaryButtonTitle,
  onSecondaryButtonPress,
}: BasicModalViewProps) {
  const images = useThemeImages();
  const { textColorSix } = useTheme().colors;
  // Both texts share one options object here, and the later spread wins: { name: 'A' } for the
  // header and { name: 'B' } for the description reach the hook as 'B' alone. Options that use the
  // same key should therefore hold the same value. Leaving either set out is fine, since spreading
  // undefined adds nothing.
  useSpokenMessage(
    [header, description],
    { ...headerTranslationOptions, ...descriptionTranslationOptions },
    { isLive: false },
  );
  // The double negations below turn an empty text into false, which React renders as nothing; a
  // bare string directly inside a View is not allowed in React Native.
  return (
    <View testID={id} style={styles.body}>
      <View testID={`iconContainer-${id}`} style={styles.icon}>
        <Icon name={findPicture(images, iconName)} size={125} testID={`icon-${id}`} />
      </View>
      {!!header && (
        <KRGText
          i18nKey={header}
          translateOption={headerTranslationOptions}
          bold
          biggerText
          textAlign="center"
          style={styles.header}
          testKey={`header-${id}`}
        />
      )}
      {!!description && (
        <KRGText
          i18nKey={description}
          translateOption={descriptionTranslationOptions}
          regular
          lineHeight={20}
          textAlign="center"
          style={styles.line}
          testKey={`description-${id}`}
        />
      )}
      {!!buttonTitle && onButtonPress && (
        <PrimaryButton
          title={buttonTitle}
          onPress={onButtonPress}
          style={styles.button}
          textStyle={styles.buttonText}
          testID={`button-${id}`}
        />
      )}
      {!!secondaryButtonTitle && onSecondaryButtonPress && (
        <Touchable
          onPress={onSecondaryButtonPress}
          accessibilityRole="button"
          slop={13}
          style={styles.line}
          testID={`secondaryButton-${id}`}
        >
          <KRGText
            i18nKey={secondaryButtonTitle}
            link
            regular
            textAlign="center"
            color={textColorSix}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The line style serves both the description and the secondary action, so a change to its margin
 * moves both.
 */
const styles = StyleSheet.create({
  body: { paddingBottom: 55 },
  icon: { alignItems: 'center', marginTop: 53 },
  header: { marginTop: 33 },
  line: { marginTop: 20 },
  button: { width: '100%', alignSelf: 'center' },
  buttonText: { fontSize: Platform.OS === 'ios' ? 18.6 : 18 },
});
