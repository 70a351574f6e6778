import { StyleSheet, View } from 'react-native';

import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { islandStyles } from './islandStyles';

/** What screens subtract from the window's height to centre a loader between header and tray. */
export const HEADER_HEIGHT = 60;
export const TRAY_COMPONENT_HEIGHT = 80;

/** The frame of screens that lie above the tray; their content keeps clear of it. */
export const TrayScreenContainer = ({
  headerContainerViewStyle,
  headerStyle,
  children,
  ...screen
}: KRScreenProps) => (
  <KRScreen
    shareIconContainerStyle={islandStyles.share}
    {...screen}
    headerContainerViewStyle={[headerContainerViewStyle, islandStyles.headerRow]}
    headerStyle={[styles.header, headerStyle]}
  >
    <View style={styles.body}>{children}</View>
  </KRScreen>
);

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  body: { flex: 1, paddingBottom: TRAY_COMPONENT_HEIGHT },
});
