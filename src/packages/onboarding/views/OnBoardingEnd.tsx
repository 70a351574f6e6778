/*
 * Shows the closing texts and button, and tells the assistant where to stand beside them. The view
 * measures its own position after layout, and each new position sends fresh targets through the
 * controls. Those calls only store where to go; the movement is started elsewhere. While hidden,
 * it leaves an empty view in its place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts } from '@/packages/foundation/themes';
import { OnBoardingTestIds as ids } from '../testIds';
import type { PimoControls } from './OnBoardingPimo';

export interface OnBoardingEndProps extends Partial<PimoControls> {
  isVisible?: boolean;
  /** Catalogue keys. */
  title?: string;
  subTitle?: string;
  /** Shown in place of the assistant. */
  congratsIcon?: PictureSource;
  withPimo?: boolean;
  pimoXPosition?: number;
  /** By default the assistant stands a little above the view. */
  pimoYPosition?: number;
  /**
   * The size to reach by scaling, whatever size the assistant was first placed with.
   */
  pimoSize?: number;
  onPress?: () => void;
  /**
   * Takes the place of the view's own measuring, so the position stays 0. Give pimoYPosition along
   * with it if the assistant is shown.
   */
  onLayout?: ViewProps['onLayout'];
}

/** Congratulates the user and leads on. */
export function OnBoardingEnd({
  isVisible = false,
  title,
  subTitle,
  congratsIcon,
  withPimo,
  pimoXPosition = 30,
  pimoYPosition,
  pimoSize = 180,
  setPimoSize,
  setPimoX,
  setPimoY,
  onPress,
  onLayout,
}: OnBoardingEndProps) {
  const [position, setPosition] = useState(0);
  // A measured y of 640 sends the assistant to 540. The measured position is used when
  // pimoYPosition is missing or 0.
  const placePimo = useEffectEvent(() => {
    if (!withPimo) return;
    setPimoSize?.(pimoSize);
    setPimoX?.(pimoXPosition);
    setPimoY?.(pimoYPosition || position - 100);
  });

  // Runs first with position 0 and again once layout has reported the real one, so the last target
  // is the right one.
  useEffect(() => {
    if (isVisible) placePimo();
  }, [isVisible, position]);

  // Keeps the margin and padding, 100 in all, so the page holds some room for the view before it
  // appears. The key differs from the visible view's, so that one mounts afresh and reports its
  // layout.
  if (!isVisible) return <View key="room" style={styles.view} />;
  return (
    <View
      style={styles.view}
      onLayout={onLayout ?? (({ nativeEvent }) => setPosition(nativeEvent.layout.y))}
      testID={ids.OnBoardingEndContainer}
    >
      {!withPimo && congratsIcon && (
        <View style={styles.icon} testID={ids.OBcongratulationsIcon}>
          <Icon name={congratsIcon} size={146} testID={ids.CongratsIcon} />
        </View>
      )}
      <View style={styles.texts} testID={ids.InnerContainer}>
        <KRText
          i18nKey={title}
          role="heading"
          style={styles.title}
          testKey={ids.OBcongratulationsTitle}
        />
        <KRText i18nKey={subTitle} style={styles.subTitle} testKey={ids.OBreadyText} />
      </View>
      <KRButton
        title="onboarding_continue_label"
        onPress={onPress}
        style={styles.button}
        textStyle={styles.buttonText}
        testKey={ids.OBgetStartedButton}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { marginTop: 70, paddingBottom: 30 },
  icon: { position: 'absolute', right: -36, top: -23 },
  texts: { paddingLeft: 14 },
  title: { fontSize: 28, lineHeight: 36 },
  subTitle: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 24,
    lineHeight: 31,
    maxWidth: 260,
    marginTop: 10,
  },
  button: { marginLeft: 14, marginRight: 24, marginTop: 45 },
  buttonText: { fontSize: 18.7 },
});
