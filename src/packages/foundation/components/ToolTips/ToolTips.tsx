/*
 * Shows a full screen layer with one card at a time, run by the owner through the ref:
 * `updatePositions` hands over the targets' boxes and `toggleModal` opens or closes the layer. On
 * each render the current step's box and the measured card height go through `placeCard`, and a
 * step without a ready box shows no card. The card's button goes on and closes the tour after the
 * last step; a request to close goes back one step while a card shows.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Images } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';
import { FullScreenLayer } from '../FullScreenLayer/FullScreenLayer';
import { Icon } from '../Icon/Icon';
import { KRButton } from '../KRButton/KRButton';
import { KRText } from '../KRText/KRText';
import {
  Directions,
  placeCard,
  POINTER_SIZE,
  type TargetPosition,
  type TourStep,
} from './placement';

export { Directions };

type Positions = Partial<Record<string, TargetPosition>>;

export interface ToolTipsHandle {
  toggleModal(): void;
  /**
   * Replaces the whole set: a step left out of it loses its box.
   */
  updatePositions(positions: Positions): void;
}

interface ToolTipsProps {
  ref?: Ref<ToolTipsHandle>;
  steps: TourStep[];
  /** The same for every step. */
  title: string;
  buttonTitle: string;
  finishButtonTitle: string;
}

/** A guided tour: one card after another, each pointing at a part of the screen below. */
export function ToolTips({ ref, steps, title, buttonTitle, finishButtonTitle }: ToolTipsProps) {
  useCatalogueVersion();
  const styles = tourStyles(useTheme());
  const windowHeight = useWindowDimensions().height;
  const [isVisible, setVisible] = useState(false);
  const [currentStep, setCurrentStep] = useState(0);
  const [positions, setPositions] = useState<Positions>({});
  // 0 stands for a card that was not measured yet; `placeCard` keeps it outside the window until
  // `onLayout` reports its height, pointer included.
  const [cardHeight, setCardHeight] = useState(0);

  // Without a dependency list the handle is made anew on each render, so `toggleModal` sees the
  // current number of steps.
  useImperativeHandle(ref, () => ({
    // An empty list of steps keeps the layer closed.
    toggleModal: () => setVisible((was) => steps.length > 0 && !was),
    updatePositions: setPositions,
  }));

  const step = steps[currentStep];
  const target = step && positions[step.id];
  const isLast = currentStep === steps.length - 1;
  // The comparison is with false itself, so a box whose `isLoading` is undefined still waits.
  const place =
    step && target?.isLoading === false
      ? placeCard(step, target, cardHeight, windowHeight)
      : undefined;

  function moveTo(next: number) {
    // Applies to the next layout, so it has to come before the state changes.
    LayoutAnimation.easeInEaseOut();
    setCurrentStep(next);
  }

  function goOn() {
    // Runs on the last step too, before the tour closes.
    step?.onNext?.();
    if (!isLast) return moveTo(currentStep + 1);
    // The next opening then starts from the first card.
    setCurrentStep(0);
    setVisible(false);
  }

  // On the first step the request is ignored as long as a card shows, so the tour stays open.
  function goBack() {
    // A clear layer without a card has no button, and would lock the screen.
    if (!place) return setVisible(false);
    if (currentStep === 0) return;
    step?.onBack?.();
    moveTo(currentStep - 1);
  }

  return (
    <FullScreenLayer
      isVisible={isVisible}
      animationType="none"
      onRequestClose={goBack}
      aria-label={Translator.translate(title)}
    >
      {place && (
        <View
          style={[styles.box, { top: place.top }, place.isAbove && styles.reversed]}
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
          testID={testIds.toolTipsModalView}
        >
          <View
            style={[
              styles.pointer,
              { marginLeft: place.pointerLeft },
              place.isAbove && styles.turned,
            ]}
          >
            <Icon name={Images.toolTipIndicator} size={POINTER_SIZE} />
            <View style={styles.tip} />
          </View>
          <View style={styles.card}>
            <KRText i18nKey={title} style={styles.title} testID={testIds.toolTipsModalTitleText} />
            <KRText
              localize={false}
              i18nKey={step?.content}
              numberOfLines={2}
              accessibilityLiveRegion="polite"
              style={styles.text}
              testID={testIds.toolTipsModalContentText}
            />
            <View style={styles.footer}>
              <KRText style={styles.text} testID={testIds.toolTipsModalStepsText}>
                {`${currentStep + 1}/${steps.length}`}
              </KRText>
              <KRButton
                type="quaternary"
                title={isLast ? finishButtonTitle : buttonTitle}
                onPress={goOn}
                style={styles.button}
                testID={testIds.toolTipsModalButton}
              />
            </View>
          </View>
        </View>
      )}
    </FullScreenLayer>
  );
}

/**
 * The tip is a box without content: only its 10 point bottom border has a colour, which leaves a
 * triangle pointing up. For a card above its target, `reversed` puts the pointer below the card
 * and `turned` points it down.
 */
const tourStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    box: { position: 'absolute', left: 0, right: 0 },
    reversed: { flexDirection: 'column-reverse' },
    pointer: { width: POINTER_SIZE, alignItems: 'center', zIndex: 1 },
    turned: { transform: [{ rotate: '180deg' }] },
    tip: {
      borderLeftWidth: 10,
      borderRightWidth: 10,
      borderBottomWidth: 10,
      borderColor: Colors.transparent,
      borderBottomColor: colors.cardBackgroundColor,
    },
    card: {
      gap: 8,
      marginHorizontal: 12,
      padding: 16,
      borderRadius: 6,
      backgroundColor: colors.cardBackgroundColor,
      boxShadow: `0 2px 16px ${Colors.darkShadow}`,
    },
    title: { ...Fonts.type.bold, fontSize: 18, lineHeight: 24 },
    text: { fontSize: 16, lineHeight: 22 },
    footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    button: { minWidth: 104, paddingHorizontal: 16 },
  }),
);
