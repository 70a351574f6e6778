import { useState } from 'react';
import {
  Image,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageProps,
} from 'react-native';

import { envDevContent } from '@/core/config/buildType';
import { findPicture, Images, Metrics, useTheme } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { PlatformUtils } from '@/packages/foundation/services/platformUtils';
import { Translator } from '@/packages/foundation/services/translator';
import { BoxView, type BoxViewProps } from './BoxView';
import { DeveloperLinks } from './DeveloperLinks';

interface ScreenViewProps extends Omit<BoxViewProps, 'onLayout'> {
  mainBanner: ImageProps['source'];
  /** The large icon over the banner, by its name among the app's images. */
  iconName?: string;
  showClose?: boolean;
  onClose?: () => void;
}

/** A whole screen: a picture, and a box that reaches over it from below. */
export function ImageWithOverlapBoxScreenView({
  mainBanner,
  iconName,
  showClose = false,
  onClose,
  ...box
}: ScreenViewProps) {
  const { screenBackgroundColor } = useTheme().colors;
  const window = useWindowDimensions();
  const [boxHeight, setBoxHeight] = useState<number>();
  const insets = useInsets();
  const closeTop = Math.max(CLOSE_TOP, insets.top);
  // The white cross can be seen on the banner only, so the box leaves it that much.
  const highestTop = showClose ? closeTop + CLOSE_SIZE + 10 : insets.top;
  const bannerHeight =
    boxHeight === undefined ? 0 : Math.max(window.height - boxHeight - insets.bottom, highestTop);
  const icon = placeIcon(bannerHeight);

  return (
    <View style={styles.screen} testID="ImageWithOverlapBoxScreenViewContainer">
      <View style={[styles.banner, { height: bannerHeight }]}>
        <Image
          source={mainBanner}
          style={{
            width: window.width,
            height: Math.max(window.width * BANNER_SHAPE, bannerHeight + Metrics.modalRadius),
          }}
          testID="ImageWithOverlapBoxScreenViewBannerImage"
        />
      </View>
      {iconName && (
        <Icon
          name={findPicture(Images, iconName)}
          size={icon.size}
          style={[styles.icon, { top: icon.top, left: (window.width - icon.size) / 2 }]}
          testID="ImageWithOverlapBoxScreenViewIcon"
        />
      )}
      {envDevContent(<DeveloperLinks />, null)}
      <ScrollView
        alwaysBounceVertical={false}
        style={[
          styles.box,
          {
            backgroundColor: screenBackgroundColor,
            maxHeight: window.height - BOX_BOTTOM - highestTop,
          },
        ]}
        contentContainerStyle={{ paddingBottom: Metrics.modalRadius + insets.bottom }}
        testID="ImageWithOverlapBoxScreenViewItemsContainer"
      >
        <BoxView {...box} onLayout={({ nativeEvent }) => setBoxHeight(nativeEvent.layout.height)} />
      </ScrollView>
      {showClose && (
        <Touchable
          role="button"
          aria-label={Translator.translate('top_up_quick_action_close_button_text')}
          slop={10}
          onPress={onClose}
          style={[styles.close, { top: closeTop }]}
          testID="screen_close_button"
        >
          <Icon name={Images.icCloseWhite} size={CLOSE_SIZE} />
        </Touchable>
      )}
    </View>
  );
}

/** The height of all banners for their width. They reach down behind the box. */
const BANNER_SHAPE = 1163 / 1080;

const ICON_SIZE = 200;

/** A phone that leaves little of the banner to see has a smaller icon in the middle of it. */
function placeIcon(bannerHeight: number) {
  const top = bannerHeight / 2 - 50;
  return top + ICON_SIZE <= bannerHeight
    ? { size: ICON_SIZE, top }
    : { size: 0.6 * bannerHeight, top: 0.2 * bannerHeight };
}

const CLOSE_SIZE = 25;
const CLOSE_TOP = 40;
/** The round corners at the bottom lie beyond the screen. */
const BOX_BOTTOM = PlatformUtils.isIPhoneDeviceWithNotch() ? -35 : -15;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  banner: { position: 'absolute', top: 0, left: 0, width: '100%' },
  icon: { position: 'absolute' },
  box: {
    position: 'absolute',
    width: '100%',
    bottom: BOX_BOTTOM,
    borderRadius: Metrics.modalRadius,
  },
  close: { position: 'absolute', right: 20, width: CLOSE_SIZE, height: CLOSE_SIZE },
});
