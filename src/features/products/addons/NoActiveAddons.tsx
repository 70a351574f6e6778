/*
 * Tells the user that a number has no active add-ons, with an icon and texts in the middle of the
 * tab.
 */
import { View, type ViewStyle } from 'react-native';

import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';

/**
 * Takes the whole height that the parent leaves free. In a parent that doesn't stretch there would
 * be no spare height to centre in, and the content would sit at the top.
 */
const centred: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: Metrics.baseMargin,
};

/**
 * The icon comes from a hook, so the call has to stay inside the component, where it runs on each
 * render.
 */
export const NoActiveAddons = () => (
  <View style={centred}>
    <Icon
      name={useThemeImages().icBraceletOff}
      size={Metrics.icons.doubleLarge}
      testID="product_and_services_no_active_addons_icon"
    />
    <KRGText
      i18nKey="product_and_services_no_active_addons_title"
      h3
      bold
      textAlign="center"
      testKey="product_and_services_no_active_addons_title"
    />
    <KRGText
      i18nKey="product_and_services_no_active_addons_description"
      messageContent
      light
      textAlign="center"
      testKey="product_and_services_no_active_addons_description"
    />
    <ModalPrimaryButton
      title="product_and_services_no_active_addons_cta"
      testKey="product_and_services_no_active_addons_cta"
    />
  </View>
);
