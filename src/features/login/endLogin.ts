import { CHAT_URL } from '@/api/chat/chatCall';
import { deleteConversations } from '@/api/chat/deleteConversations';
import { resetCredential } from '@/api/gateway/credentials';
import { storeLoginResponse } from '@/api/oauth/storeLoginResponse';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { claimLog } from '@/core/logger/logFileListener';
import { CMS_QUERY_KEY } from '@/core/remoteConfig/cmsConfig';
import { announceLoginEnd } from '@/core/session/loginEnd';
import { selectUserInfoData } from '@/core/session/loginSelectors';
import { userIdOf, type TokenResponse } from '@/core/session/userModel';
import { clearStorage as clearTVPurchase } from '@/core/store/slices/krtvPurchase';
import {
  forgetLastCustomer,
  handBack,
  putAway,
  rememberCustomer,
} from '@/core/store/slices/lastCustomer';
import { removeUser } from '@/core/store/slices/login';
import { reopenSteps } from '@/core/store/slices/onboarding';
import { resetConfigurationState } from '@/core/store/slices/pimoConfiguration';
import { resetConversationsState } from '@/core/store/slices/pimoConversations';
import { resetState as resetCrashReportId } from '@/core/store/slices/privacyManagement';
import { detailsSliceAction } from '@/core/store/slices/productDetails';
import { resetSystemOutages } from '@/core/store/slices/systemOutage';
import {
  clearStorage as clearTariffPurchase,
  setIseSIMSupported,
} from '@/core/store/slices/tariffPurchase';
import { removeCustomerData, resetData as resetAnalytics } from '@/core/store/slices/tealium';
import { clearStorage as clearUserCredentials } from '@/core/store/slices/userCredentials';
import { dispatch, store } from '@/core/store/store';
import { queryClient } from '@/graphql/client/queryClient';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { environmentsHostMap } from '@/platform/identity/environments';
import { pushFarewell } from '@/platform/pushContact';
import { removeViewedDocuments } from '@/platform/viewedDocuments';
import { removeWebPageData } from '@/platform/webPageData';
import { removeWebViewCookies } from '@/platform/webViewCookies';
import { forgetPlace, rememberPlace } from './lastPlace';

/**
 * - `logout`: the customer is done, and leaves nothing behind.
 * - `lapse`: the login counts no more, since the customer has been away for long or the gateway
 *   gives no new token.
 * - `restart`: a login lasts no longer than the app runs; what it has left is found at the next start.
 *
 * All but a logout keep something for the same customer, and for nobody else: the open screens and
 * dialogs with what is filled in there, the chosen account, a purchase under way, and the names by
 * which the push service and crash reporting know the phone. The identity service remembers the
 * login as well (`getOnLogout`), so that the customer is let in again without a password.
 *
 * Unfinished payments and orders outlive every ending, since money may have moved: the payments
 * feature keeps each under its owner's name. So do the times of repayments, for whoever has the
 * number, and whose answers of the onboarding have yet to be sent. All else of a customer goes.
 */
type LoginEnding = 'logout' | 'lapse' | 'restart';

const report = (type: ErrorTypesEnum, problem: string) => (error: unknown) =>
  LoggerManager.warn(type, problem, error);

function clearPurchases() {
  const { iseSIMSupported } = store.getState().tariffPurchase;
  dispatch(clearTariffPurchase());
  dispatch(clearTVPurchase());
  // That is known of the phone, not of the customer.
  if (iseSIMSupported !== undefined) dispatch(setIseSIMSupported(iseSIMSupported));
}

function forgetConversation() {
  deleteConversations();
  dispatch(resetConfigurationState());
  dispatch(resetConversationsState());
}

/** All that a customer has been shown, wherever the app or the phone holds it. */
function forgetWhatWasSeen() {
  // The identity service and the assistant need their cookies even to be told that all is over.
  removeWebViewCookies([...new Set(Object.values(environmentsHostMap)), CHAT_URL]).catch(
    report(ErrorTypesEnum.APP_ERROR, 'Failed to remove cookies'),
  );
  removeWebPageData();
  removeViewedDocuments().catch(report(ErrorTypesEnum.APP_ERROR, 'Failed to remove documents'));
  queryClient.removeQueries({ predicate: ({ queryKey }) => queryKey[0] !== CMS_QUERY_KEY[0] });
  queryClient.getMutationCache().clear();
  dispatch(detailsSliceAction.reset());
  dispatch(resetSystemOutages());
  dispatch(removeCustomerData());
  dispatch(clearUserCredentials());
  clearPurchases();
  forgetConversation();
}

/** What all but a logout keep for the same customer. */
function forgetBelongings() {
  forgetPlace();
  dispatch(forgetLastCustomer());
  dispatch(resetCrashReportId());
  dispatch(resetAnalytics());
  pushFarewell.say().catch(report(ErrorTypesEnum.API_ERROR, 'Failed to reset airship'));
}

/**
 * The one end of every login. The app holds nothing of the customer as soon as this returns, and the
 * services are told meanwhile. Where the user goes next is up to the caller.
 */
export function endLogin(ending: LoginEnding) {
  const state = store.getState();
  const { lastCustomer, currentAccount, tariffPurchase, krtvPurchase } = state;
  // A logout also calls off a login that is still on its way.
  const isUnderWay = Boolean(selectUserInfoData(state)) || ending === 'logout';
  const holdsCustomer = Boolean(lastCustomer.id && !lastCustomer.belongings);

  if (holdsCustomer) {
    dispatch(putAway({ currentAccount, tariffPurchase, krtvPurchase }));
    rememberPlace();
  }
  if (isUnderWay) announceLoginEnd();
  dispatch(removeUser());
  resetCredential();
  if (isUnderWay || holdsCustomer) forgetWhatWasSeen();
  else if (ending === 'restart') forgetConversation();
  if (ending === 'logout') forgetBelongings();
}

/** Makes a login the app's. What an earlier one has kept goes back to its owner, or for good. */
export function beginLogin(login: TokenResponse) {
  const id = userIdOf(login.user_info);
  const { lastCustomer, tariffPurchase, krtvPurchase } = store.getState();
  const { belongings } = lastCustomer;

  if (lastCustomer.id && lastCustomer.id !== id) {
    forgetBelongings();
    deleteConversations();
  } else if (belongings) {
    // What was picked as a visitor is why they log in, and comes before an older purchase.
    dispatch(
      handBack({
        currentAccount: belongings.currentAccount,
        ...(!tariffPurchase.tariffId && { tariffPurchase: belongings.tariffPurchase }),
        ...(!krtvPurchase.KRTVId && { krtvPurchase: belongings.krtvPurchase }),
      }),
    );
  }
  // A renewed login goes on with what is on its way.
  if (!selectUserInfoData(store.getState())) dispatch(reopenSteps(id));
  void claimLog(id);
  dispatch(rememberCustomer(id));
  dispatch(storeLoginResponse(login));
}
