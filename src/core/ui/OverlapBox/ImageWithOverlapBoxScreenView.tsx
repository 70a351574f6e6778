import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View, type ImageProps } from 'react-native';

import { envDevContent } from '@/core/config/buildType';
import { findPicture, Images, Metrics, useTheme } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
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
  const bannerHeight = boxHeight === undefined ? 0 : Math.max(window.height - boxHeight, 0);

  return (
    <View style={styles.screen} testID="ImageWithOverlapBoxScreenViewContainer">
      <View style={[styles.banner, { height: bannerHeight }]}>
        <Image
          source={mainBanner}
          style={styles.picture}
          testID="ImageWithOverlapBoxScreenViewBannerImage"
        />
      </View>
      {iconName && (
        <Icon
          name={findPicture(Images, iconName)}
          size={ICON_SIZE}
          style={[styles.icon, { top: bannerHeight / 2 - 50, left: (window.width - ICON_SIZE) / 2 }]}
          testID="ImageWithOverlapBoxScreenViewIcon"
        />
      )}
      <View
        style={[styles.box, { backgroundColor: screenBackgroundColor }]}
        testID="ImageWithOverlapBoxScreenViewItemsContainer"
      >
        <BoxView {...box} onLayout={({ nativeEvent }) => setBoxHeight(nativeEvent.layout.height)} />
      </View>
      {showClose && (
        <Touchable
          role="button"
          aria-label={Translator.translate('top_up_quick_action_close_button_text')}
          slop={10}
          onPress={onClose}
          style={styles.close}
          testID="screen_close_button"
        >
          <Icon name={Images.icCloseWhite} size={CLOSE_SIZE} />
        </Touchable>
      )}
      {envDevContent(<DeveloperLinks />, null)}
    </View>
  );
}

const ICON_SIZE = 200;
const CLOSE_SIZE = 25;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  banner: { position: 'absolute', top: 0, left: 0, width: '100%' },
  /** All banners have this shape, and reach down behind the box. */
  picture: { width: '100%', height: undefined, aspectRatio: 1080 / 1163 },
  icon: { position: 'absolute' },
  box: {
    position: 'absolute',
    width: '100%',
    bottom: PlatformUtils.isIPhoneDeviceWithNotch() ? -35 : -15,
    paddingBottom: Metrics.modalRadius,
    borderRadius: Metrics.modalRadius,
  },
  close: { position: 'absolute', top: 40, right: 20, width: CLOSE_SIZE, height: CLOSE_SIZE },
});
