/*
 * Screen with the bills of one billing account, taken from the route or else from the usual payer.
 * It shows a loader until the payer is known, then the content, and passes the route's
 * navigationActionId to useOpenCAModal.
 */
import { useState } from 'react';

import { useLocale } from '@/core/language/useLocale';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { useUsualPayerId } from '../usePayers';
import { Billing2ndLevelContent } from './Billing2ndLevelContent';
import { BillsLoader } from './BillsLoader';
import { useOpenCAModal } from './useOpenCAModal';

/** The bills of one billing account. */
export default function Billing2ndLevel() {
  const { link, ba = link?.ba, navigationActionId } = useRouteParams('BillingScreenSecond');
  const usualId = useUsualPayerId();
  const [chosenId, setChosenId] = useState(ba);
  // Setting state during render makes React render again at once with the new account. A route
  // without an account keeps the earlier choice.
  if (ba && ba !== chosenId) setChosenId(ba);
  const payerId = chosenId || usualId;
  // The content asks again for accounts that have failed, which must not take it off the screen.
  const { isLoading, isFetched } = useBillingAccounts();
  // A chosen account need not wait for the accounts; without one, the first load has to end before
  // the usual payer is used.
  const isKnown = !isLoading || isFetched || Boolean(chosenId);
  const locale = useLocale();
  useOpenCAModal(navigationActionId);

  return (
    <AppScreenContainer
      title="billing_second_layer_title"
      headerStyle={borderless}
      onClose={() => navigationAdapter.goBack()}
      closeButtonTestID="DScloseIcon"
      clearStatusBarEntries={false}
      withBottomBar
    >
      {isKnown ? (
        <Billing2ndLevelContent key={`${payerId} ${locale}`} payerId={payerId} />
      ) : (
        <BillsLoader />
      )}
    </AppScreenContainer>
  );
}

const borderless = { borderBottomWidth: 0 };
