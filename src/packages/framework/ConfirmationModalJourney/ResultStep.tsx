/*
 * Draws the end of the journey, good or bad, from a picture, texts and up to two buttons. The
 * journey supplies the picture and the press handlers, while the configuration supplies the texts
 * and the look of the buttons. The description is rendered here and not passed as a string, so
 * that further lines can follow it.
 */
import { StyleSheet, View } from 'react-native';

import type { KRButtonProps } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import {
  StatusView,
  type StatusViewProps,
} from '@/packages/foundation/components/StatusView/StatusView';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { lastButton } from '../ConfirmationQuickAction/RenderConfirmationBody';
import { stepHeight } from './stepHeight';

interface ExtraText {
  /** Catalogue key. */
  key: string;
  placeHolders?: KRTextProps['placeHolders'];
  /**
   * 19 when left out, the same distance as between title and description.
   */
  marginTop?: number;
}

export interface ResultStepConfig {
  /** Catalogue keys. */
  title?: string;
  description?: string;
  descriptionPlaceHolders?: KRTextProps['placeHolders'];
  /** Further lines under the description. */
  extraTexts?: ExtraText[];
  /** Each button shows only with its properties. */
  primaryButtonProps?: KRButtonProps;
  secondaryButtonProps?: KRButtonProps;
}

interface ResultStepProps extends ResultStepConfig {
  /**
   * A still image or an animation: the journey uses a warning image for failure and an animated
   * tick for success.
   */
  picture: Pick<StatusViewProps, 'image' | 'lottieProps'>;
  /**
   * Takes the place of any `onPress` in the button's properties. Whoever renders this step has to
   * call the configured one if it should run.
   */
  onPrimaryPress: () => void;
  onSecondaryPress: () => void;
}

/** How the journey ended. */
export function ResultStep({
  picture,
  title,
  description,
  descriptionPlaceHolders,
  extraTexts = [],
  primaryButtonProps,
  onPrimaryPress,
  secondaryButtonProps,
  onSecondaryPress,
}: ResultStepProps) {
  const color = useTheme().colors.text.primary;
  // The order of the spreads matters: a configured style replaces `lastButton`, but a configured
  // `onPress` loses to the handler. The primary button gets `lastButton` only when no secondary
  // one follows it.
  const primary = {
    ...(!secondaryButtonProps && { style: lastButton }),
    ...primaryButtonProps,
    onPress: onPrimaryPress,
  };
  // Built even without a configuration, but handed on only if there is one, so a missing
  // configuration means no button.
  const secondary = { style: lastButton, ...secondaryButtonProps, onPress: onSecondaryPress };
  return (
    <StatusView
      {...picture}
      title={title}
      renderDescription={() => (
        <View>
          {!!description && (
            <KRText
              i18nKey={description}
              placeHolders={descriptionPlaceHolders}
              style={[styles.description, { color }]}
            />
          )}
          {extraTexts.map(({ key, placeHolders, marginTop = 19 }) => (
            <KRText
              key={key}
              i18nKey={key}
              placeHolders={placeHolders}
              style={[styles.extraText, { marginTop }]}
            />
          ))}
        </View>
      )}
      primaryButtonProps={primaryButtonProps && primary}
      secondaryButtonProps={secondaryButtonProps && secondary}
      textStyles={{ textContainer: styles.texts, title: [styles.title, { color }] }}
      containerStyle={stepHeight}
    />
  );
}

/**
 * `texts` grows into the free height and centres its lines there; its negative top margin pulls
 * the block 53 up towards the picture.
 */
const styles = StyleSheet.create({
  texts: { flexGrow: 1, justifyContent: 'center', marginTop: -53, paddingBottom: 16 },
  title: { ...Fonts.type.bold, fontSize: 24 },
  description: { fontSize: 16, lineHeight: 21, textAlign: 'center', marginTop: 19 },
  extraText: { fontSize: 16, lineHeight: 20, textAlign: 'center', marginHorizontal: 9 },
});
