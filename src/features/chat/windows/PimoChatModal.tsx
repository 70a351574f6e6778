/*
 * Draws the chat inside a sheet that a modal host provides: a coloured header with the close
 * button, the conversation below it, and the assistant's face laid over both. It keeps no state of
 * its own. Closing goes straight to the host's `closeModal`, and `setConfig` carries the theme's
 * colour back to the host.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { ModalBodyProps } from '@/core/modals/useModal';
import { Colors, Images, useTheme } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { PimoConversationView } from '../conversation/PimoConversationView';

/** The chat as a sheet, as high as the screen and the keyboard allow. */
export default function PimoChatModal({ closeModal, setConfig }: ModalBodyProps) {
  // Follows a turned or resized window. The full height is only an upper bound, as `flexShrink`
  // lets the view give way in a lower host.
  const { height } = useWindowDimensions();
  const { backgroundColor, dashboardMainBackground } = useTheme().colors.QMA12;

  // The sheet shows below its content, where it keeps clear of the system's bar.
  const paintSheet = useEffectEvent((color: string) =>
    setConfig({ customGradientBackgroundColors: [color, color] }),
  );
  // Runs before the screen is painted, so the colour is asked for ahead of the first frame. The
  // effect depends on the colour alone: a new `setConfig` from the host does not run it again,
  // which could otherwise go round in circles. The colour is given twice because a gradient with
  // two equal ends is plain.
  useLayoutEffect(() => paintSheet(dashboardMainBackground), [dashboardMainBackground]);

  // The face comes last so that it is drawn over the header and the conversation.
  return (
    <View style={[styles.window, { height }]}>
      <LinearGradient
        colors={[Colors.QMA12.darkRed, Colors.QMA12.red2]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.header}
      >
        <Touchable
          role="button"
          aria-label={Translator.translate('spoken_close')}
          slop={10}
          onPress={closeModal}
          style={styles.close}
          testID="PimoModalCloseBtn"
        >
          <Icon name={Images.icCloseWhite} size={22} />
        </Touchable>
      </LinearGradient>
      <PimoConversationView />
      <View style={[styles.face, { backgroundColor }]}>
        <Icon name={Images.icPimoEmojiDefault} size={70} />
      </View>
    </View>
  );
}

/**
 * Without `as const` the values would widen to `string`, which the style types refuse.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The face reaches from 8 to 80, so with a header of 56 its lower 24 hang over the conversation.
 * Its radius is half its size, which makes it a circle.
 */
const styles = StyleSheet.create({
  window: { flexShrink: 1 },
  header: {
    height: 56,
    alignItems: 'flex-end',
    justifyContent: 'center',
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  close: { ...centred, width: 24, height: 24, marginRight: 12 },
  face: {
    ...centred,
    position: 'absolute',
    top: 8,
    left: 16,
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 4,
    borderColor: Colors.QMA12.darkRed,
  },
});
