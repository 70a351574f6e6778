/*
 * Draws placeholder bars for one section of an application's details. The configs are built from
 * plain numbers outside the component, so a render only picks among them by the type it is given:
 * a title bar comes first, then one card, one line with a divider, or two narrow cards side by
 * side. The cards take their frame from useCardStyles, as the real details card does, so the page
 * changes little when the content arrives.
 */
import { StyleSheet, View } from 'react-native';

import type { ShimmerShape } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useCardStyles } from '../../shared/cardStyles';

/**
 * A numeric enum whose first member is 0, so a type has to be compared with === and not tested for
 * truth.
 */
export enum LICENCE_DETAILS_SHIMMERING_TYPES {
  LICENCE_DETAILS,
  MORE_INFO,
  RELATED_PRODUCTS,
}
const { LICENCE_DETAILS, MORE_INFO, RELATED_PRODUCTS } = LICENCE_DETAILS_SHIMMERING_TYPES;

/**
 * Pairs each shape with a top margin of 12, which spaces the bars of a config without a margin in
 * every shape.
 */
const rows = (...shapes: ShimmerShape[]) =>
  shapes.map((main) => ({ main, style: { marginTop: 12 } }));

/**
 * A function, unlike the other configs, because the width of the title depends on the section: 172
 * for the licence details and 186 for the other two.
 */
const titleLoadingConfig = (width: number) => rows(bar(width, 25, { marginVertical: 16 }));

/**
 * The 296 above the first bar matches the height of the picture in ProductDetailsCard, so the bars
 * begin about where its texts do. Change the two together.
 */
const cardLoadingConfig = rows(
  bar(135, 12.5, { marginTop: 296 }),
  bar(186, 25),
  bar(136, 12.5),
  bar('100%', 38.4, { borderRadius: 5 }),
);

const moreInfoItemConfig = rows(bar('100%', 16, { marginBottom: 16 }));

const horizontalCardsLoadingConfig = rows(
  bar(108.3, 25, { borderRadius: 25, marginBottom: 60 }),
  bar(33.3, 33.3, { borderRadius: 5 }),
  bar(108, 12.5),
  bar('100%', 12.5),
  bar('100%', 12.5),
  bar(61.5, 12.5),
);

/** The shape of one section of an application's details. */
export function LicenceDetailsLoading({ type }: { type: LICENCE_DETAILS_SHIMMERING_TYPES }) {
  const { card, divider } = useCardStyles();
  return (
    <View testID="LicenceDetailsLoadingScreen">
      <Shimmer config={titleLoadingConfig(type === LICENCE_DETAILS ? 172 : 186)} />
      {type === LICENCE_DETAILS && (
        <View style={[card, styles.card]}>
          <Shimmer config={cardLoadingConfig} />
        </View>
      )}
      {type === MORE_INFO && (
        <>
          <Shimmer config={moreInfoItemConfig} />
          <View style={divider} />
        </>
      )}
      {type === RELATED_PRODUCTS && (
        <View style={styles.row}>
          {[0, 1].map((place) => (
            <View key={place} style={[card, styles.card, styles.narrow]}>
              <Shimmer config={horizontalCardsLoadingConfig} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Two cards of 250 and the gap of 12 need 512 across; on a narrower screen the row cuts off what
 * sticks out, as overflow is hidden.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingBottom: 16 },
  row: { flexDirection: 'row', gap: 12, overflow: 'hidden' },
  narrow: { width: 250 },
});
