import { formatCurrencyWithPrice } from '@/core/format/price';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectIsBillingAccount } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { Query } from '@/core/ui/QueryView';
import { prepareDataForPlansSections } from '@/graphql/model/businessPlans';
import { refreshUsageConsumptions } from '@/graphql/usage/usageConsumption';
import { getPlanPrice } from '../plans/planPrice';
import { useBusinessServices, type Service } from '../shared/useBusinessServices';
import { getCurrentBillValueForCaBa } from './currentBill';
import { useBills } from './useBills';

/** Stands in where there is no bill: an employee sees none, and an account may have no active payer. */
const sumPlans = (services: Service[] | undefined, isAdmin: boolean) =>
  prepareDataForPlansSections(services)
    .flatMap(({ plans }) => plans)
    .reduce((sum, plan) => sum + getPlanPrice(plan, isAdmin), 0);

const isAwaited = ({ data, isError, isFetching }: Query<unknown>) =>
  isError ? Boolean(isFetching) : data === undefined;
const hasFailed = ({ isError, isFetching }: Query<unknown>) => isError && !isFetching;

/** The current bill and its button, and the queries that an administrator's bill comes from. */
function useBillingProps(services?: Service[], billingAccountId?: string) {
  const { openModal } = useModalOpener();
  const isBillingAccount = useAppSelector(selectIsBillingAccount);
  const { hasAccounts, accounts, ids, billsQuery, bills } = useBills(billingAccountId);
  const billSources = hasAccounts ? [accounts, billsQuery].filter(({ isIdle }) => !isIdle) : [];

  const hasBills = hasAccounts && bills !== undefined;

  function onBillingPress() {
    const [ba] = ids;
    if (!ba) return;
    if (ids.length === 1) navigationAdapter.navigate('BillingScreenSecond', { ba });
    if (!isBillingAccount && !billingAccountId) openModal(ModalEnum.Billing);
  }

  const billingProps = {
    isLoading: billSources.some(isAwaited),
    currentBillValue: formatCurrencyWithPrice(
      hasBills ? getCurrentBillValueForCaBa(bills, ids) : sumPlans(services, hasAccounts),
    ),
    withCurrentBillInfo: true,
    withBillingButton: hasAccounts,
    onBillingPress,
  };
  return { billingProps, billSources, hasBills };
}

/** The number of users and the current bill, and what the two controls beside them do. */
export function useOverviewHeader(billingAccountId?: string) {
  const services = useBusinessServices(billingAccountId);
  const { billingProps, billSources, hasBills } = useBillingProps(services.data, billingAccountId);
  const sources = [services, ...billSources];

  async function onRefresh() {
    const renewals = [refreshUsageConsumptions(), ...sources.map(({ renew }) => renew())];
    return (await Promise.all(renewals)).every(Boolean);
  }

  return {
    usersProps: { isLoading: isAwaited(services), numberOfUsers: services.data?.length ?? 0 },
    billingProps,
    onRefresh,
    // What could not be loaded must not read as no users or a bill for nothing.
    failureProps: {
      ...(hasFailed(services) && { subHeaderTitle: '' }),
      isSubHeaderError: (hasBills ? billSources : sources).some(hasFailed),
      showSubHeaderTryAgain: true,
      onErrorTryAgainPress: () =>
        sources.filter(hasFailed).forEach(({ refetch }) => void refetch()),
    },
  };
}
