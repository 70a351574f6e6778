import type { TextStyle } from 'react-native';

import { Fonts, getThemeImages, type ThemeImages } from '@/core/theme';
import {
  GRADIENTS_PROPS,
  type HighlightsCardConfig,
} from '@/kestrel/libs/homepage/highlights/HighlightsCard';
import { HighlightsTexts } from '@/kestrel/libs/homepage/highlights/HighlightsTexts';

export interface Tile extends HighlightsCardConfig {
  priority: number;
  /** Keeps the place of a tile of which it is not known yet whether there is one. */
  isAwaited?: boolean;
}

/** The tiles of one source; nothing until it is known whether there are any. */
export type Tiles = Tile[] | undefined;

/** How far the reading of a tile's data has come. */
export interface SourceState {
  isLoading?: boolean;
  isError?: boolean;
  refetch?: () => unknown;
}

export interface TileSource extends SourceState {
  images: ThemeImages;
}

/** What every tile has: its place in the order, its width and the state of its data. */
export const baseTile = (priority: number, { isLoading, isError, refetch }: SourceState = {}) => ({
  priority,
  isHalfWidth: true,
  isLoading,
  errorMessage: isError ? 'error_general_title' : '',
  onTryAgain: () => void refetch?.(),
});

export const redLook = { gradientProps: GRADIENTS_PROPS, inverted: true };

/** The light icons, for red tiles. */
export const imagesOnRed = getThemeImages('dark');

export const textSizes = {
  amount: { fontSize: 32 },
  offer: { fontSize: 28 },
  sentence: { fontSize: 18, lineHeight: 20 },
  lead: { fontSize: 16, lineHeight: 20 },
} satisfies Record<string, TextStyle>;

/** A large figure, and what follows it in small letters. */
export const getAmountBody = (text: string, { inverted = false, trailing = '' } = {}) => (
  <HighlightsTexts
    text={text}
    customText={trailing}
    numberOfLines={1}
    textStyle={trailing ? { ...textSizes.amount, lineHeight: 32 } : textSizes.amount}
    inverted={inverted}
  />
);

export const renderTileBody = (text: string, inverted = false) => (
  <HighlightsTexts text={text} textStyle={textSizes.sentence} inverted={inverted} />
);

/** A line, and under it a bold one. */
export const renderTileWithBoldTextBody = (text: string, boldText: string) => (
  <>
    <HighlightsTexts text={text} numberOfLines={1} textStyle={textSizes.lead} />
    <HighlightsTexts
      text={boldText}
      numberOfLines={1}
      textStyle={{ ...textSizes.lead, ...Fonts.type.bold }}
    />
  </>
);
