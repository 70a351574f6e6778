/*
 * Lays out a picture, a heading and free content in a scroll view, followed by a bar of buttons
 * that does not scroll.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';

interface NoticeLayoutProps {
  picture: ReactNode;
  /** Catalogue key. */
  header: string;
  children?: ReactNode;
  buttons: ReactNode;
}

/** The body of a screen that explains one thing: it scrolls, and its buttons stay at the foot. */
export function NoticeLayout({ picture, header, children, buttons }: NoticeLayoutProps) {
  const { QMA12, backgroundColor } = useTheme().colors;
  // The parent lays out the two parts and must be a column of limited height: the scroll view then
  // gives way and the bar keeps its place.
  return (
    <>
      <ScrollView
        style={{ backgroundColor: QMA12.dashboardMainBackground }}
        contentContainerStyle={styles.page}
        tabIndex={0}
      >
        <View style={styles.picture}>{picture}</View>
        <KRGText i18nKey={header} QMA12H3Bold role="heading" textAlign="center" />
        {children}
      </ScrollView>
      <View style={[styles.buttons, { backgroundColor }]}>{buttons}</View>
    </>
  );
}

/**
 * A picture lower than 140 stands at the bottom of its box, next to the heading: one of 100 has 40
 * free above it.
 */
const styles = StyleSheet.create({
  page: { padding: 24, gap: 24 },
  picture: { minHeight: 140, alignItems: 'center', justifyContent: 'flex-end' },
  buttons: {
    padding: Metrics.QMA12.horizontalPadding,
    paddingBottom: Metrics.section,
    gap: Metrics.baseMargin,
  },
});
