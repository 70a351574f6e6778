/*
 * Builds the card for a line of the digital subscription from its status. `korimoTarvoCardBuilder`
 * finds a builder in the table, runs it and passes the result to `toTileConfig`. Apart from the
 * cards for a waiting SIM, builders start from the common header and add rows to it. Whether the
 * user has several subscriptions is not in the input but is asked through
 * `hasSeveralSubscriptions()` while building, so the same input can give two different cards.
 */
import { getRemainingDays } from '@/core/language/dates';
import {
  ProductSelectorProductIcons,
  ProductSelectorStateIcons,
} from '@/graphql/model/productIcons';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { Status } from '@/graphql/model/subscription/status';
import type { ProductSelectorItem } from '@/kestrel/libs/homepage/productSelector/productSelectorItem';
import { hasSeveralSubscriptions, openSim } from '../../primaryTiles/items/subscriptionItems';
import { getDaysText, translate, withLabel } from '../../primaryTiles/model/tileTexts';
import type { ByStatus, TileSubject } from '../../primaryTiles/tileConfig';
import {
  DAYS_TO_PAY,
  DETAILS_BUTTON,
  getDayText,
  getExpiryText,
  getPayByText,
  numberCard,
  serviceRow,
  toTileConfig,
  unlimitedRow,
} from './cardPieces';

interface SubscriptionCardInput extends TileSubject {
  /** Of the tariff. */
  name?: string;
  /**
   * Preferred to `name` in the header when there are several subscriptions.
   */
  productName?: string;
  /**
   * The active card counts the days to it, and a failed payment other than the first takes its
   * pay-by text from it.
   */
  renewalDate?: string;
  /**
   * Read for a failed first payment, where `DAYS_TO_PAY` is added to it.
   */
  suspendedDate?: string;
}

type Builder = (input: SubscriptionCardInput) => ProductSelectorItem;

interface PaymentRow {
  detail: string;
  footer: string;
  showStatusIcon?: boolean;
  isPaymentFailed?: boolean;
  isConnected?: boolean;
}

const image = ProductSelectorProductIcons.MobileTarvo;

/**
 * With a single subscription the title is the tariff name, whatever the flag says. With several,
 * the flag picks a general banner text; without it the product name is used, and an empty or
 * missing one gives way to the tariff name.
 */
export function getKorimoTarvoCardHeader(
  input: SubscriptionCardInput,
  isSubscriptionTitle = false,
) {
  const oneOfSeveral = isSubscriptionTitle
    ? translate('qma12_subscription_banner_header')
    : input.productName || input.name;
  return numberCard(
    input.serviceNumber,
    hasSeveralSubscriptions() ? oneOfSeveral : input.name,
    image,
  );
}

/**
 * A row that says nothing else shows its status icon and counts as not connected.
 * `isPaymentFailed` changes the title alone; the texts below it come from the caller.
 */
export const getKorimoTarvoCardProduct = ({
  detail,
  footer,
  showStatusIcon = true,
  isPaymentFailed,
  isConnected = false,
}: PaymentRow) =>
  serviceRow(
    ProductSelectorStateIcons.Payment,
    isPaymentFailed ? 'product_selector_payment_failed' : 'product_selector_payment',
    { detail, balance: footer, showStatusIcon, isConnected },
  );

/** The row of a state whose two texts have keys with a common beginning. */
export const paymentRow = (texts: string, changes?: Partial<PaymentRow>) =>
  getKorimoTarvoCardProduct({
    detail: `product_selector_${texts}details`,
    footer: `product_selector_${texts}footer`,
    ...changes,
  });

/**
 * `paymentRow` spreads the changes last, so its own footer key is replaced by the pay-by text,
 * while the detail keeps the key 'product_selector_payment_failed_details'.
 */
export const paymentFailedRow = (date?: string, daysLater = 0) =>
  paymentRow('payment_failed_', { isPaymentFailed: true, footer: getPayByText(date, daysLater) });

const WAITING = 'product_selector_waiting_for_activation';

/**
 * `title` must be ready to show, but `name` is a key that is translated here. The header name
 * holds this waiting text where other cards get their header from the service number, which is
 * used here just to open the SIM.
 */
const waitingCard = (
  { serviceNumber }: SubscriptionCardInput,
  title: string,
  name: string,
  footer: string,
): ProductSelectorItem => ({
  header: { title, name: translate(name), image },
  action1: { title: DETAILS_BUTTON, onPress: openSim(serviceNumber) },
  products: [getKorimoTarvoCardProduct({ detail: WAITING, footer })],
});

/**
 * The flag matters for a single subscription only, where it picks the footer. With several, the
 * tariff name heads the card so that the lines can be told apart, and the footer is the same
 * either way.
 */
