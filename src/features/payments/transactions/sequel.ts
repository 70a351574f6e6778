import { FB_EVENTS, logFBEvent } from '@/core/analytics/facebookEvents';
import { getKRTVCartId } from '@/core/store/selectors/krtvPurchase';
import { getCartId } from '@/core/store/selectors/tariffPurchase';
import { clearStorage as clearTvPurchase } from '@/core/store/slices/krtvPurchase';
import { setOnboardingComplete } from '@/core/store/slices/login';
import { setPaymentEstablishmentDT } from '@/core/store/slices/repay';
import { clearStorage as clearTariffPurchase } from '@/core/store/slices/tariffPurchase';
import { clearStorage as clearUserCredentials } from '@/core/store/slices/userCredentials';
import { dispatch, store } from '@/core/store/store';
import type { Intent } from './intent';

/** These are bought on screens of their own, which have nothing more to offer afterwards. */
export const leadsHome = ({ kind }: Intent) => ['pack', 'tariff', 'tv'].includes(kind);

/** What a success changes on the phone, whether or not its dialog is still there. */
export function followSuccess(intent: Intent) {
  const { kind, serviceNumber = '', cartId, isReported } = intent;
  if (kind === 'repayment') {
    // The operator's books take a while to know of a payment; until then the phone remembers it.
    dispatch(setPaymentEstablishmentDT({ serviceNumber, dateTime: new Date().toISOString() }));
  }
  const purchases = {
    tariff: [getCartId, clearTariffPurchase] as const,
    tv: [getKRTVCartId, clearTvPurchase] as const,
  };
  if (kind === 'tariff' || kind === 'tv') {
    const [getId, clear] = purchases[kind];
    // By now the customer may be choosing something else.
    if (getId(store.getState()) === cartId) dispatch(clear());
    dispatch(setOnboardingComplete(true));
  }
  if (leadsHome(intent)) dispatch(clearUserCredentials());
  if (isReported) logFBEvent(FB_EVENTS.PAYMENT_SUCCESS);
}
