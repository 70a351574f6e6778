import { StyleSheet, View } from 'react-native';

import { useBottomBarHeight } from '@/core/navigation/useBottomBarHeight';
import { useShowTray } from '@/core/navigation/useShowTray';
import { useTheme } from '@/core/theme';
import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { islandStyles } from './islandStyles';

interface AppScreenContainerProps extends Omit<
  KRScreenProps,
  'containerStyle' | 'shareIconContainerStyle'
> {
  /** Shows the bottom bar or tray with the screen; otherwise it is hidden. */
  withBottomBar?: boolean;
}

/** The frame of the app's own screens. */
export function AppScreenContainer({
  withBottomBar = false,
  headerContainerViewStyle,
  children,
  ...screen
}: AppScreenContainerProps) {
  useShowTray(withBottomBar);
  // The room above the header is a border, so that the header's colour reaches the edge.
  const { tintColor } = useTheme().colors;
  const borderTopColor = StyleSheet.flatten(screen.headerStyle)?.backgroundColor ?? tintColor;
  // The scaffold keeps clear of the system's bar already.
  const marginBottom = useBottomBarHeight() - useInsets().bottom;
  return (
    <KRScreen
      {...screen}
      containerStyle={[islandStyles.screen, { borderTopColor }]}
      headerContainerViewStyle={[headerContainerViewStyle, islandStyles.headerRow]}
      shareIconContainerStyle={islandStyles.share}
    >
      <View style={[styles.body, withBottomBar && { marginBottom }]}>{children}</View>
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
});
