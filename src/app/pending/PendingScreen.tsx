/*
 * Draws one placeholder for any route, and takes from the route's name what goes around it. On a
 * route that the bottom bar knows, it asks for the tray and, for a visitor, offers the way to the
 * login. On other routes it shows only the picture and the texts.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useShowTray } from '@/core/navigation/useShowTray';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { StatusView } from '@/packages/foundation/components/StatusView/StatusView';
import { screenNameToNavigationItemMap } from '../bottomBar/screenNameToNavigationItemMap';

const logIn = () => navigationAdapter.navigate('LoginByEmailScreen');

/** Stands on each route whose screen is still to come, and says so. */
export function PendingScreen() {
  const { colors } = useTheme();
  const { icToDoList } = useThemeImages();
  const { name } = useRoute();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  // WebViewScreen is ruled out by name before the lookup, so it gets neither tray nor login button
  // even if the map has an entry for it.
  const isMain = name !== 'WebViewScreen' && name in screenNameToNavigationItemMap;
  useShowTray(isMain);

  return (
    <View
      style={[styles.screen, { backgroundColor: colors.screenBackgroundColor }]}
      testID={`pending${name}`}
    >
      <StatusView
        image={icToDoList}
        title="pending_title"
        description="pending_text"
        primaryButtonProps={
          isMain && !isLoggedIn ? { title: 'dashboard_unlogged_btn_1', onPress: logIn } : undefined
        }
      />
    </View>
  );
}

/**
 * The space for the bottom bar is kept on every route, also where the tray isn't asked for, so the
 * content stands at the same height everywhere.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: Metrics.section,
    paddingBottom: Metrics.QMA12.bottomBarHeight,
  },
});
