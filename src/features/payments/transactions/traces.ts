import { getIsEligibleForPayment } from '@/core/language/clock';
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
import { isBlocking, isPayment, type Intent, type IntentKind, type OrderKind } from './intent';

/** A payment or an order like the intended one, with its state in the operator's words. */
export interface Trace {
  id: string;
  state: string;
  /** Of a payment, in crowns. */
  amount?: number;
  /** A change to another plan than the wanted one. */
  isOther?: boolean;
}

/** What the operator shows that bears on a thing. What could not be read is missing. */
export interface Traces {
  orders?: Trace[];
  payments?: Trace[];
  /** What is left of the debt that it pays, in crowns. */
  owed?: number;
  /** Payments of such debts that no books know yet. */
  unplaced?: Unplaced[];
}

export interface Unplaced extends Trace {
  since: number;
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
  change: isChange,
  suspension: isIn(Category.TARIFF_SUSPEND),
  cancellation: isIn(Category.PORT_OUT),
  tvCancellation: isIn(Category.TARIFF_SUSPEND),
  newSim: isIn('simswap-create'),
  activation: isIn('simswap-complete'),
};

async function readOrders(intent: Intent, kind: OrderKind): Promise<Trace[]> {
  const { baNumber, serviceNumber } = intent;
  const isOfLine = ({ productOrderItem }: Order) =>
    !serviceNumber ||
    productOrderItem?.[0]?.product?.relatedParty?.some(
      (party) => 'id' in party && party.id === serviceNumber,
    );
  return (await fetchOrderTraces(baNumber))
    .filter((order) => isOfLine(order) && signs[kind](order, intent))
    .map((order) => ({
      id: order.id ?? '',
      state: order.state ?? '',
      isOther: kind === 'change' && !adds(order, intent.offeringId),
    }));
}

/** What the page can have charged for an order is none of these. */
const paidAlone: unknown[] = [
  PaymentGatewayTypes.PREPAID_RECHARGE,
  PaymentGatewayTypes.POSTPAID_BILLING_ACCOUNT_PAYMENT,
  PaymentGatewayTypes.EXTRA_RESERVE_PAYMENT,
];

async function readPayments({ baNumber }: Intent) {
  // An account that the login may not see seems to have no payments.
  if (!selectUserAssets(store.getState())?.some(({ id }) => id === baNumber)) return undefined;
  return (await fetchPayments(baNumber)).map(({ id, name, status, amount, paymentDate }) => ({
    id: id ?? '',
    state: status?.toLowerCase() ?? '',
    amount: Number(amount?.value),
    name,
    paymentDate,
  }));
}

type Payments = Awaited<ReturnType<typeof readPayments>>;

const debts: Partial<Record<IntentKind, string>> = {
  bill: PaymentGatewayTypes.POSTPAID_BILLING_ACCOUNT_PAYMENT,
  repayment: PaymentGatewayTypes.EXTRA_RESERVE_PAYMENT,
};

/** What can have come of it. */
const selectCharges = (intent: Intent, payments: Payments) =>
  payments
    ?.filter(({ name }) =>
      isPayment(intent) ? name === (debts[intent.kind] ?? intent.terms) : !paidAlone.includes(name),
    )
    .map(({ id, state, amount }): Trace => ({ id, state, amount }));

interface Debt {
  owed?: number;
  /** The payments of which the account's bills say that they have paid them. */
  placed?: unknown[];
}

async function readDebt(intent: Intent): Promise<Debt> {
  const { kind, baNumber, billId, serviceNumber = '', amount } = intent;
  if (kind === 'bill') {
    const bills = await fetchBills(baNumber);
    const bill = bills?.find(({ id }) => id === billId);
    const owed = isUserPaymentDone(bill && [bill]) ? 0 : bill?.remainingAmount?.value;
    const applied = bills?.flatMap(({ appliedPayment }) => appliedPayment ?? []);
    return { owed: owed ?? undefined, placed: applied?.map(({ payment }) => payment?.id) };
  }
  const { ACTIVE, PAID } = PaymentInstructionScheduleStatus;
  const { paymentInstruction } = await fetchInstruction(baNumber, serviceNumber);
  const status = paymentInstruction?.parts?.schedule?.status;
  // A subscription that is about to end can be kept by a payment.
  const isEnding = paymentInstruction?.status === PaymentInstructionStatus.CLOSING;
  const isPaid = status === PAID || (status === ACTIVE && !isEnding);
  return { owed: isPaid ? 0 : amount };
}

/** The books take a while to know of a payment, which the list of payments names at once. */
const selectUnplaced = ({ kind }: Intent, { placed }: Debt, payments: Payments) =>
  payments
    ?.filter(
      ({ id, name, state, paymentDate }) =>
        name === debts[kind] &&
        state === 'completed' &&
        !placed?.includes(id) &&
        !getIsEligibleForPayment(paymentDate ?? undefined),
    )
    .map(({ id, state, amount, paymentDate }): Unplaced => ({
      id,
      state,
      amount,
      since: Date.parse(paymentDate ?? ''),
    }));

async function readBlock({ kind, serviceNumber = '' }: Intent): Promise<Trace[]> {
  const isAsWanted = (await fetchIsSimBlocked(serviceNumber)) === (kind === 'block');
  return [{ id: kind, state: isAsWanted ? 'completed' : 'failed' }];
}

/** Asks the operator, before a thing is sent and whenever nobody knows what became of it. */
export async function readTraces(intent: Intent): Promise<Traces> {
  const { kind } = intent;
  const ifReadable = <Part>(part: Promise<Part>) => part.catch(() => undefined);
  if (isBlocking(intent)) return { orders: await ifReadable(readBlock(intent)) };
  const [orders, payments, debt] = await Promise.all([
    kind in signs ? ifReadable(readOrders(intent, kind as OrderKind)) : undefined,
    ifReadable(readPayments(intent)),
    kind in debts ? ifReadable(readDebt(intent)) : undefined,
  ]);
  return {
    orders,
    payments: selectCharges(intent, payments),
    owed: debt?.owed,
    unplaced: debt && selectUnplaced(intent, debt, payments),
  };
}