export const eSimOnTheWayCard = (isNotReadyForDownload: boolean, input: SubscriptionCardInput) =>
  hasSeveralSubscriptions()
    ? waitingCard(input, input.name ?? '', WAITING, 'product_selector_waiting_activation_footer')
    : waitingCard(
        input,
        translate('product_selector_your_subscription'),
        'product_selector_waiting',
        isNotReadyForDownload
          ? 'product_selector_not_ready_for_download_footer'
          : `${WAITING}_footer`,
      );

const activeCard: Builder = (input) => {
  // Worked out even without a renewal date, so both uses below check the date before they show the
  // days.
  const days = getRemainingDays(input.renewalDate);
  const card = getKorimoTarvoCardHeader(input);
  if (hasSeveralSubscriptions()) {
    // With several subscriptions the card lists unlimited data and voice and moves the renewal to
    // the reset message. `serviceNumber` comes after the spread, so it clears a number set by the
    // header.
    return {
      ...card,
      serviceNumber: undefined,
      products: [unlimitedRow('data'), unlimitedRow('voice')],
      resetMessage: input.renewalDate && getExpiryText(days),
    };
  }
  // A single subscription shows the renewal date in the row and the days left in its footer, which
  // stays empty without a date.
  const row = getKorimoTarvoCardProduct({
    detail: withLabel('product_selector_active_details', getDayText(input.renewalDate)),
    footer: input.renewalDate ? withLabel('product_selector_active_in', getDaysText(days)) : '',
    showStatusIcon: false,
  });
  return { ...card, products: [row] };
};

export const korimoTarvoTierUpCard: Builder = (input) => ({
  ...getKorimoTarvoCardHeader(input),
  products: [paymentRow('tier_up_')],
});

/**
 * Unlike the other payment rows this one counts as connected, which overrides the default of
 * `getKorimoTarvoCardProduct`.
 */
export const korimoTarvoSuspendedCard: Builder = (input) => ({
  ...getKorimoTarvoCardHeader(input, true),
  products: [paymentRow('suspended_', { isConnected: true })],
});

/**
 * SIM states and subscription states share one table, so `status` alone decides which card is
 * built.
 */
const builders: ByStatus<Status, Builder> = {
  [SimCardStatus.SIM_ON_THE_WAY]: (input) => eSimOnTheWayCard(false, input),
  [SimCardStatus.ESIM_ACTIVATION_PROCESSING]: (input) => eSimOnTheWayCard(false, input),
  // The one status that passes true, which gives a single subscription the footer saying that the
  // download is not ready.
  [SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION]: (input) => eSimOnTheWayCard(true, input),
  // Skips `eSimOnTheWayCard`, so the tariff name is the title here even for a single subscription.
  [SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION]: (input) =>
    waitingCard(input, input.name ?? '', WAITING, `${WAITING}_footer`),

  [Status.ACTIVE]: activeCard,
  [Status.TIER_DOWN]: activeCard,
  [Status.RENEW_PROCESSING]: (input) => ({
    ...getKorimoTarvoCardHeader(input, true),
    products: [paymentRow('renewal_')],
  }),
  // The time to pay runs from the suspension date, with `DAYS_TO_PAY` added.
  [Status.FIRST_PAYMENT_FAILED]: (input) => ({
    ...getKorimoTarvoCardHeader(input),
    products: [paymentFailedRow(input.suspendedDate, DAYS_TO_PAY)],
  }),
  // No days are added here: the pay-by text is made from the renewal date itself.
  [Status.PAYMENT_FAILED]: (input) => ({
    ...getKorimoTarvoCardHeader(input),
    products: [paymentFailedRow(input.renewalDate)],
  }),
  [Status.PAYMENT_IN_PROGRESS]: (input) => ({
    ...getKorimoTarvoCardHeader(input),
    products: [paymentRow('extra_payment_')],
  }),
  [Status.TIER_UP_QUEUED]: korimoTarvoTierUpCard,
  [Status.TIER_UP_PROCESSING]: korimoTarvoTierUpCard,
  [Status.SUSPENDED]: korimoTarvoSuspendedCard,
  [Status.SUSPEND_ORDERED]: korimoTarvoSuspendedCard,
  [Status.CANCEL_RAISED]: korimoTarvoSuspendedCard,
  // The plain card names the product and no more.
  [Status.OTHER]: undefined,
};

/** The card of a line of the digital subscription; none for a status that has none. */
export function korimoTarvoCardBuilder(input: SubscriptionCardInput) {
  // A missing status or one without a builder stops both `&&` chains, so `toTileConfig` is not
  // called and the caller gets an empty result.
  const build = input.status && builders[input.status];
  return build && toTileConfig(input, build(input));
}
