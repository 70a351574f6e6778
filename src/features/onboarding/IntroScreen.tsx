/*
 * Draws the introduction that is shown before login and offers two ways on: buying a tariff or
 * logging in. The hooks at the top do the work besides drawing, such as bringing up the
 * agreements, checking the user's credentials and hiding the tray. The rest is handed as keys and
 * callbacks to a shared banner layout.
 */
import { StatusBar, StyleSheet, View } from 'react-native';

import { useTrackView } from '@/core/analytics/useTrackView';
import { directToLogin } from '@/core/navigation/directToLogin';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useShowTray } from '@/core/navigation/useShowTray';
import { Colors, Images, useTheme } from '@/core/theme';
import { ImageWithOverlapBoxScreenView } from '@/core/ui/OverlapBox/ImageWithOverlapBoxScreenView';
import { useAgreementModals } from './agreements/useAgreementModals';
import { useCheckUserCredentials } from './agreements/useCheckUserCredentials';

/**
 * Icons and texts are given by key, not as finished content, and appear in this order.
 */
const items = [
  {
    icon: 'icSim',
    title: 'intro_screen_step0_subtitle_unbound',
    description: 'intro_screen_step0_description_unbound',
  },
  {
    icon: 'icPause',
    title: 'intro_screen_step0_subtitle_freedom',
    description: 'intro_screen_step0_description_freedom',
  },
];

/** The first screen of the older layout, which introduces the digital subscription. */
export default function IntroScreen() {
  const { colors, name } = useTheme();
  useAgreementModals();
  useCheckUserCredentials();
  // This screen wants no tray, just like the onboarding that may follow it.
  useShowTray(false);
  useTrackView('Dashboard:Logout', { pageVirtual: 'form:Subscription benefits' });

  // The status bar is see-through so that the banner can reach beneath it. Its symbols must then
  // contrast with the theme: light ones on dark, dark ones otherwise.
  return (
    <View
      style={[styles.screen, { backgroundColor: colors.screenBackgroundColor }]}
      testID="introScreenContainer"
    >
      <StatusBar
        translucent
        backgroundColor={Colors.transparent}
        barStyle={name === 'dark' ? 'light-content' : 'dark-content'}
      />
      <ImageWithOverlapBoxScreenView
        name="IntroScreen"
        mainBanner={Images.dashboardBanner}
        header={{
          blackHeader1: 'intro_screen_step0_title_part1',
          redHeader: 'intro_screen_step0_title_part2',
          blackHeader2: 'intro_screen_step0_title_part3',
        }}
        items={items}
        primaryButtonTitle="intro_screen_buy_tariff"
        onButtonPress={() => navigationAdapter.navigate('TariffPurchaseScreen')}
        secondaryButtonTitle={{
          normalText: 'intro_screen_login_btn_part0',
          boldText: 'intro_screen_login_btn_part1',
        }}
        onSecondaryButtonPress={() => directToLogin()}
      />
    </View>
  );
}

/**
 * The screen fills its parent, and whatever reaches beyond its edges is cut off.
 */
const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
