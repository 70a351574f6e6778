/*
 * Lays out the devices tab of a product in one of two ways. A TV gets a card with picture, name
 * and password reset, then its linked devices under a header of their own; other products get the
 * linked devices straight under the tab's header. Feature flags hide the password button and the
 * lists separately.
 */
import { Image, StyleSheet, View } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { Images } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { Translator } from '@/packages/foundation/services/translator';
import type { ProductTabProps } from '../data/productAssetInfo';
import { ProductCard } from '../ProductCard';
import { ServiceCardHeader } from '../ServiceCardHeader';
import { CardButton } from './CardButton';
import { LinkedDevices } from './LinkedDevices';

export function DeviceTabContent({
  productAssetInfo: { serviceNumber, productConsumptionData: product },
}: ProductTabProps) {
  const canChangePassword = useFeatureFlag(FeatureFlagEnum.EPC_9022_KRTV_PASSWORD_CHANGE);
  const showsDevices = useFeatureFlag(FeatureFlagEnum.EPC_9022_KRTV_LINKED_DEVICE);
  const { openModal } = useModalOpener();
  const header = (
    <ServiceCardHeader title="device_screen_title" subtitle="devices_screen_subtitle" />
  );

  // Only a TV has a password and an app.
  if (product?.subscriptionType !== SubscriptionType.KrtvSubscription) {
    // A product that has not loaded lands here too, since undefined is not the TV type; the hooks
    // above have already run by then, as React requires of each render.
    return (
      <>
        {header}
        {showsDevices && <LinkedDevices serviceNumber={serviceNumber} />}
      </>
    );
  }
  return (
    <>
      {header}
      <ProductCard>
        <View style={styles.frame}>
          <Image source={Images.krtvDevices} resizeMode="contain" style={styles.picture} />
        </View>
        <KRGText i18nKey={product?.productDetails.name} QMA12H3Bold />
        {canChangePassword && (
          <CardButton
            id="s"
            iconLeftName="icPasswordKey"
            title={Translator.translate('devices_reset_password')}
            onPress={() => openModal(ModalEnum.RESET_PASSWORD, { serviceNumber })}
          />
        )}
      </ProductCard>
      {showsDevices && (
        <>
          <ServiceCardHeader title="devices_linked_title" subtitle="devices_linked_subtitle" />
          <LinkedDevices serviceNumber={serviceNumber} />
        </>
      )}
    </>
  );
}

/**
 * The ratio fixes the height before the picture is drawn: in a card 350 wide the frame is 280 by
 * 160, and contain fits the picture inside without cropping.
 */
const styles = StyleSheet.create({
  frame: { width: '80%', aspectRatio: 7 / 4, alignSelf: 'center' },
  picture: { width: '100%', height: '100%' },
});
