/*
 * Joins payment instructions with products, repayments and the saved card, to tell what will be
 * taken and when. One hook gives rows for a whole billing account, the other gives the next
 * payment of a single service. Both read an instruction through `readInstruction`, so number, date
 * and amount mean the same in each.
 */
import { useSettled } from '@/core/hooks/useSettled';
import { getDateWithFormat } from '@/core/language/dates';
import { useAppSelector } from '@/core/store/hooks';
import type { ListedInstruction } from '@/graphql/model/paymentInstruction';
import { getSubscriptionName } from '@/graphql/model/product';
import {
  isPaymentFailed,
  isRetryingPayment,
  PaymentInstructionStatus,
} from '@/graphql/model/subscription/payments';
import {
  findRepaymentTime,
  selectAllPaymentEstablishmentDT,
} from '@/graphql/model/subscription/repayments';
import { useFilteredPaymentInstructions } from '@/graphql/payments/accountInstructions';
import { usePaymentMethodsQuery } from '@/graphql/payments/paymentMethods';
import { useDigitalPayer } from '@/graphql/products/digitalSubscriptionIds';
import { useProductsMap } from './useProductsMap';

/**
 * The account's rows are limited to these two states; the hook for one service filters by its
 * number instead.
 */
const running = { status: [PaymentInstructionStatus.ACTIVE, PaymentInstructionStatus.CLOSING] };

/**
 * Any level of an instruction may be missing. Without a service number it gives an empty one,
 * which finds no product, because `useProductsMap` leaves out products that have none.
 */
const readInstruction = ({ roles, parts, details }: ListedInstruction) => ({
  serviceNumber: roles?.receiver?.serviceIdentifier?.value ?? '',
  nextDate: parts?.schedule?.nextRunDate?.date ?? undefined,
  amount: details?.authorisedAmount ?? undefined,
});

/** What a billing account's subscriptions will take from its saved card, one row for each service. */
export function usePlannedPayment(billingAccountId: string) {
  const { data, isLoading, error, refetch } = useFilteredPaymentInstructions(
    billingAccountId,
    running,
  );
  const products = useProductsMap(billingAccountId);
  // The rows ask for them again, and must not go for that.
  const areProductsSettled = useSettled(!products.isLoading, billingAccountId);
  // A repayment noted in the store counts in whether a row's payment is still seen as failed, and
  // so whether it shows the pay button.
  const repayments = useAppSelector(selectAllPaymentEstablishmentDT);
  // The first saved method stands for all rows. Until it is there, or if it has no card number,
  // the rows go without one.
  const card = usePaymentMethodsQuery(billingAccountId).data?.paymentMethods?.[0];

  return {
    data: data.paymentInstruction.map((instruction) => {
      const { serviceNumber, nextDate, amount } = readInstruction(instruction);
      // A row is kept even if its product isn't found; it then has no icon.
      const found = products.productsMap.get(serviceNumber);
      return {
        billingAccountId,
        serviceNumber,
        name: serviceNumber,
        nextDate: nextDate && getDateWithFormat(nextDate, 'long_day_of_month'),
        showPayButton: isPaymentFailed(instruction, findRepaymentTime(repayments, serviceNumber)),
        icon: found?.icon,
        subscriptionType: getSubscriptionName(found?.product),
        cardNumber: card && 'cardNumber' in card ? (card.cardNumber ?? undefined) : undefined,
        amount,
      };
    }),
    isLoading: isLoading || !areProductsSettled,
    refetchFilteredPaymentInstructions: refetch,
    error,
  };
}

/**
 * Taken from the hook's result, so a field added to the rows shows up here by itself.
 */
export type PlannedPayment = ReturnType<typeof usePlannedPayment>['data'][number];

/** The next payment of one service, whatever the state of its instruction. */
export function usePlannedPaymentForService(serviceNumber: string) {
  const { baNumber: billingAccountId, accounts } = useDigitalPayer(serviceNumber);
  // The billing account comes from the lookup above, which is why its loading counts as loading
  // here too.
  const query = useFilteredPaymentInstructions(billingAccountId, { serviceNumber });
  // The first instruction is the one used. With an empty list `item` is undefined, and so is
  // `data`.
  const [item] = query.data.paymentInstruction;
  const data = item && {
    ...readInstruction(item),
    billingAccountId,
    isRetryingPayment: isRetryingPayment(item),
    item,
  };
  return { data, isLoading: accounts.isLoading || query.isLoading, error: query.error };
}
