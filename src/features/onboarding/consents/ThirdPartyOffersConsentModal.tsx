/*
 * Asks for consent to third-party offers inside the shared consent frame, which runs the caller's
 * callback on agreement.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ConsentModalView, serviceNumberToCorrectFormat } from './ConsentModalView';

export default function ThirdPartyOffersConsentModal({
  openModalParams: { isEuUser, serviceNumber, onConfirmButtonPress },
  closeModal,
}: ModalBodyProps<ModalEnum.THIRD_PARTY_CONSENT>) {
  // The header and the first description are the same for everyone. EU users get one more
  // paragraph, which takes the formatted service number; here the flag alone decides, unlike in
  // the modal for the other offers, where the number counts too.
  return (
    <ConsentModalView
      name="ThirdPartyOffersModal"
      onConfirm={onConfirmButtonPress}
      closeModal={closeModal}
    >
      <KRGText
        i18nKey="privacy_settings_third_party_offers_modal_header"
        QMA12H3Bold
        testKey="ThirdPartyOffersModalHeader"
      />
      <KRGText i18nKey="privacy_settings_third_party_offers_modal_description" QMA12InputTitle />
      {isEuUser && (
        <KRGText
          i18nKey="privacy_settings_third_party_offers_modal_description_eu"
          translateOption={{ service: serviceNumberToCorrectFormat(serviceNumber) }}
          QMA12InputTitle
          testKey="ThirdPartyOffersModalEUDescription"
        />
      )}
    </ConsentModalView>
  );
}
