import { View } from 'react-native';

import { SectionTitle } from '../SectionTitle/SectionTitle';
import { HomepageTestIds } from '../testIds';
import { Texts, UsageInfo } from './bodies';
import { highlightsGrid } from './HighlightFrame';
import { HighlightsCard, type HighlightCardConfig } from './HighlightsCard';

interface HighlightsProps {
  cards: HighlightCardConfig[];
  /** Gets the position of the card that failed. */
  onTryAgain?: (index: number) => void;
}

const Grid = ({ cards, onTryAgain }: HighlightsProps) => (
  <View>
    <SectionTitle i18nKey="dashboard_highlights_title" testID={HomepageTestIds.HighlightsTitle} />
    <View style={highlightsGrid}>
      {cards.map((card, index) => (
        <HighlightsCard
          key={index}
          {...card}
          index={index}
          onTryAgain={() => onTryAgain?.(index)}
        />
      ))}
    </View>
  </View>
);

/** A titled grid of cards that load and fail one by one, with two ready-made bodies. */
export const Highlights = Object.assign(Grid, { Texts, UsageInfo });
