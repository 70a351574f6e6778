/*
 * Shows an icon, a text and a single button that opens the self-care page for the contact number
 * and closes the modal. No success callback is handed over, so nothing here reacts to how the
 * visit to that page ends.
 */
import { View } from 'react-native';

import { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { useOpenKRIDWebview } from '../useOpenKRIDWebview';
import { styles } from './styles';

/** Sends a user without a contact number to where they can add one; there is no other way out. */
export default function MissingMSISDNModal({ closeModal }: ModalBodyProps) {
  const { icMobileSvg } = useThemeImages();
  // The undefined stands where SecondFANotMatchingMSISDNModal passes its success callback. The
  // false reaches the web view screen as webviewNavigation.
  const openPage = useOpenKRIDWebview(KRIDWebviewRoutes.CHANGE_MSISDN, undefined, false);

  // Both steps happen in the same press; the modal does not stay open until the page is done.
  function addNumber() {
    openPage();
    closeModal();
  }

  return (
    <View style={styles.content}>
      <Icon name={icMobileSvg} size={Metrics.icons.tripleLarge} />
      <KRGText QMA12H3Bold textAlign="center" i18nKey="missing_MSISDN_modal_header" />
      <KRGText
        QMA12ModalDescription
        textAlign="center"
        i18nKey="missing_MSISDN_modal_description"
      />
      <ModalPrimaryButton
        title="missing_MSISDN_modal_button"
        testKey="missingMSISDNModalButton"
        onPress={addNumber}
      />
    </View>
  );
}
