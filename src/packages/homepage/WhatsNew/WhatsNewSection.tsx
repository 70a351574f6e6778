/*
 * Draws a titled row of offer cards that snaps sideways, or the caller's children in place of all
 * of it. The section puts the chosen height into a context, so whatever is drawn inside, children
 * included, can read matching sizes without a prop. Its props go on whole to the row, which hands
 * the loading state and the account id to each card. Once loading is over, an error replaces the
 * row with a retry card while the header stays.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { navigationHolder } from '@/packages/foundation/navigation/navigationHolder';
import { snapsTo } from '@/packages/foundation/services/snapping';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { useTheme } from '@/packages/foundation/themes';
import { ErrorCard } from '../ErrorCard/ErrorCard';
import { SIDE } from '../layout';
import { SectionTitle } from '../SectionTitle/SectionTitle';
import { HomepageTestIds } from '../testIds';
import { getCardSizes, isFullHeightContext } from './fullHeight';
import { WhatsNewCard, type WhatsNewCardProps } from './WhatsNewCard';

/**
 * The part of a card that differs from offer to offer; the loading state, the primary account id
 * and the test id are the same along the row, so the row adds them itself.
 */
export type WhatsNewCardData = Pick<
  WhatsNewCardProps,
  'account' | 'backgroundImage' | 'content' | 'imageStyle' | 'points'
>;

export interface WhatsNewProps {
  /** While loading, each is drawn as a placeholder. */
  cards?: WhatsNewCardData[];
  isLoading?: boolean;
  isFullHeight?: boolean;
  hasError?: boolean;
  /**
   * Reached only through the error card, so it has no effect while cards or children are shown.
   */
  handleTryAgainPress?: () => void;
  /** Shown in place of the title and the cards. */
  children?: ReactNode;
  primaryAccountId?: number;
}

/**
 * The link to all offers needs more cards than this: three cards give none, four do.
 */
const SHORT_LIST = 3;

/** From the start of one card to that of the next, as a share of the window's width. */
const PITCH_SHARE = 0.88;

function Header({ hasMore }: { hasMore: boolean }) {
  useCatalogueVersion();
  const { tryAgainColor } = useTheme().colors;
  // A host that draws a title of its own gives this one no text.
  const hasTitle = Translator.translate('whats_new_title') !== '';
  return (
    <View style={styles.header}>
      {hasTitle && (
        <SectionTitle i18nKey="whats_new_title" testID={HomepageTestIds.WhatsIsNewTitle} />
      )}
      {hasMore && (
        <Touchable
          role="button"
          slop={8}
          onPress={() => navigationHolder.instance?.navigate('WhatsNew')}
          style={styles.seeAll}
        >
          <KRText i18nKey="whats_new_cta_title" style={[styles.link, { color: tryAgainColor }]} />
        </Touchable>
      )}
    </View>
  );
}

function Cards({ cards = [], isLoading, primaryAccountId }: WhatsNewProps) {
  const { width } = useWindowDimensions();
  // In a window 400 wide the pitch is 352, which leaves room for the start of the next card. The
  // same number sets the width of each place and the snapping step; if they differed, cards would
  // drift from the snapping points as one swipes on.
  const pitch = width * PITCH_SHARE;
  const { props, listStyle, itemStyle } = snapsTo(pitch, 'x', SIDE);
  return (
    <ScrollView
      {...props}
      horizontal
      scrollEnabled={!isLoading}
      showsHorizontalScrollIndicator={false}
      style={listStyle}
      contentContainerStyle={styles.list}
    >
      {cards.map((card, position) => (
        <View key={position} style={[styles.place, { width: pitch }, itemStyle]}>
          <WhatsNewCard
            {...card}
            isLoading={isLoading}
            primaryAccountId={primaryAccountId}
            testID="whatsNewCard"
          />
        </View>
      ))}
    </ScrollView>
  );
}

/** A row of offers to swipe through. */
export function WhatsNewSection(props: WhatsNewProps) {
  // A missing list counts as empty, and an empty row has no placeholders, as these are drawn per
  // card given.
  const { cards = [], isLoading, isFullHeight = false, hasError, children } = props;
  // Only null or undefined children fall back to the header and the row; a child of false still
  // replaces them and shows nothing.
  return (
    <isFullHeightContext.Provider value={isFullHeight}>
      {children ?? (
        <View>
          <Header hasMore={!hasError && !isLoading && cards.length > SHORT_LIST} />
          {hasError && !isLoading ? (
            <ErrorCard
              withCardShadow
              message="whats_new_error_message"
              onPress={props.handleTryAgainPress}
              errorCardContainerStyle={{ height: getCardSizes(isFullHeight).error }}
            />
          ) : (
            <Cards {...props} />
          )}
        </View>
      )}
    </isFullHeightContext.Provider>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  seeAll: { marginLeft: 'auto', marginRight: SIDE, marginBottom: 16 },
  link: { fontSize: 16, lineHeight: 32 },
  list: { paddingLeft: SIDE, paddingRight: 4 },
  place: { alignItems: 'flex-start' },
});
