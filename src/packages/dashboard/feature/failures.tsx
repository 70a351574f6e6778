/*
 * Two stateless substitutes for content that failed to load. Each fills a shared screen component
 * with catalogue keys and test ids and hands the press of its one button on to onRetry. The
 * handler is optional in both, so a press without one does nothing. ConnectionError passes no
 * onCancel, which keeps OverlayContent from drawing a second button.
 */
import { StyleSheet, View } from 'react-native';

import { ErrorScreen } from '@/packages/foundation/components/ErrorScreen/ErrorScreen';
import { getThemeImages } from '@/packages/foundation/images';
import { useTheme } from '@/packages/foundation/themes';
import { OverlayScreen } from '../overlay/OverlayScreen';
import { overlayImage } from './layout';

/** Takes the place of the whole dashboard until the host takes it away. */
export function ConnectionError({ onRetry }: { onRetry?: () => void }) {
  // Looked up by theme name on each draw, so the icons follow a change of theme.
  const images = getThemeImages(useTheme().name);
  return (
    <View style={styles.screen} testID="dashboardOverlayScreen">
      <OverlayScreen
        visible
        headerKey="app_error_title"
        descriptionKey="app_error_description"
        okButtonText="app_error_button"
        onProceed={() => onRetry?.()}
        centerImage={images.ic_WarningHiLight_Theme}
        imageStyle={overlayImage}
        closeIcon={images.ic_overlay_close}
        iconAccessabilityLabel="warningIcon"
        titleAccessabilityLabel="errorTitle"
        descriptionAccessabilityLabel="errorDesc"
        primaryBtnAccessabilityLabel="actionButton"
      />
    </View>
  );
}

/** Takes the place of the cards, under the banner. */
export const LoadingError = ({ onRetry }: { onRetry?: () => void }) => (
  <ErrorScreen
    text="dashboard_loading_error_message"
    textButton="dashboard_loading_error_try_again_button"
    onPress={() => onRetry?.()}
    descAccessibilityLabel="DBErrorDescription"
    tryAgainAccessibilityLabel="DBErrorTryAgainText"
    testID="dashboardErrorScreen"
  />
);

/**
 * OverlayScreen is laid absolutely over its parent and gives it no height, so this view has to
 * take the room itself.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
