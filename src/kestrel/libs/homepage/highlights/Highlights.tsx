/*
 * Draws an optional title and a grid of cards, filling in for each card what the section knows and
 * the card leaves open. Test ids are built from the position in the array, so the order in which
 * the caller passes the cards decides both place and id.
 */
import { View } from 'react-native';

import { highlightsGrid } from '@/packages/homepage/Highlights/HighlightFrame';
import { SectionTitle } from '@/packages/homepage/SectionTitle/SectionTitle';
import { HighlightsCard, type CardLine, type HighlightsCardConfig } from './HighlightsCard';
import { HighlightsTexts } from './HighlightsTexts';

interface HighlightsProps {
  cards: HighlightsCardConfig[];
  /** A catalogue key. */
  sectionTitle?: string;
  /** Both count for the cards that say nothing of their own. */
  sectionErrorMessage?: string;
  /**
   * A card's own value wins unless it is null or undefined: a card with isLoading false stays out
   * of a loading section, and an empty errorMessage keeps the section's message away.
   */
  sectionIsLoading?: boolean;
  testID?: string;
}

/**
 * An absent line stays undefined, so the card draws no header or footer for it. The caller's
 * object is copied, not changed.
 */
const withTestIds = (line: CardLine | undefined, name: string, position: number) =>
  line && { ...line, iconTestID: `${name}Icon${position}`, textTestID: `${name}Title${position}` };

const Grid = ({
  cards,
  sectionTitle,
  sectionErrorMessage,
  sectionIsLoading,
  testID,
}: HighlightsProps) => (
  <View>
    {!!sectionTitle && <SectionTitle i18nKey={sectionTitle} testID="highlightsTitleText" />}
    <View style={highlightsGrid} testID={testID}>
      {cards.map((card, position) => (
        <HighlightsCard
          {...card}
          key={position}
          header={withTestIds(card.header, 'highlightsCard', position)}
          footer={withTestIds(card.footer, 'highlightsCardFooter', position)}
          isLoading={card.isLoading ?? sectionIsLoading}
          errorMessage={card.errorMessage ?? sectionErrorMessage}
          testID={`highlightsCard${position}`}
          bodyTestID={`highlightsCardMiddleSectionTitle${position}`}
        />
      ))}
    </View>
  </View>
);

/** Tiles in rows: two half-wide ones, or a wide one, to a row. */
export const Highlights = Object.assign(Grid, { Texts: HighlightsTexts });
