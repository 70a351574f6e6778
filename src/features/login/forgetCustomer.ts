import { deleteConversations } from '@/api/chat/deleteConversations';
import { clearLogFile } from '@/core/logger/logFileListener';
import { CMS_QUERY_KEY } from '@/core/remoteConfig/cmsConfig';
import { resetPlanCardPrices } from '@/core/store/slices/businessOverview';
import { clearStorage as clearTVPurchase } from '@/core/store/slices/krtvPurchase';
import { resetConversationsState } from '@/core/store/slices/pimoConversations';
import { detailsSliceAction } from '@/core/store/slices/productDetails';
import {
  claimPurchase,
  clearStorage as clearTariffPurchase,
} from '@/core/store/slices/tariffPurchase';
import { clearStorage as clearUserCredentials } from '@/core/store/slices/userCredentials';
import { dispatch } from '@/core/store/store';
import { queryClient } from '@/graphql/client/queryClient';

/** Whose data the app holds right now. */
let owner: string | undefined;

function forgetServerData() {
  owner = undefined;
  queryClient.removeQueries({ predicate: ({ queryKey }) => queryKey[0] !== CMS_QUERY_KEY[0] });
  queryClient.getMutationCache().clear();
  dispatch(detailsSliceAction.reset());
  dispatch(resetPlanCardPrices());
  dispatch(resetConversationsState());
  void clearLogFile();
}

/** Drops what the operator and the screens have told of a customer, all but the app's settings. */
export function forgetCustomer() {
  forgetServerData();
  dispatch(clearTariffPurchase());
  dispatch(clearTVPurchase());
  dispatch(clearUserCredentials());
}

/**
 * A session can also end without a logout, and the next person to log in may be another one. A
 * purchase stays unless it is somebody else's, since it may be why they log in.
 */
export function welcomeCustomer(userId?: string) {
  if (owner && owner !== userId) {
    void dispatch(deleteConversations());
    forgetServerData();
    dispatch(clearUserCredentials());
  }
  owner = userId;
  if (userId) dispatch(claimPurchase(userId));
}
