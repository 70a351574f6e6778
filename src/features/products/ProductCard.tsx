import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { Metrics } from '@/core/theme';
import { BasicCard } from '@/core/ui/CardSections/BasicCard';

const content: ViewStyle = {
  paddingHorizontal: Metrics.QMA12.horizontalPadding,
  gap: Metrics.mainContentPadding,
};

/** The card of the tabs, whose rows keep their distance by themselves. */
export const ProductCard = ({ children }: { children: ReactNode }) => (
  <BasicCard containerStyle={content}>{children}</BasicCard>
);
