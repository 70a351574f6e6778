/*
 * Supplies the building blocks that lists of applications share: a heading, a dividing line and a
 * paged column of cards, all set in from the edges by the same margin. PagedCards leaves the
 * paging to PaginatedList and only says how one card is drawn.
 */
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { MarketplaceApplicationCard } from '../shared/MarketplaceApplicationCard';
import { PaginatedList } from '../shared/PaginatedList';
import type { ApplicationCardData } from './applicationCards';

export const SIDE = 16;

/** What every list of applications passes on to its cards. */
export interface CardOptions {
  onCardPress?: (id: string) => void;
  withFavIcon?: boolean;
}

export const SectionTitle = ({ title }: { title: string }) => (
  <View accessible role="heading" style={styles.titleBox}>
    <KRText i18nKey={title} style={styles.title} />
  </View>
);

export const Divider = () => (
  <View style={[styles.divider, { backgroundColor: useTheme().colors.borderColorThree }]} />
);

/**
 * The options inherited from CardOptions are spread after each card's data, so they win where
 * names coincide.
 */
interface PagedCardsProps extends CardOptions {
  /**
   * Each id serves as the React key, so ids must be unique within the list.
   */
  cards: ApplicationCardData[];
  showMoreLabel?: string;
}

/** Cards of full width, a page at a time. */
export const PagedCards = ({ cards, showMoreLabel, ...options }: PagedCardsProps) => (
  <PaginatedList
    data={cards}
    showMoreLabel={showMoreLabel}
    renderItem={(card) => (
      <MarketplaceApplicationCard
        key={card.id}
        {...card}
        {...options}
        containerStyle={styles.card}
      />
    )}
    style={styles.cards}
  />
);

const styles = StyleSheet.create({
  titleBox: { flexShrink: 1, marginHorizontal: SIDE },
  title: { ...Fonts.type.bold, fontSize: 24, lineHeight: 32 },
  divider: { height: 1, margin: SIDE },
  cards: { marginHorizontal: SIDE },
  card: { width: '100%', marginBottom: 16 },
});
