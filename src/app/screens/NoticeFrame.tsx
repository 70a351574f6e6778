import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';
import type { ComponentProps } from 'react';

import { Images, useTheme } from '@/core/theme';
import { ImageWithOverlapBoxScreenView } from '@/core/ui/OverlapBox/ImageWithOverlapBoxScreenView';

interface NoticeFrameProps extends Omit<
  ComponentProps<typeof ImageWithOverlapBoxScreenView>,
  'mainBanner'
> {
  testID: string;
}

/** The picture reaches up behind the status bar, and the box keeps clear of the lower bar itself. */
const edges: Edge[] = ['left', 'right'];

/** What the screens look like that keep the user from the app for a while. */
export function NoticeFrame({ testID, ...view }: NoticeFrameProps) {
  const { cardBackgroundColor } = useTheme().colors;
  return (
    <SafeAreaView
      edges={edges}
      style={[styles.screen, { backgroundColor: cardBackgroundColor }]}
      testID={testID}
    >
      <StatusBar barStyle="dark-content" translucent />
      <ImageWithOverlapBoxScreenView {...view} mainBanner={Images.outageBackground} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
