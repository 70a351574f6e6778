import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme } from '@/packages/foundation/themes';
import { ErrorCard } from '../ErrorCard/ErrorCard';
import { CARD_RADIUS, cardShadow } from '../layout';

/** Free space at each side of the grid, and half of that between two cards. */
export const CARD_SIDE = 16;
export const CARD_GAP = 4;
export const CARD_HEIGHT = 122;

/** Lays out the cards. Without a margin at the right, a width that was rounded up cannot break a row. */
export const highlightsGrid: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  columnGap: 2 * CARD_GAP,
  marginLeft: CARD_SIDE,
};

export interface HighlightFrameProps {
  isHalfWidth?: boolean;
  isLoading?: boolean;
  loadingRows: ShimmerRow[];
  /** A catalogue key; the empty text is no error. */
  errorMessage?: string;
  onTryAgain?: () => void;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** A card of the grid, which shows its loader, its failure or its content. */
export function HighlightFrame(props: HighlightFrameProps) {
  const { isHalfWidth, isLoading, errorMessage, onTryAgain, style, testID } = props;
  const { cardBackgroundColor } = useTheme().colors;
  const { backgroundColor = cardBackgroundColor } = props;
  const window = useWindowDimensions();
  const width = isHalfWidth
    ? window.width / 2 - (CARD_SIDE + CARD_GAP)
    : window.width - 2 * CARD_SIDE;

  function drawInside() {
    if (isLoading) {
      return (
        <View style={styles.loading}>
          <Shimmer config={props.loadingRows} />
        </View>
      );
    }
    if (!errorMessage) return props.children;
    return (
      <ErrorCard
        message={errorMessage}
        onPress={onTryAgain}
        errorCardContainerStyle={styles.error}
        testID="errorCard"
      />
    );
  }

  return (
    <View style={[styles.card, { width, backgroundColor }, style]} testID={testID}>
      {drawInside()}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    marginBottom: 2 * CARD_GAP,
    borderRadius: CARD_RADIUS,
    overflow: 'hidden',
    ...cardShadow,
  },
  loading: { flex: 1, padding: 12, justifyContent: 'center' },
  error: { flex: 1, marginHorizontal: 0 },
});
