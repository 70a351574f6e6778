import { ALLOWED_DEEP_LINK_MODALS_MAP } from '@/core/modals/linkModals';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { fromLink } from './deepLink';
import type { OpenTarget } from './executeAction';

/** Opens the modals that links may open; a user who must log in first sees the modal after that. */
export function useLinkModalOpener(): OpenTarget {
  const { openModal } = useModalOpener();
  return (target, link) => {
    const params = fromLink(link);
    const allowed = ALLOWED_DEEP_LINK_MODALS_MAP.get(target);
    if (!allowed) return;
    if (allowed.withAuthorization && !selectIsLoggedIn(store.getState())) {
      navigationAdapter.navigate('LoginByEmailScreen', {
        signingSuccessfulModalName: allowed.modal,
        params,
      });
    } else {
      openModal(allowed.modal, params);
    }
  };
}
