import {
  selectBAWithServiceNumber,
  selectUserOwningAccountId,
} from '@/core/session/assetSelectors';
import { UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { mergeSources } from '@/graphql/client/mergeSources';
import { mergeStates } from '@/graphql/client/mergeStates';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';
import { useProducts } from '@/graphql/products/products';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';
import { selectGsmL1ProductId } from './productTree';

/** The numbers of the subscription that is wanted, or of the first one, which the screens show. */
export function useLineNumbers(wanted?: string) {
  const first = useDAVivadTariffIds();
  const serviceNumber = wanted || first.serviceNumber;
  const baNumber = useAppSelector(selectBAWithServiceNumber(serviceNumber)) || first.baNumber;
  const caNumber = useAppSelector(selectUserOwningAccountId) ?? '';
  const { isLoading, isError, isSuccess } = mergeSources([first]);
  const isMissing = isSuccess && !(serviceNumber && baNumber);
  return { serviceNumber, baNumber, caNumber, isMissing, isLoading, isError: isError || isMissing };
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
