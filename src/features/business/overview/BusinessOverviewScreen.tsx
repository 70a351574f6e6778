/*
 * Fills the business overview with the app's own header and tabs. With a billing account in the
 * route it shows that account under the name passed along; without one it shows the user's own
 * business. The same id goes to the header and tab hooks, so the figures and the tab contents
 * concern the same account.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { selectUserInfoData } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { TABS_LABELS } from '@/packages/business/constants';
import { BusinessOverview } from '@/packages/business/overview/BusinessOverview';
import { useWaysOut } from '../shared/useWaysOut';
import { useBusinessOverviewCustomTabs } from './useBusinessOverviewCustomTabs';
import { useOverviewHeader } from './useOverviewHeader';

/**
 * Excludes all the tabs named in TABS_LABELS, leaving the custom ones.
 */
const KIT_TABS = Object.values(TABS_LABELS);

export default function BusinessOverviewScreen() {
  const { billingAccountId, billingAccountName } = useRouteParams('BusinessOverview');
  const ownName = useAppSelector(selectUserInfoData)?.name;
  // failureProps is taken out because it belongs to the inner screen's props, while the rest is
  // spread on the overview.
  const { failureProps, ...header } = useOverviewHeader(billingAccountId);
  const customTabs = useBusinessOverviewCustomTabs(billingAccountId);
  const { goBack } = useWaysOut();
  // Replaces this screen, so the closed account's overview does not stay in the history.
  const backToGroups = () => navigationAdapter.replace('UsersAndGroupsScreen', {});

  return (
    <BusinessOverview
      // Its tabs are settled when it first shows, and a link may open it before their flags have come.
      key={customTabs.map(({ key }) => key).join()}
      {...header}
      userName={billingAccountId ? billingAccountName : ownName}
      withPageBanner={false}
      withTray={false}
      tabsToExclude={KIT_TABS}
      customTabs={customTabs}
      onClose={billingAccountId ? backToGroups : goBack}
      krScreenProps={{ ...failureProps, testID: 'businessOverview' }}
    />
  );
}
