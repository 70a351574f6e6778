/*
 * Asks for consent to offers, with a picture, a header and a description inside the shared consent
 * frame. The caller passes the callback that records the consent, and this modal hands it on
 * without calling it itself. It stores nothing of its own.
 */
import { StyleSheet, View } from 'react-native';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { ConsentModalView, serviceNumberToCorrectFormat } from './ConsentModalView';

export default function KROffersConsentModal({
  openModalParams: { isEuUser, serviceNumber, onConfirmButtonPress },
  closeModal,
}: ModalBodyProps<ModalEnum.KR_OFFERS_CONSENT>) {
  // The EU header needs both the flag and a service number to name. An EU user without a number
  // gets the general header, the same as everybody else.
  return (
    <ConsentModalView name="KROffersModal" onConfirm={onConfirmButtonPress} closeModal={closeModal}>
      <View style={styles.picture} testID="KROffersModalImageContainer">
        <Icon
          name={Images.icUnlockedRewardsRedHi}
          size={Metrics.icons.tripleLarge}
          testID="KROffersModalImage"
        />
      </View>
      <KRGText
        i18nKey={
          isEuUser && serviceNumber
            ? 'privacy_settings_kr_offers_modal_header_eu'
            : 'privacy_settings_kr_offers_modal_header'
        }
        translateOption={{ service: serviceNumberToCorrectFormat(serviceNumber) }}
        QMA12H3Bold
        testKey="KROffersModalHeader"
      />
      <KRGText i18nKey="privacy_settings_kr_offers_modal_description" QMA12InputTitle />
    </ConsentModalView>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
