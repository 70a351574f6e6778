/*
 * Shows the KRID terms in a modal. A linked page opens as a screen, so openPage first closes all
 * modals, and closing the page goes back and opens them again.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener, type ModalBodyProps } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectTermsAndConditionsAccepted } from '@/core/store/selectors/termsAndConditions';
import { store } from '@/core/store/store';
import type { WebRoute } from '@/core/website/webRoutes';
import { TermsText } from './TermsText';
import { KRIDTermsConditions } from './termsTexts';

export default function TermsConditionsContentModal({
  closeAllModals,
}: ModalBodyProps<ModalEnum.TERMS_CONDITIONS_CONTENT>) {
  const { openModal } = useModalOpener();

  function onWebviewClose() {
    navigationAdapter.goBack();
    // Read when the page closes, not when it was opened. While the terms are not accepted, their
    // modal is reopened before this one, so that the text is the last to open.
    if (!selectTermsAndConditionsAccepted(store.getState()))
      openModal(ModalEnum.TERMS_AND_CONDITIONS);
    openModal(ModalEnum.TERMS_CONDITIONS_CONTENT);
  }

  function openPage(route: WebRoute) {
    closeAllModals();
    navigationAdapter.navigate('WebViewScreen', {
      route,
      showTrayOnClose: false,
      onClose: onWebviewClose,
    });
  }

  return <TermsText terms={KRIDTermsConditions} onOpenPage={openPage} />;
}
