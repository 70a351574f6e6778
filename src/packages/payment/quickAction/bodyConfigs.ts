/*
 * Turns the flow's record into a table that gives each screen its own `PaymentBodyProps`, mostly
 * as text keys, placeholder lists and flags. `buildPaymentBodyConfigs` spreads the rows of five
 * builders into one object, one builder for each group of screens: amounts and offers, entry
 * forms, progress, success and failure. All rows are built together, whichever screen is showing,
 * so a row has to cope with data that its screen does not have yet. Within a builder, rows that
 * look alike start from a shared object or a small function and add what differs.
 */
import { Images } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import type { PaymentBodyProps } from '../components/PaymentBody/PaymentBody';
import { quickActionCardFormProps } from '../components/PaymentCardForm/quickActionCardFormProps';
import { buildOccurrenceOptions } from '../components/Schedule/occurrences';
import { PaymentScreenTypes as Screens, PaymentTypes, type PaymentScreen } from '../paymentTypes';
import { testIds } from '../testIds';
import { oncePerRecord, type ScreenInputs } from './paymentProps';

type Rows = Partial<Record<PaymentScreen, PaymentBodyProps>>;
type Value = string | number | undefined;

/**
 * Placeholders are matched by position, so a missing value becomes an empty text instead of being
 * dropped, which would shift those after it. Because of `??`, a 0 stays: `texts(0, undefined)`
 * gives `[0, '']`.
 */
const texts = (...values: Value[]) => values.map((value) => value ?? '');

function amountRows(p: ScreenInputs): Rows {
  const { giftValue, giftUnit, giftType, giftOfferPrice, giftNormalPrice, currency, endDate } =
    p.offerValues ?? {};
  // The order is part of the contract with the translated texts. The currency is listed twice,
  // after the wheel amount and after the offer price, so removing one entry would move every later
  // value into the wrong place.
  const offer = texts(
    p.defaultWheelValue?.[0]?.value,
    currency,
    giftValue,
    giftUnit,
    giftType,
    giftOfferPrice,
    currency,
  );
  // A placeholder takes finished text, not a key, so the wording for an offer without an end date
  // is translated here already.
  const price = texts(
    giftNormalPrice,
    currency,
    endDate ?? Translator.translate('top_up_quick_action_offer_default_end'),
  );
  // A subtitle supplied through `QASubtitle` suppresses the gift title even if the wheel holds a
  // gift. An empty subtitle counts as none, both here and in `mainTitle` below. Without wheel
  // values the result is false.
  const promisesGift = !p.QASubtitle && !!p.wheelValues?.some(({ gift }) => gift);

  // Shared by the wheel and the custom amount screen, so that the title stays the same when the
  // user changes tabs.
  const choice: PaymentBodyProps = {
    mainTitle:
      p.QASubtitle ||
      (promisesGift ? 'top_up_quick_action_offer_subtitle' : 'top_up_quick_action_subtitle'),
    mainTitlePlaceHolders: offer,
    mainTitleID: p.paymentDefaultTitleID,
    titleGift: promisesGift,
    withCustomTabAmount: !!p.withCustomTab && !!p.paymentOptions.withCustomTabAmount,
    withCloseButton: true,
  };

  // The wheel row passes on the current selection as a list of one, or undefined while nothing is
  // selected. The gift row shows `amountToPay` instead. The row for adding data uses a shorter
  // placeholder list than `offer`, because its text starts with the gift and names no wheel
  // amount.
  return {
    [Screens.DEFAULT]: {
      ...choice,
      wheelSelector: true,
      singleValue: p.singleValue,
      // A wheel that comes back must show the amount that would be charged.
      defaultWheelValue: p.selectedValue && [p.selectedValue],
      isBillingPayment: p.type === PaymentTypes.BILLING_PAYMENT,
    },
    [Screens.CUSTOM_AMOUNT]: { ...choice, isCustomAmount: true },
    [Screens.OFFERGIFT]: {
      isReward: true,
      selectedValue: p.amountToPay,
      lottieID: p.offerGiftIconID,
      titleID: p.offerGiftTitleID,
      subTitleID: p.offerGiftSubtitleID,
      withCloseButton: true,
    },
    [Screens.UPGRADETOOFFER]: {
      mainTitle: 'top_up_quick_action_offer',
      mainTitlePlaceHolders: offer,
      mainTitleID: p.upgradeOfferTitleID,
      description: 'top_up_quick_action_upgrade_top_up_subtitle',
      descriptionPlaceHolders: price,
      descriptionID: p.upgradeOfferSubtitleID,
      withCloseButton: true,
    },
    [Screens.ADDDATAOFFER]: {
      titleGift: true,
      mainTitle: 'add_data_buy_offer_confirmation_text',
      mainTitlePlaceHolders: texts(giftValue, giftUnit, giftOfferPrice, currency),
      mainTitleID: p.paymentSuccessfullyTitleID,
      description: 'top_up_quick_action_accepting_offer_subtitle',
      descriptionPlaceHolders: price,
      descriptionID: p.paymentSuccessfullySubtitleID,
      withCloseButton: true,
    },
  };
}

