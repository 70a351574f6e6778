import { fetchBills } from '@/graphql/billing/bills';
import { isUserPaymentDone } from '@/graphql/model/billState/findBills';
import { Category } from '@/graphql/model/subscription/category';
import {
  PaymentInstructionScheduleStatus,
  PaymentInstructionStatus,
} from '@/graphql/model/subscription/payments';
import { isPendingOrder, isTakenOrder } from '@/graphql/model/subscription/pendingOrders';
import { fetchOrderTraces } from '@/graphql/orders/orderTraces';
import { fetchIsSimBlocked } from '@/graphql/orders/serviceQualification';
import { fetchInstruction } from '@/graphql/payments/paymentInstructions';
import { isBlocking, type Intent, type IntentKind } from './intent';

/** What the operator shows of a thing like the intended one. */
interface Trace {
  id: string;
  /** Neither turned down nor waiting for its payment. */
  isTaken: boolean;
  /** It makes another one pointless. */
  isStanding: boolean;
}

/** The screens take a moment to learn that an order has been carried out. */
const JUST_NOW = 60_000;

const categories: Partial<Record<IntentKind, string>> = {
  renewal: Category.TARIFF_REBUY,
  suspension: Category.TARIFF_SUSPEND,
  cancellation: Category.PORT_OUT,
  tvCancellation: Category.TARIFF_SUSPEND,
  newSim: 'simswap-create',
  activation: 'simswap-complete',
};

const waysToATariff: Partial<Record<string, IntentKind>> = {
  [Category.TARIFF_MIGRATION_UP]: 'change',
  [Category.TARIFF_MIGRATION_DOWN]: 'change',
  [Category.TARIFF_REBUY]: 'renewal',
};

/** A customer may well want two of these. */
const repeatable: IntentKind[] = ['pack', 'tariff', 'tv'];

async function readOrders({ kind, baNumber, serviceNumber, offeringId }: Intent) {
  const wanted = categories[kind];
  const orders = await fetchOrderTraces(baNumber);
  return orders
    .filter(
      ({ productOrderItem }) =>
        !serviceNumber ||
        productOrderItem?.[0]?.product?.relatedParty?.some(
          (party) => 'id' in party && party.id === serviceNumber,
        ),
    )
    .filter(({ category, productOrderItem }) =>
      wanted
        ? category?.some(({ name }) => name === wanted)
        : productOrderItem
            ?.flatMap((root) => root.productOrderItem ?? [])
            .some((item) => item.action === 'add' && item.productOffering?.id === offeringId),
    )
    .filter(({ category }) => {
      // The same tariff may have been added by a change, a renewal or a purchase.
      const way = category?.map(({ name }) => waysToATariff[name ?? '']).find(Boolean);
      return wanted || way === (kind === 'change' ? kind : undefined);
    })
    .map((order): Trace => {
      const isTaken = isTakenOrder(order);
      const isNew = Math.abs(Date.now() - Date.parse(order.requestedStartDate ?? '')) < JUST_NOW;
      const isStanding = !repeatable.includes(kind) && isTaken && (isPendingOrder(order) || isNew);
      return { id: order.id ?? '', isTaken, isStanding };
    });
}

async function readSchedule({ baNumber, serviceNumber = '' }: Intent): Promise<Trace[]> {
  const { ACTIVE, PAID } = PaymentInstructionScheduleStatus;
  const { paymentInstruction } = await fetchInstruction(baNumber, serviceNumber);
  const status = paymentInstruction?.parts?.schedule?.status;
  // A subscription that is about to end can be kept by a payment.
  const isEnding = paymentInstruction?.status === PaymentInstructionStatus.CLOSING;
  const isPaid = status === PAID || (status === ACTIVE && !isEnding);
  return isPaid ? [{ id: status, isTaken: true, isStanding: true }] : [];
}

async function readBlock({ kind, serviceNumber = '' }: Intent): Promise<Trace[]> {
  const isAsWanted = (await fetchIsSimBlocked(serviceNumber)) === (kind === 'block');
  return isAsWanted ? [{ id: kind, isTaken: true, isStanding: false }] : [];
}

/** Asks the operator. What is paid on the page alone leaves only its charge. */
export async function readTraces(intent: Intent): Promise<Trace[]> {
  switch (intent.kind) {
    case 'bill':
    case 'topUp':
    case 'card':
      return [];
    case 'repayment':
      return readSchedule(intent);
    case 'block':
    case 'unblock':
      return readBlock(intent);
    default:
      return readOrders(intent);
  }
}

/** A bill may have been paid elsewhere since it was read. Bills that cannot be read bar no payment. */
async function readPaidBill({ baNumber, billId }: Intent): Promise<Trace[]> {
  const bills = await fetchBills(baNumber).catch(() => undefined);
  const isPaid = billId && isUserPaymentDone(bills?.filter(({ id }) => id === billId));
  return isPaid ? [{ id: billId, isTaken: true, isStanding: true }] : [];
}

export async function readTracesBefore(intent: Intent) {
  if (intent.kind === 'bill') return readPaidBill(intent);
  // The block of a stolen card waits for no other call, and does no harm twice.
  return isBlocking(intent) ? [] : readTraces(intent);
}
