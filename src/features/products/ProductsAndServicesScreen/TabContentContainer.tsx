/*
 * Puts the content of a tab in a scroll view. With flexGrow short content still fills the visible
 * height, so a child can centre itself in it, while longer content scrolls.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';

import { Metrics } from '@/core/theme';

const content: ViewStyle = {
  flexGrow: 1,
  padding: Metrics.mainContentPadding,
  paddingBottom: Metrics.doubleSection,
};

export const TabContentContainer = ({ children }: { children?: ReactNode }) => (
  <ScrollView contentContainerStyle={content} showsVerticalScrollIndicator={false} tabIndex={0}>
    {children}
  </ScrollView>
);
