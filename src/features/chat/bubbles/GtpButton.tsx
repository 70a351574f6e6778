/*
 * Renders one button of a message, as a bare picture if it has an image and otherwise as a raised
 * row with its title and an optional hint. Both forms share the same press handler, which opens a
 * link or posts a message depending on the type of the action.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Images, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { pimoUrlParser } from '../protocol/configuration';
import { IGtpButtonActionTypeEnum, type ChatButton } from '../protocol/records';
import { toPictureAddress } from './addresses';
import { bubbleStyles } from './styles';
import type { ChatSurroundings } from './surroundings';
import { isLinkAction, useChatAction } from './usePimoLink';

/** An answer that the assistant offers. */
export function GtpButton({
  button: { title, displayText, image, action },
  urls,
  hidePimoModal,
}: ChatSurroundings & { button: ChatButton }) {
  const { raised, picture } = bubbleStyles(useTheme());
  const { icInfoCircle } = useThemeImages();
  // The value is resolved against the configured addresses first, so the handler works with the
  // final link or message. An IM_BACK action also hands over the title as the display text of the
  // posted message; other types hand over none.
  const press = useChatAction(
    { ...action, value: pimoUrlParser(action.value, urls) },
    hidePimoModal,
    action.type === IGtpButtonActionTypeEnum.IM_BACK ? title : undefined,
  );
  // Kept constant so that role stays the literal button, as the prop type asks, instead of
  // widening to string.
  const touchable = { role: 'button', onPress: press, testID: 'message-dialog-button' } as const;

  // A picture shows no words, so the title serves as its accessible label and displayText is left
  // out. It can be pressed just when its action opens a link; a titled button has no such limit.
  if (image) {
    return (
      <Touchable {...touchable} aria-label={title} disabled={!isLinkAction(action)}>
        <Image source={{ uri: toPictureAddress(image) }} resizeMode="contain" style={picture} />
      </Touchable>
    );
  }
  return (
    <Touchable {...touchable} style={[raised, styles.button]}>
      <View style={styles.row}>
        <KRGText pimoMessage style={styles.words}>
          {title}
        </KRGText>
        <Icon name={Images.icChevronRightRed} size={20} />
      </View>
      {!!displayText && (
        <View style={styles.tooltip} testID="dialog-button-tooltip">
          <Icon name={icInfoCircle} size={14} style={styles.mark} />
          <KRGText pimoTooltip style={styles.words}>
            {displayText}
          </KRGText>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center', padding: 8, borderRadius: 5 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  tooltip: { flexDirection: 'row', gap: 4 },
  mark: { marginTop: 3 },
  words: { flexShrink: 1 },
});
