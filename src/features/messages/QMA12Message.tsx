/*
 * Draws a message as a card that can be pressed as a whole, with a picture above its label and a
 * link text. The picture is the message's own if it has one and it loads, otherwise the given
 * default, otherwise the theme's.
 */
import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { ThemedSection } from '@/core/ui/CardSections/ThemedSection';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { getMessageImage, getMessageLabel, type Message } from '@/graphql/messages/messages';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';

interface QMA12MessageProps {
  message: Message;
  onPress: () => void;
  /** For a message without a picture of its own; by default the theme's. */
  defaultImage?: ImageSourcePropType;
}

export function QMA12Message({ message, onPress, defaultImage }: QMA12MessageProps) {
  const { icDefaultMessageImage, icChevronRightRed } = useThemeImages();
  const { hyperlinkFive } = useTheme().colors;
  // Set when loading fails, so the next render leaves out the address and falls back to a default.
  // If that image fails too, the value stays true and nothing renders in a loop.
  const [isPictureLost, setIsPictureLost] = useState(false);
  const uri = isPictureLost ? undefined : getMessageImage(message);

  return (
    <ThemedSection style={styles.card}>
      <Touchable role="button" onPress={onPress} style={styles.clipped}>
        <Image
          source={uri ? { uri } : (defaultImage ?? (icDefaultMessageImage as ImageSourcePropType))}
          onError={() => setIsPictureLost(true)}
          resizeMode="cover"
          style={styles.picture}
        />
        <View style={styles.panel}>
          <KRGText h4 bold>
            {getMessageLabel(message)}
          </KRGText>
          <View style={styles.link}>
            <KRGText i18nKey="messages_more_info" biggerText color={hyperlinkFive} />
            <Icon name={icChevronRightRed} size={Metrics.icons.small} />
          </View>
        </View>
      </Touchable>
    </ThemedSection>
  );
}

/**
 * The card has no side padding, so the picture reaches its edges. `clipped` repeats the card's
 * radius and hides the overflow, without which the picture's square corners would stick out.
 */
const styles = StyleSheet.create({
  card: { marginTop: 0, marginBottom: 16, paddingHorizontal: 0, borderRadius: Metrics.cardRadius },
  clipped: { borderRadius: Metrics.cardRadius, overflow: 'hidden' },
  picture: { width: '100%', height: 200 },
  panel: { padding: 16, gap: 16 },
  link: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
});
