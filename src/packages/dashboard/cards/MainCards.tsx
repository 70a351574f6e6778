/*
 * Lays out up to four cards, wraps each in a frame that can show an error, and reports the wide
 * card's view for the tooltips. The first two places demand a record of their own name, while the
 * last two accept a record with a non-empty name. The place sets the type of a card, and the type
 * in turn chooses the layout of its error.
 */
import { useEffect, useRef, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Metrics, useTheme } from '@/packages/foundation/themes';
import { PositionsProvider, TooltipsIds } from '@/packages/tray/tooltips/PositionsProvider';
import { cardEdge } from './cardEdge';
import { COMPONENT_NAMES } from './componentNames';
import { DashboardCard } from './DashboardCard';
import type { MainCardRecord } from './dashboardData';
import type { CardsLoading } from './loading';

export interface MainCard extends MainCardRecord {
  /** Draws the inside, and is given all fields of the card. */
  component: ComponentType<object>;
}

export interface MainCardsProps {
  mainCards: Partial<Record<'Card1' | 'Card2' | 'Card3' | 'Card4', MainCard>>;
  cardsLoading?: CardsLoading;
  hasShadow?: boolean;
  dashboardMainCardsContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Names other than these four find nothing here, so their view gets no test id.
 */
const testIds: Record<string, string> = {
  [COMPONENT_NAMES.MAIN]: 'DBmainCard',
  [COMPONENT_NAMES.SECONDARY]: 'DBsecCard1',
  [COMPONENT_NAMES.THIRD]: 'DBsecCard2',
  [COMPONENT_NAMES.FORTH]: 'DBsecCard3',
};

/**
 * The frame gets the fields without name, error and type, which are handed over separately, while
 * the content gets the whole card. An error object counts as a failure even when it is empty. Its
 * fields are spread first, so the layout chosen here wins over them.
 */
function MainCardItem({ component: Content, ...card }: MainCard) {
  const { name = '', error, type, ...frame } = card;
  const edge = cardEdge(useTheme());
  // Low cards lay their error out sideways; the others stack it.
  const isLow = type === 'addMore';
  return (
    <View testID={testIds[name]}>
      <DashboardCard
        {...frame}
        type={type}
        style={[edge, frame.style]}
        componentName={name}
        error={error}
        errorCardProps={{
          ...error,
          isVerticalLayout: !isLow,
          isHorizontalLayout: isLow,
          errorDetailsTextStyle: type !== 'main' && styles.smallError,
        }}
      >
        <Content {...card} />
      </DashboardCard>
    </View>
  );
}

/** A wide card, and under it a square one beside two low ones. */
export function MainCards({
  mainCards: { Card1, Card2, Card3, Card4 },
  cardsLoading = {},
  hasShadow,
  dashboardMainCardsContainerStyle,
}: MainCardsProps) {
  const mainCard = useRef<View>(null);
  // Has no dependency list, so it measures after each render, when the place of the card may have
  // changed. The ref is null while Card1 is not drawn. The measured view is marked as not
  // collapsable, so that Android keeps a native view for it.
  useEffect(() => {
    PositionsProvider.measure({
      id: TooltipsIds.MAIN_CARDS,
      ref: mainCard.current,
      isAbsolute: false,
    });
  });

  // The order of the props sets who wins: a record may replace hasShadow, but type and isLoading
  // come from the place, even when the flag is undefined.
  const draw = (card: MainCard, type: string, isLoading?: boolean) => (
    <MainCardItem hasShadow={hasShadow} {...card} type={type} isLoading={isLoading} />
  );

  // The double negations turn an empty name into false, so that no bare string becomes a child of
  // a View.
  return (
    <View style={[styles.cards, dashboardMainCardsContainerStyle]} testID="dashboardMainCardsView">
      {Card1?.name === COMPONENT_NAMES.MAIN && (
        <View ref={mainCard} collapsable={false} style={styles.main} testID="MainCard">
          {draw(Card1, 'main', cardsLoading.isLoadingMainCard)}
        </View>
      )}
      <View style={styles.row} testID="dashboardMainCardsSecondaryView">
        {Card2?.name === COMPONENT_NAMES.SECONDARY &&
          draw(Card2, 'sec', cardsLoading.isLoadingSecondaryCard)}
        <View style={styles.column} testID="dashboardMainCardsAddMoreView">
          {!!Card3?.name && draw(Card3, 'addMore', cardsLoading.isLoadingThirdCard)}
          {!!Card4?.name && (
            <View testID="dashboardMainCardsFourthView">
              {draw(Card4, 'addMore', cardsLoading.isLoadingFourthCard)}
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { paddingTop: 20, marginBottom: 10, gap: 12 },
  main: { alignSelf: 'center' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: Metrics.mainContentPadding,
  },
  column: { justifyContent: 'space-between', gap: 13 },
  smallError: { fontSize: 13, lineHeight: 15 },
});