/**
 * After a refusal the card form is filled with `refusedCard`, what the user typed, in preference
 * to `cardData`. The error message depends on `refusedCard` too: `error` is shared with the other
 * steps, and a failed payment must not show up as a message in an untouched card form. An empty
 * message falls back to the general key.
 */
const entryRows = (p: ScreenInputs): Rows => ({
  [Screens.ADD_PAYMENT_CARD]: {
    ...quickActionCardFormProps,
    isAddingPaymentCard: true,
    mainTitle: 'quick_action_add_new_payment_card_subtitle',
    onPressSaveCard: p.onSaveNewCard,
    cardData: p.refusedCard ?? p.cardData,
    errorMessage: p.refusedCard && (p.error.message || 'payment_card_not_saved'),
    withCloseButton: true,
  },
  [Screens.SETUP_AUTO_BILL]: {
    isAutoBillSetup: true,
    dateFilterBarTitle: 'auto_bill_date_filter_title',
    dateFilterBarDescription: 'auto_bill_date_filter_description',
    dateFilterBarSelectedDay: p.autoBillDay,
    dateFilterBarDaysCount: p.autoBillDayLimit ?? 31,
    withCloseButton: true,
  },
  [Screens.SETUP_AUTO_TOP_UP]: {
    isAutoTopUpSetup: true,
    // The texts of the automatic top-up speak of euros too.
    currency: '€',
    occurrenceSelectionTitle: 'auto_top_up_quick_action_subtitle',
    occurrenceSelectionOptions: buildOccurrenceOptions(
      p.autoTopUpMonthDaysLimit,
      p.autoTopUpLessThanAmounts,
    ),
    withCloseButton: true,
  },
  [Screens.TOP_UP_SOMEONE_ELSE]: {
    isTopUpSomeOne: true,
    handleOnPressRecipient: p.onSaveTopUpSomeOneCard,
    withCloseButton: true,
  },
  [Screens.TOP_UP_SOMEONE_ELSE_CONTACT_LIST]: {
    isContactList: true,
    mainTitle: 'top_up_someone_else_contact_list_section_title',
    mainTitleID: testIds.TopupSomeOneElseListTitle,
    withCloseButton: true,
  },
  [Screens.VOUCHER_INTIIAL_STATE]: {
    isVoucherTopUp: p.type === PaymentTypes.VOUCHER_TOP_UP,
    withCloseButton: true,
  },
});

/**
 * The mode in `type` picks the wording where one screen serves several modes, and the two option
 * flags can change it further.
 */
function progressRows(p: ScreenInputs): Rows {
  const {
    type,
    paymentOptions: { isAddDataWithGift, isSaveNewCard },
  } = p;
  // While a card is being saved its text replaces whatever the caller passed, since saving borrows
  // the progress screens of payments and automatic bills. There is no close button, in line with
  // the flow ignoring a close during a call.
  const progress = (subTitle: string): PaymentBodyProps => ({
    isPaymentRequest: true,
    lottietype: 'spinner',
    lottieID: p.paymentRequestIconID,
    subTitle: isSaveNewCard ? 'payment_card_saving' : subTitle,
    subTitleID: p.paymentRequestSubtitleID,
    withCloseButton: false,
  });
  const topUp = 'top_up_quick_action_loading_main';
  const purchase = isAddDataWithGift ? topUp : 'top_up_quick_action_loading_purchase';

  // A bill payment is tested first, so it keeps its own text even when `isAddDataWithGift` is set.
  // For the automatic modes, any type other than the setup one gets the edit wording.
  return {
    [Screens.PAYMENTREQUEST]: progress(
      type === PaymentTypes.BILLING_PAYMENT ? 'payment_quick_action_loading' : purchase,
    ),
    [Screens.ADD_PAYMENT_CARD_LOADING]: progress(topUp),
    [Screens.SETUP_AUTO_BILL_LOADING]: progress(
      type === PaymentTypes.SETUP_AUTO_BILL
        ? 'auto_bill_quick_action_loading'
        : 'auto_bill_quick_action_edit_loading',
    ),
    [Screens.SETUP_AUTO_TOP_UP_LOADING]: progress(
      type === PaymentTypes.SETUP_AUTO_TOP_UP
        ? 'auto_top_up_quick_action_loading'
        : 'auto_top_up_quick_action_edit_loading',
    ),
    [Screens.TOP_UP_SOMEONE_ELSE_LOADING]: progress(topUp),
    [Screens.VOUVHER_TOP_UP_LOADING]: {
      ...progress('voucher_top_up_loading_text'),
      isVoucherTopUpContainer: true,
    },
  };
}

/**
 * Keyed by the `occurrence` of the automatic top-up. `successRows` also uses `amount` when no such
 * data exists yet, as the row is built long before that screen can appear.
 */
