/*
 * Picks the text for a product that failed and hands it to DashboardErrorCard with the layout and
 * the retry handler.
 */
import type { TextStyle } from 'react-native';

import { Metrics } from '@/core/theme';
import { DashboardErrorCard } from '@/packages/framework/DashboardErrorCard/DashboardErrorCard';

interface ProductErrorCardProps {
  /**
   * The message inside `data` goes first: `{ message: 'A', data: { message: 'B' } }` shows B. Null
   * or undefined leads to the general text.
   */
  error?: { message?: string; data?: { message?: string } } | null;
  isVerticalLayout?: boolean;
  onTryAgain?: () => void;
  testID?: string;
}

const text: TextStyle = { textAlign: 'center', marginHorizontal: Metrics.baseMargin };

/** Fills the card of a product that failed to load. */
export function ProductErrorCard({
  error,
  isVerticalLayout = true,
  onTryAgain,
  testID = 'dashboard',
}: ProductErrorCardProps) {
  // The length of the general text follows the layout, so the long one is the default.
  const general = isVerticalLayout ? 'error_message_long' : 'error_message_short';
  return (
    <DashboardErrorCard
      errorText={error?.data ? error.data.message : (error?.message ?? general)}
      errorHandler={onTryAgain}
      isVerticalLayout={isVerticalLayout}
      isHorizontalLayout={!isVerticalLayout}
      errorDetailsTextStyle={text}
      accessibilityID={testID}
    />
  );
}
