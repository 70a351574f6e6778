import { UserRoles } from '@/core/session/userModel';
import { mergeStates } from '@/graphql/client/mergeStates';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';
import { useProducts } from '@/graphql/products/products';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';
import { selectGsmL1ProductId } from './productTree';

/** The numbers of the subscription that is wanted, or else of the chosen account's first. */
export function useLineNumbers(wanted?: string) {
  const ids = useDAVivadTariffIds(wanted);
  const { baNumber, caNumber, isLoading } = ids;
  const serviceNumber = wanted || ids.serviceNumber;
  const isMissing = ids.isSuccess && !(serviceNumber && baNumber);
  return { serviceNumber, baNumber, caNumber, isLoading, isError: ids.isError || isMissing };
}

/** A subscription with the products that orders refer to. */
export function useLine(wanted?: string) {
  const numbers = useLineNumbers(wanted);
  const { serviceNumber, baNumber } = numbers;
  const products = useProducts({ role: UserRoles.SUBSCRIBER, id: serviceNumber });
  const status = products.activeTariff?.status;
  return {
    ...numbers,
    ...mergeStates(numbers, products),
    tree: products.data,
    activeTariff: products.activeTariff,
    isRunning: status === TMF637ProductStatusType.active,
    isSuspended: status === TMF637ProductStatusType.suspended,
    /** What every order of a mobile subscription begins with. */
    root: { baNumber, serviceNumber, level1ProductInstanceID: selectGsmL1ProductId(products.data) },
  };
}

export type Line = ReturnType<typeof useLine>;
