import { getBuildUrl } from '@/platform/buildConfiguration';

/** The payment gateway's result codes. */
export enum PaymentStatus {
  PAYMENT_INITIATED = '1',
  PAYMENT_IN_PROGRESS = '2',
  PAYMENT_CANCELLED = '3',
  PAYMENT_CONFIRMED = '4',
  PAYMENT_REVERSED = '5',
  PAYMENT_DENIED = '6',
  WAITTING_FOR_SETTLEMENT = '7',
  PAYMENT_SETTLED = '8',
  REFUND_PROCESSING = '9',
  PAYMENT_RETURNED = '10',
}

export const paymentOkStatuses: readonly (string | undefined)[] = [
  PaymentStatus.PAYMENT_CONFIRMED,
  PaymentStatus.WAITTING_FOR_SETTLEMENT,
  PaymentStatus.PAYMENT_SETTLED,
];

const fields = [
  'paymentStatus',
  'resultCode',
  'resultMessage',
  'dttm',
  'payId',
  'authCode',
  'merchantData',
  'signature',
] as const;

export type GatewayResult = Partial<Record<(typeof fields)[number], string>>;

/** The page of the website to which the gateway sends the customer back. */
export const PAYMENT_FINISHED_SUB_URL = getBuildUrl('paymentReturnUrl') ?? '';

/** Any host of the website's domain will do. */
function isSamePage(page: URL, wanted: URL) {
  const domain = wanted.host.replace(/^www\./, '');
  return (
    page.protocol === wanted.protocol &&
    (page.host === domain || page.host.endsWith(`.${domain}`)) &&
    page.pathname === wanted.pathname
  );
}

/** What the gateway says in the address of its return page; nothing for any other address. */
export function readGatewayResult(
  address: string,
  returnPage = PAYMENT_FINISHED_SUB_URL,
): GatewayResult | undefined {
  try {
    const page = new URL(address);
    if (!isSamePage(page, new URL(returnPage))) return undefined;
    return Object.fromEntries(
      fields.flatMap((name) => {
        // A field that is given twice says nothing.
        const values = page.searchParams.getAll(name);
        return values.length === 1 ? [[name, values[0]]] : [];
      }),
    );
  } catch {
    return undefined;
  }
}

export const isPaid = (result?: GatewayResult) => paymentOkStatuses.includes(result?.paymentStatus);

const unpaidStatuses: readonly (string | undefined)[] = [
  PaymentStatus.PAYMENT_CANCELLED,
  PaymentStatus.PAYMENT_REVERSED,
  PaymentStatus.PAYMENT_DENIED,
  PaymentStatus.REFUND_PROCESSING,
  PaymentStatus.PAYMENT_RETURNED,
];

/** A result that is neither paid nor unpaid leaves the payment open. */
export const isUnpaid = (result: GatewayResult) => unpaidStatuses.includes(result.paymentStatus);
