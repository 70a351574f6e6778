/*
 * Draws a round touchable face and, when there is a text, a notification with a close button to
 * its right. It keeps no state: both presses are only passed on, so a notification stays until the
 * owner stops passing its text. An optional animated value fades between a ring around the face
 * and the count badge. The two buttons are siblings, so closing the notification does not also
 * press the face.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Colors } from '@/packages/foundation/themes';
import { badgeText } from '../layout';
import { PimoAssets } from './pimoAssets';

export const PIMO_WIDTH = 68;
/**
 * Half the width, 34, makes the square a circle and gives the wider bubble fully round ends.
 */
export const BORDER_RADIUS = PIMO_WIDTH / 2;
/**
 * Width of the face and the notification together; the notification gets what the face leaves, 288
 * - 68 = 220.
 */
export const OPEN_WIDTH = 288;

const CLOSE_SIZE = 14;

export interface PimoContentProps {
  /**
   * Undefined means no badge; 0 is still shown as one.
   */
  notificationCount?: number;
  /** A catalogue key. */
  notificationText?: string;
  /** Takes the place of the assistant's face. */
  imageUrl?: PictureSource;
  /** At 1 the face has a ring and no badge; it changes without a new render. */
  isActive?: Animated.Value;
  /**
   * Both callbacks are optional, and a press without one does nothing.
   */
  onPimoPress?: () => void;
  onNotificationClose?: () => void;
}

/** The assistant's face with its badge and its notification. */
export function PimoContent({
  notificationCount,
  notificationText,
  imageUrl = PimoAssets.pimo,
  isActive,
  onPimoPress,
  onNotificationClose,
}: PimoContentProps) {
  // The spoken labels below come from plain `Translator.translate` calls, so their words are those
  // current at the last render.
  useCatalogueVersion();
  // Ring and badge have opposite opacities: at 0.25 the ring is at 0.25 and the badge at 0.75.
  // Both are bound to the animated value itself, so they move together without React rendering.
  // Without `isActive` there is no ring, and the badge stays fully visible.
  return (
    <View style={styles.row}>
      <Touchable
        role="button"
        aria-label={Translator.translate('need_help_section_pimo')}
        dims={false}
        onPress={() => onPimoPress?.()}
        style={styles.square}
      >
        <Icon name={imageUrl} size={60} testID="pimoIcon" />
        {isActive && <Animated.View style={[styles.ring, { opacity: isActive }]} />}
        {notificationCount !== undefined && (
          <Animated.View
            style={[styles.badge, isActive && { opacity: Animated.subtract(1, isActive) }]}
          >
            <KRText style={styles.count} testID="notificationBadge">
              {badgeText(notificationCount)}
            </KRText>
          </Animated.View>
        )}
      </Touchable>
      {!!notificationText && (
        <View style={styles.notification}>
          <KRText i18nKey={notificationText} numberOfLines={2} style={styles.text} />
          <Touchable
            role="button"
            aria-label={Translator.translate('spoken_close')}
            slop={20}
            onPress={() => onNotificationClose?.()}
          >
            <Icon name={PimoAssets.close} size={CLOSE_SIZE} />
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * The badge's height, its radius of 7.5 and the count's line height of 15 belong together: they
 * keep the ends round and the digits vertically centred. A longer count widens the badge from its
 * minimum, leftwards, as its right edge is fixed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  square: {
    width: PIMO_WIDTH,
    height: PIMO_WIDTH,
    borderRadius: BORDER_RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {
    position: 'absolute',
    inset: 0,
    borderWidth: 2,
    borderRadius: BORDER_RADIUS,
    borderColor: Colors.krRed,
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: 3,
    minWidth: 15,
    height: 15,
    paddingHorizontal: 4,
    borderRadius: 7.5,
    backgroundColor: Colors.krRed,
  },
  count: { fontSize: 10, lineHeight: 15, textAlign: 'center', color: Colors.white },
  notification: {
    width: OPEN_WIDTH - PIMO_WIDTH,
    paddingLeft: 4,
    paddingRight: 20,
    flexDirection: 'row',
    alignItems: 'center',
  },
  text: { flex: 1, fontSize: 14, lineHeight: 18, color: Colors.blackFour },
});
