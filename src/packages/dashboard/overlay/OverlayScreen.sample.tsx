/*
 * Shows OverlayScreen with a title bar, a picture and both buttons, and sends each of the three
 * actions to the sample's report function.
 */
import { getThemeImages } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { useTheme } from '@/packages/foundation/themes';
import { OverlayScreen } from './OverlayScreen';

export const TwoButtons: Sample = ({ report }) => {
  const images = getThemeImages(useTheme().name);
  return (
    <OverlayScreen
      visible
      withHeaderTitle
      headerTitle="app_name"
      closeIcon={images.ic_overlay_close}
      centerImage={images.warning}
      headerKey="app_error_title"
      descriptionKey="app_error_description"
      okButtonText="app_error_button"
      cancelButtonText="spoken_back"
      onClose={report('onClose')}
      onProceed={report('onProceed')}
      onCancel={report('onCancel')}
    />
  );
};
// The overlay lies absolutely over its parent, so its content gives that parent no height.
TwoButtons.fillsScreen = true;
