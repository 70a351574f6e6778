/*
 * Draws a titled row of application cards that scrolls sideways, and the placeholder shown while
 * such a row loads. An error replaces the cards with whatever the caller renders and also hides
 * the link to all applications. Row and placeholder share their section, row and card styles, so
 * the content keeps its place when loading ends. The section type changes the placeholder alone.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer, ShimmerWrapper } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { MarketplaceApplicationCard } from '../shared/MarketplaceApplicationCard';
import { cardShadowStyle } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { APPLICATIONS_SECTION_TYPES, type ApplicationCardData } from './applicationCards';
import { SectionTitle, SIDE, type CardOptions } from './listPieces';

/**
 * The card options that are not named here go to each card. They are spread after the card's data,
 * so an option wins over a data field of the same name.
 */
interface ApplicationsSectionProps extends CardOptions {
  /** Catalogue key. */
  title: string;
  /**
   * The ids serve as list keys and must be unique within a section.
   */
  data: ApplicationCardData[];
  /** How many cards show at most. */
  limit?: number;
  /**
   * Shown unless switched off, so a section without a target for the link has to pass false.
   */
  withSeeAll?: boolean;
  onSeeAllPress?: () => void;
  error?: { message?: string };
  /**
   * Called only when there is an error; without it a failed section is left with its title and
   * nothing below.
   */
  renderError?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A titled row of application cards that scrolls sideways. */
export function ApplicationsSection({
  title,
  data,
  limit,
  withSeeAll = true,
  onSeeAllPress,
  error,
  renderError,
  style,
  ...options
}: ApplicationsSectionProps) {
  // Without a limit, `slice(0, undefined)` returns all cards; a limit above their number does the
  // same.
  return (
    <View style={[styles.section, style]}>
      <View style={styles.titleRow}>
        <SectionTitle title={title} />
        {withSeeAll && !error && (
          <Touchable
            role="button"
            slop={13}
            onPress={onSeeAllPress}
            testID={SohoTestKeys.MarketplaceApplicationSectionSeeAllBtn}
          >
            <KRText i18nKey="soho_dashboard_applications_see_all" type="tertiary" />
          </Touchable>
        )}
      </View>
      {error ? (
        renderError?.()
      ) : (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={data.slice(0, limit)}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <MarketplaceApplicationCard {...item} {...options} containerStyle={styles.card} />
          )}
          contentContainerStyle={styles.cards}
        />
      )}
    </View>
  );
}

/**
 * Related applications get no bar on the right, as their section is shown without the link to all
 * applications.
 */
const headerLoadingConfig = (type: APPLICATIONS_SECTION_TYPES) => [
  {
    left: bar(186, 24),
    right: type === APPLICATIONS_SECTION_TYPES.RELATED ? null : bar(70, 12),
    containerStyle: { marginHorizontal: SIDE, marginBottom: 14 },
  },
];

/**
 * The first bar stands for the badge, with the gap below it, and the other four for lines of text.
 * Those take 12 each plus a margin of 12, so 96 in all. The gap is 78 for licences and 138
 * otherwise, which makes their placeholder 60 lower. The widest lines are 208 because the card of
 * 240 has a padding of 16 on both sides.
 */
const cardLoadingConfig = (type: APPLICATIONS_SECTION_TYPES) => [
  {
    left: bar(104, 24, {
      borderRadius: 24,
      marginBottom: type === APPLICATIONS_SECTION_TYPES.LICENCES ? 78 : 138,
    }),
  },
  ...[104, 208, 208, 59].map((width) => ({ left: bar(width, 12, { marginTop: 12 }) })),
];

/** The shape of such a section while it loads. */
export const ApplicationsSectionLoading = ({
  applicationSectionType: type,
}: {
  applicationSectionType: APPLICATIONS_SECTION_TYPES;
}) => (
  <View style={styles.section} testID="applications_section_loading">
    <Shimmer config={headerLoadingConfig(type)} />
    <View style={[styles.cards, styles.placeholders]}>
      {[0, 1].map((place) => (
        <ShimmerWrapper
          key={place}
          isLoading
          loadingConfig={cardLoadingConfig(type)}
          containerStyle={[styles.card, styles.placeholder]}
        />
      ))}
    </View>
  </View>
);

/**
 * The two placeholder cards stand in a plain row that cannot scroll, so `overflow` cuts off what
 * does not fit the screen. `SIDE` gives titles and cards the same distance from the edge.
 */
const styles = StyleSheet.create({
  section: { marginTop: 32 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginRight: SIDE,
  },
  cards: { padding: SIDE },
  card: { marginRight: 12.5 },
  placeholders: { flexDirection: 'row', overflow: 'hidden' },
  placeholder: { width: 240, padding: 16, borderRadius: 6.3, ...cardShadowStyle },
});
