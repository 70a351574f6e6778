/*
 * Draws the bottom sheet as a dialog: a translated title and a close button above whatever content
 * it is given. Visibility is latched, not followed: the first true `isVisible` mounts the sheet,
 * and from then on a false one does not remove it, so the `animation` style has to carry it out of
 * sight. The close button and the screen reader's escape gesture both end in the caller's
 * `toggleModal`, because the open state lives with the caller.
 */
import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { focusOn } from '../focus';
import { SHAPE_CLEARANCE } from '../layout';
import type { AnimatedStyle, TrayPlaceHolders } from '../types';

interface TrayModalProps {
  /** Once it has been true, hiding the sheet is left to `animation`. */
  isVisible?: boolean;
  title?: string;
  content?: ReactNode;
  toggleModal: () => void;
  /**
   * Height of the whole sheet; the top padding of `SHAPE_CLEARANCE` is taken out of it, not added
   * to it.
   */
  lottieViewHeight: number;
  animation?: AnimatedStyle;
  trayPlaceHolders?: TrayPlaceHolders;
  accessibilityID?: string;
}

/** The sheet that carries the open sub-tray. */
export function TrayModal({ isVisible = false, title = '', content, ...sheet }: TrayModalProps) {
  const { name, colors } = useTheme();
  const [isShown, setIsShown] = useState(isVisible);
  // Setting state while rendering makes React render again before anything is painted, so the
  // sheet loses no frame. The `!isShown` test is what keeps this from looping.
  if (isVisible && !isShown) setIsShown(true);
  // Stays below the hooks, so that their order is the same on a render that draws nothing. Missing
  // content unmounts the sheet at once, without an animation.
  if (!content || !isShown) return null;

  const heading = Translator.translate(title, sheet.trayPlaceHolders?.[title]);
  return (
    <Animated.View style={[styles.sheet, { height: sheet.lottieViewHeight }, sheet.animation]}>
      <View
        ref={focusOn}
        tabIndex={-1}
        role="dialog"
        aria-label={heading}
        onAccessibilityEscape={() => sheet.toggleModal()}
        style={styles.body}
        testID={`${sheet.accessibilityID ?? 'tray'}Sheet`}
      >
        <View style={styles.header}>
          <KRText style={[styles.title, { color: colors.textColorTwo }]}>{heading}</KRText>
          <Touchable
            role="button"
            aria-label={Translator.translate('spoken_close')}
            slop={12}
            onPress={() => sheet.toggleModal()}
            testID="trayClose"
          >
            <Icon name={getThemeImages(name).ic_close} size={24} />
          </Touchable>
        </View>
        {content}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: SHAPE_CLEARANCE },
  body: { flex: 1, outlineWidth: 0, outlineStyle: 'solid' },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingTop: 26 },
  title: { ...Fonts.type.bold, flex: 1, fontSize: 24, lineHeight: 30 },
});
