import { View, type ViewStyle } from 'react-native';

import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';

const KEY = 'product_and_services_no_active_addons';

const centred: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: Metrics.baseMargin,
};

export const NoActiveAddons = () => (
  <View style={centred}>
    <Icon
      name={useThemeImages().icBraceletOff}
      size={Metrics.icons.doubleLarge}
      testID={`${KEY}_icon`}
    />
    <KRGText i18nKey={`${KEY}_title`} h3 bold textAlign="center" testKey={`${KEY}_title`} />
    <KRGText
      i18nKey={`${KEY}_description`}
      messageContent
      light
      textAlign="center"
      testKey={`${KEY}_description`}
    />
    <ModalPrimaryButton title={`${KEY}_cta`} testKey={`${KEY}_cta`} />
  </View>
);
