/*
 * Holds the parts that the roaming screens are built from: the frame with its buttons, the error
 * screen, the banner and the scrolling page. A screen puts its content, often a RoamingPage, into
 * RoamingFrame, or returns RoamingError in place of the frame. Every way out of them goes through
 * `goBack`.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics } from '@/core/theme';
import { ErrorScreen } from '@/core/ui/ErrorScreen/ErrorScreen';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';

export const goBack = () => navigationAdapter.goBack();

interface RoamingFrameProps {
  /** Begins the test ids of the buttons. */
  name: string;
  title?: string;
  /**
   * Shown unless the caller passes false.
   */
  showClose?: boolean;
  children: ReactNode;
}

/** The frame of the screens about travelling. Both of its buttons lead one step back. */
export const RoamingFrame = ({ name, showClose = true, ...screen }: RoamingFrameProps) => (
  <AppScreenContainer
    {...screen}
    showBack
    onBack={goBack}
    backButtonTestID={`${name}BackButton`}
    showClose={showClose}
    onClose={goBack}
    closeButtonTestID={`${name}CloseButton`}
  />
);

/**
 * Without `onRetry` the error screen gets no retry handler at all. What `onRetry` returns is
 * dropped, so a refetch that gives a promise fits.
 */
export const RoamingError = ({ onRetry }: { onRetry?: () => unknown }) => (
  <ErrorScreen
    onRetryPress={onRetry && (() => void onRetry())}
    onClose={goBack}
    onGoBackPress={goBack}
  />
);

interface BannerProps {
  source: ImageSourcePropType;
  height: number;
}

/**
 * The picture fills the full width at a fixed height, and `cover` crops what does not fit.
 */
export const Banner = ({ source, height }: BannerProps) => (
  <Image source={source} resizeMode="cover" style={{ width: '100%', height }} />
);

/** A scrolling column of sections, below a picture that reaches the edges. */
export const RoamingPage = ({
  banner,
  children,
}: {
  banner?: BannerProps;
  children: ReactNode;
}) => (
  <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
    {banner && <Banner {...banner} />}
    <View style={styles.sections}>{children}</View>
  </ScrollView>
);

/**
 * `flexGrow` on both levels lets short content fill the height of the screen, while longer content
 * still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  sections: {
    flexGrow: 1,
    padding: Metrics.QMA12.horizontalPadding,
    paddingBottom: Metrics.section,
    gap: Metrics.section,
  },
});
