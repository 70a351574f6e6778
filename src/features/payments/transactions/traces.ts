import { selectUserAssets } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { fetchBills } from '@/graphql/billing/bills';
import { isUserPaymentDone } from '@/graphql/model/billState/findBills';
import { PaymentGatewayTypes } from '@/graphql/model/payments';
import { Category } from '@/graphql/model/subscription/category';
import {
  PaymentInstructionScheduleStatus,
  PaymentInstructionStatus,
} from '@/graphql/model/subscription/payments';
import { fetchOrderTraces } from '@/graphql/orders/orderTraces';
import { fetchIsSimBlocked } from '@/graphql/orders/serviceQualification';
import { fetchInstruction } from '@/graphql/payments/paymentInstructions';
import { fetchPayments } from '@/graphql/payments/payments';
import { isBlocking, isPayment, type Intent, type OrderKind } from './intent';

/** A payment or an order like the intended one, with its state in the operator's words. */
export interface Trace {
  id: string;
  state: string;
}

/** What the operator shows that bears on a thing. What could not be read is missing. */
export interface Traces {
  orders?: Trace[];
  payments?: Trace[];
  /** What is left of the debt that it pays, in crowns. */
  owed?: number;
}

type Order = Awaited<ReturnType<typeof fetchOrderTraces>>[number];

const isIn =
  (...names: string[]) =>
  ({ category }: Order) =>
    Boolean(category?.some(({ name }) => names.includes(name ?? '')));

const isChange = isIn(Category.TARIFF_MIGRATION_UP, Category.TARIFF_MIGRATION_DOWN);
const isRenewal = isIn(Category.TARIFF_REBUY);

const adds = (order: Order, offeringId?: string) =>
  order.productOrderItem
    ?.flatMap((root) => root.productOrderItem ?? [])
    .some((item) => item.action === 'add' && item.productOffering?.id === offeringId);

/** The same tariff may have been added by a change, a renewal or a purchase. */
const isPurchase = (order: Order, { offeringId }: Intent) =>
  !isChange(order) && !isRenewal(order) && adds(order, offeringId);

/** By what an order of each kind is known. */
const signs: Record<OrderKind, (order: Order, intent: Intent) => boolean | undefined> = {
  pack: isPurchase,
  tariff: isPurchase,
  tv: isPurchase,
  renewal: isRenewal,
  change: (order, { offeringId }) => isChange(order) && adds(order, offeringId),
  suspension: isIn(Category.TARIFF_SUSPEND),
  cancellation: isIn(Category.PORT_OUT),
  tvCancellation: isIn(Category.TARIFF_SUSPEND),
  newSim: isIn('simswap-create'),
  activation: isIn('simswap-complete'),
};

const toTrace = ({ id, state }: { id?: string | null; state?: string | null }) => ({
  id: id ?? '',
  state: state ?? '',
});

async function readOrders(intent: Intent, kind: OrderKind): Promise<Trace[]> {
  const { baNumber, serviceNumber } = intent;
  const isOfLine = ({ productOrderItem }: Order) =>
    !serviceNumber ||
    productOrderItem?.[0]?.product?.relatedParty?.some(
      (party) => 'id' in party && party.id === serviceNumber,
    );
  return (await fetchOrderTraces(baNumber))
    .filter((order) => isOfLine(order) && signs[kind](order, intent))
    .map(toTrace);
}

/** What the page can have charged for an order is none of these. */
const paidAlone: unknown[] = [
  PaymentGatewayTypes.PREPAID_RECHARGE,
  PaymentGatewayTypes.POSTPAID_BILLING_ACCOUNT_PAYMENT,
  PaymentGatewayTypes.EXTRA_RESERVE_PAYMENT,
];

async function readPayments(intent: Intent): Promise<Trace[] | undefined> {
  // An account that the login may not see seems to have no payments.
  if (!selectUserAssets(store.getState())?.some(({ id }) => id === intent.baNumber)) return;
  return (await fetchPayments(intent.baNumber))
    .filter(({ name, amount }) =>
      isPayment(intent)
        ? name === intent.terms && Number(amount?.value) === intent.amount
        : !paidAlone.includes(name),
    )
    .map(({ id, status }) => toTrace({ id, state: status?.toLowerCase() }));
}

async function readOwed({ kind, baNumber, billId, serviceNumber = '', amount }: Intent) {
  if (kind === 'bill') {
    const bill = (await fetchBills(baNumber))?.find(({ id }) => id === billId);
    return isUserPaymentDone(bill && [bill]) ? 0 : (bill?.remainingAmount?.value ?? undefined);
  }
  const { ACTIVE, PAID } = PaymentInstructionScheduleStatus;
  const { paymentInstruction } = await fetchInstruction(baNumber, serviceNumber);
  const status = paymentInstruction?.parts?.schedule?.status;
  // A subscription that is about to end can be kept by a payment.
  const isEnding = paymentInstruction?.status === PaymentInstructionStatus.CLOSING;
  return status === PAID || (status === ACTIVE && !isEnding) ? 0 : amount;
}

async function readBlock({ kind, serviceNumber = '' }: Intent): Promise<Trace[]> {
  const isAsWanted = (await fetchIsSimBlocked(serviceNumber)) === (kind === 'block');
  return isAsWanted ? [{ id: kind, state: 'completed' }] : [];
}

/** Asks the operator, before a thing is sent and whenever nobody knows what became of it. */
export async function readTraces(intent: Intent): Promise<Traces> {
  const { kind } = intent;
  const ifReadable = <Part>(part: Promise<Part>) => part.catch(() => undefined);
  if (isBlocking(intent)) return { orders: await ifReadable(readBlock(intent)) };
  const [orders, payments, owed] = await Promise.all([
    kind in signs ? ifReadable(readOrders(intent, kind as OrderKind)) : undefined,
    ifReadable(readPayments(intent)),
    kind === 'bill' || kind === 'repayment' ? ifReadable(readOwed(intent)) : undefined,
  ]);
  return { orders, payments, owed };
}
