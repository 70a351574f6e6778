/*
 * Shows a message as a bordered box: a coloured band with an icon on top, the title and text
 * below. The type picks colour and icon together, and that one colour paints both band and border.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { AlertType, type Message } from '../model/paymentStateMessage';

/** A few words in a frame whose colour and icon say how much they matter. */
export function MessageView({ title, message, type }: Message) {
  const { alert, progressBar, cardBackgroundColor } = useTheme().colors;
  const { icCheckmark, icWarningFill, icInfoCircleFill } = useThemeImages();
  // Built on each render because the colours and icons come from theme hooks. A new AlertType
  // needs an entry here, or the destructuring fails on undefined.
  const { color, icon } = {
    [AlertType.Positive]: { color: progressBar.unlimited, icon: icCheckmark },
    [AlertType.Critical]: { color: alert.critical, icon: icWarningFill },
    [AlertType.Warning]: { color: alert.warning, icon: icInfoCircleFill },
    [AlertType.Informational]: { color: alert.informational, icon: icInfoCircleFill },
  }[type];
  return (
    <View style={[styles.box, { borderColor: color, backgroundColor: cardBackgroundColor }]}>
      <View style={[styles.band, { backgroundColor: color }]} testID="MessageView">
        <Icon name={icon} size={Metrics.icons.semiSmall} />
      </View>
      <View style={styles.texts}>
        {!!title && <KRGText i18nKey={title} messageContent bold />}
        {!!message && <KRGText i18nKey={message} messageContent />}
      </View>
    </View>
  );
}

/**
 * The band serves as the top edge, so the box has no top border, and overflow hidden clips the
 * band to the rounded corners.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderTopWidth: 0, borderRadius: 6.2, overflow: 'hidden' },
  band: { height: 36, alignItems: 'center', justifyContent: 'center' },
  texts: { gap: Metrics.textSpace, paddingVertical: Metrics.QMA12.verticalMargin },
});
