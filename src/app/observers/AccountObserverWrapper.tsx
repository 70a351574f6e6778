import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { loadLater } from '@/packages/foundation/services/loadLater';

const AccountObserver = loadLater(() => import('./AccountObserver'));

/** Watches over the current account for as long as somebody is logged in. */
export const AccountObserverWrapper = () => useAppSelector(selectIsLoggedIn) && <AccountObserver />;
