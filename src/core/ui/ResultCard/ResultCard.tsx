/*
 * Draws a card with a picture, a title and a text, and below them up to two buttons. The `type`
 * chooses the picture alone; texts and callbacks come from the owner. When the card mounts, it
 * reports its view and hands its two texts to the screen reader hook, while later renders redraw
 * it without another report.
 */
import { memo, useEffect, useEffectEvent } from 'react';
import { View, type DimensionValue, type TextStyle, type ViewStyle } from 'react-native';

import { useThemeImages } from '@/core/theme/images';
import { PrimaryButton, SecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { useSpokenMessage } from './useSpokenMessage';

export interface ResultCardProps {
  type: 'success' | 'failure';
  title?: string;
  text?: string;
  descriptionTranslateOption?: KRTextProps['translateOption'];
  height?: DimensionValue;
  primaryBtnTitle?: string;
  /** Each button shows only with its callback. */
  onPressPrimaryBtn?: () => void;
  secondaryBtnTitle?: string;
  onPressSecondaryBtn?: () => void;
  /** Called once, for analytics. */
  onTrackView?: () => void;
}

const card: ViewStyle = { padding: 16, alignItems: 'center', justifyContent: 'space-between' };
/**
 * Takes the height that the buttons leave over, which keeps them at the foot when the owner gives
 * the card a fixed height.
 */
const body: ViewStyle = { flexGrow: 1, alignItems: 'center', justifyContent: 'center' };
const line: TextStyle = { marginHorizontal: 25, marginTop: 11.3, marginBottom: 23 };
/**
 * The card centres its children, so a block without a width of its own would shrink to its
 * content.
 */
const wide: ViewStyle = { width: '100%' };

/** The end of a payment or purchase: it went well, or it did not. */
export const ResultCard = memo(function ResultCard({
  type,
  title,
  text,
  descriptionTranslateOption,
  height = 'auto',
  primaryBtnTitle = '',
  onPressPrimaryBtn,
  secondaryBtnTitle = '',
  onPressSecondaryBtn,
  onTrackView,
}: ResultCardProps) {
  const { icWarningHi } = useThemeImages();
  // Reads the callback of the latest render, so the effect needs no dependency on it; as a
  // dependency, an inline function would be new at each render and report the view again.
  const track = useEffectEvent(() => onTrackView?.());
  useEffect(() => track(), []);
  useSpokenMessage([title, text], descriptionTranslateOption);

  // The test id is the same for both outcomes.
  return (
    <View style={[card, { height }]} testID="error-container">
      <View style={body}>
        {type === 'success' ? (
          <ThemedLottie type="tick" autoPlay lottieViewStyle={{ width: 110, height: 110 }} />
        ) : (
          <Icon name={icWarningHi} size={92} />
        )}
        <KRGText i18nKey={title} bold biggerText textAlign="center" style={line} />
        <KRGText
          i18nKey={text}
          translateOption={descriptionTranslateOption}
          biggerText
          textAlign="center"
          style={line}
        />
      </View>
      <View style={wide}>
        {onPressPrimaryBtn && (
          <PrimaryButton
            title={primaryBtnTitle}
            onPress={onPressPrimaryBtn}
            style={wide}
            testKey="PrimaryButton"
          />
        )}
        {onPressSecondaryBtn && (
          <SecondaryButton
            title={secondaryBtnTitle}
            onPress={onPressSecondaryBtn}
            style={wide}
            testKey="SecondaryButton"
          />
        )}
      </View>
    </View>
  );
});