const autoTopUpPromises = {
  weekly: 'auto_top_up_quick_action_success_weekly_description',
  monthly: 'auto_top_up_quick_action_success_monthly_description',
  amount: 'auto_top_up_quick_action_success_amount_description',
};

function successRows(p: ScreenInputs): Rows {
  const {
    currency,
    newBalance: { balance, remainingExtra },
    newExtraOffer: extra,
  } = p;
  // The values after the two keys fill the subtitle by position and pass through `texts`, so a
  // balance of 0 is shown as 0 and a missing one as an empty text.
  const success = (title: string, subTitle: string, ...values: Value[]): PaymentBodyProps => ({
    isTick: true,
    lottietype: 'tick',
    lottieID: p.paymentSuccessfullyIconID,
    title,
    titleID: p.paymentSuccessfullyTitleID,
    subTitle,
    subTitlePlaceHolders: texts(...values),
    subTitleID: p.paymentSuccessfullySubtitleID,
    withCloseButton: false,
  });
  // Takes its numbers from `newExtraOffer`, the answer to the purchase of extra data, and not from
  // `newBalance`, which belongs to a top-up.
  const dataAdded = (title: string) =>
    success(title, 'top_up_quick_action_data_added_remaining', extra.remainingExtra, extra.unit);
  const toppedUp = p.selectedValue?.gift
    ? 'top_up_quick_action_balance_and_data_added_remaining'
    : 'top_up_quick_action_balance';

  // Title placeholders are added to the bill row afterwards because `success` fills just the
  // subtitle. For a top-up, `remainingExtra` is passed with or without a gift; `toppedUp` decides
  // which text receives it.
  return {
    [Screens.PAYMENTSUCCESSFULLY]: p.isBillingPayment
      ? {
          ...success('payment_quick_action_success', 'payment_quick_action_success_message'),
          titlePlaceHolders: p.billPaymentSuccessPlaceholders ?? [''],
        }
      : success('top_up_quick_action_successful', toppedUp, balance, currency, remainingExtra),
    [Screens.DATAADDED]: dataAdded('add_data_payment_success_title'),
    [Screens.SUCCESSOFFERGIFT]: dataAdded('top_up_quick_action_successful'),
    [Screens.SETUP_AUTO_BILL_SUCCESS]: success(
      'auto_bill_quick_action_successful_title',
      'auto_bill_quick_action_successful_description',
      p.autoBillDay,
      p.autoBillMonth,
    ),
    [Screens.SETUP_AUTO_TOP_UP_SUCCESS]: success(
      'auto_top_up_quick_action_success_title',
      autoTopUpPromises[p.autoTopUpData?.occurrence ?? 'amount'],
      ...p.autoTopUpSuccessPlaceholders,
    ),
    [Screens.TOP_UP_SOMEONE_ELSE_SUCCESS]: success(
      p.topupSuccessTitle ?? 'top_up_someone_else_successful_title',
      p.topupSuccessDescription ?? 'top_up_someone_else_successful_description',
      balance,
      currency,
      p.phoneNo,
    ),
    [Screens.VOUCHER_TOP_UP_SUCCESS]: {
      ...success(
        'voucher_top_up_success_screen_title',
        'voucher_top_up_success_screen_subtitle',
        p.voucherAmount,
      ),
      isVoucherTopUpContainer: true,
    },
  };
}

/**
 * The host's own name and icon win over the defaults here. An empty name also gives way to the
 * default title, while the message has no substitute.
 */
function failureRows({ error, loadingError }: ScreenInputs): Rows {
  const warning = {
    sourceImage: error.icon ?? Images.ic_WarningHiLight_Theme,
    withCloseButton: false,
  };
  const failure = {
    ...warning,
    isPaymentFailed: true,
    title: error.name || 'payment_failure_title',
    subTitle: error.message,
  };
  // Four of these rows are the very same object, so a change made to one in place would appear on
  // the others. `loadingError` may be just `true`, which carries no message and leaves the
  // subtitle undefined.
  return {
    [Screens.PAYMENTFAILD]: failure,
    [Screens.SETUP_AUTO_BILL_ERROR]: failure,
    [Screens.SETUP_AUTO_TOP_UP_ERROR]: failure,
    [Screens.TOP_UP_SOMEONE_ELSE_ERROR]: failure,
    [Screens.VOUCHER_TOP_UP_ERROR]: { ...failure, isVoucherTopUpContainer: true },
    [Screens.DEFAULT_ERROR]: {
      ...warning,
      isLoadingError: true,
      subTitle: typeof loadingError === 'object' ? loadingError.message : undefined,
      // This screen has no footer, and a load that keeps failing must not lock the user in.
      withCloseButton: true,
    },
  };
}

/** What the body shows on each screen; a row is laid over the flow's own properties. */
export const buildPaymentBodyConfigs = oncePerRecord((p): Rows => ({
  ...amountRows(p),
  ...entryRows(p),
  ...progressRows(p),
  ...successRows(p),
  ...failureRows(p),
}));
