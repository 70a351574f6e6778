/*
 * Shows a title and under it a strip of cards that scrolls sideways, each a square with an icon
 * and a caption below. `useDiscoverItems` supplies the items with their press handlers, and the
 * section only lays them out.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Fonts, Metrics, useTheme } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { CARD_RADIUS, cardShadow, SIDE } from '@/packages/homepage/layout';
import { SectionTitle } from '@/packages/homepage/SectionTitle/SectionTitle';
import { useDiscoverItems, type DiscoverItem } from './useDiscoverItems';

function DiscoverCard({ icon, title, onPress, testID }: DiscoverItem & { testID: string }) {
  // Set at render time because it depends on the theme, while the style sheet below is created
  // once.
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  return (
    <Touchable
      role="button"
      onPress={onPress}
      style={styles.card}
      testID={`${testID}_card_container`}
    >
      <View style={[styles.tile, { backgroundColor }]} testID={`${testID}_image_container`}>
        <Icon name={icon} size={Metrics.images.large} testID={`${testID}_card_image`} />
      </View>
      <KRText i18nKey={title} style={styles.caption} testID={`${testID}_card_text`} />
    </Touchable>
  );
}

/**
 * The title serves as the key, so no two items may share one. The test ids count positions
 * instead: when the marketplace item comes first, the shop moves from `discover_card_0` to
 * `discover_card_1`.
 */
export const DiscoverSection = () => (
  <View>
    <SectionTitle i18nKey="discover_title" style={styles.title} testID="discover_card_title" />
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      testID="discover_list"
    >
      {useDiscoverItems().map((item, position) => (
        <DiscoverCard {...item} key={item.title} testID={`discover_card_${position}`} />
      ))}
    </ScrollView>
  </View>
);

const TILE = 96;
/**
 * A scroll view clips what reaches past its edge, so the strip is padded by this much at the top
 * for the shadow. The margin under the title is reduced by the same 4, which leaves the distance
 * to the cards unchanged.
 */
const SHADOW_ROOM = 4;

const styles = StyleSheet.create({
  title: { marginBottom: Metrics.QMA12.verticalMargin - SHADOW_ROOM },
  strip: { paddingHorizontal: SIDE, paddingTop: SHADOW_ROOM, gap: Metrics.QMA12.separator },
  card: { width: TILE, gap: Metrics.QMA12.separator },
  tile: {
    height: TILE,
    borderRadius: CARD_RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
    ...cardShadow,
  },
  caption: { fontSize: Fonts.size.medium, lineHeight: 18, textAlign: 'center' },
});
