/*
 * Builds the footer props for the screens of the quick action, keyed by screen status. It first
 * settles what confirming and closing mean for this host, then prepares the parts that several
 * screens share, and last spreads them into the rows of the table. oncePerRecord returns the same
 * table for the same input record, so a record changed in place would keep its old buttons; new
 * values need a new record.
 */
import type { PaymentFooterProps } from '../components/PaymentFooter/PaymentFooter';
import {
  PaymentScreenTypes as Screens,
  PaymentTypes,
  type PaymentScreen,
  type PaymentType,
} from '../paymentTypes';
import { testIds } from '../testIds';
import { oncePerRecord } from './paymentProps';

type Press = (() => void) | undefined;

/**
 * Fills the fields of the main button. An undefined handler or id is passed on as it is, not
 * replaced by a default.
 */
const first = (btnSuccessTitle: string, onSuccessBtnPress: Press, successBtnID?: string) => ({
  btnSuccessTitle,
  onSuccessBtnPress,
  successBtnID,
});

/**
 * Fills the fields of the other button and sets hasMoreBtns, which first leaves out, so a row made
 * from first alone does not claim a second button.
 */
const second = (btnRejectTitle: string, onRejectBtnPress: Press, rejectBtnID?: string) => ({
  hasMoreBtns: true,
  btnRejectTitle,
  onRejectBtnPress,
  rejectBtnID,
});

/**
 * Holds only the types whose confirm button differs from the general top-up title.
 */
const confirmTitles: Partial<Record<PaymentType, string>> = {
  SETUP_AUTO_TOP_UP: 'auto_top_up_quick_action_button_text',
  EDIT_AUTO_TOP_UP: 'auto_top_up_quick_action_edit_button_text',
  BILLING_PAYMENT: 'payment_quick_action_confirm_button_text',
};

const toDashboard = 'top_up_quick_action_return_to_dashboard_button_text';
/**
 * Serves as the only button of a failed top-up of another number when the host asks for a single
 * action, and otherwise as the second one beside the retry.
 */
const goBack = 'top_up_someone_else_quick_action_failure_secondary_button_text';

/** The buttons of each screen; a screen without a row has no footer. */
export const buildPaymentFooterConfigs = oncePerRecord(
  (p): Partial<Record<PaymentScreen, PaymentFooterProps>> => {
    const { type, status, onPressTopupConfirm, onPressTopupClose } = p;
    // A host handler replaces the step of the flow altogether, and then the flow does not move by
    // itself on this press. The handler receives the status held in the record, which tells it
    // which screen was confirmed.
    const confirm = onPressTopupConfirm ? () => onPressTopupConfirm(status) : p.onConfirmPayment;
    // Closing follows the same rule as confirming, with onClosePayment as the fallback.
    const close = onPressTopupClose ? () => onPressTopupClose(status) : p.onClosePayment;
    // A bill gets a reject button beside the confirm button on the default screen, and its own
    // title on the success screen.
    const isBill = type === PaymentTypes.BILLING_PAYMENT;

    // Shared by the screens on which a card can be chosen: the two amount screens, the extra data
    // offer and the automatic bill. Rows spread it first, so their button fields are added on top.
    const paymentMethod: PaymentFooterProps = {
      isPaymentMethod: p.isPaymentMethod,
      renderCustomPaymentMethod: p.renderCustomPaymentMethod,
      renderExtraCard: p.renderExtraCard,
      paymentCards: p.paymentCards,
      defaultPayment: p.defaultPayment,
      isCardListOpend: p.paymentOptions.isCardListOpend,
      onAddCard: p.onAddCard,
      onSelectDefaultCard: p.handleSelectDefaultCard,
      onOpenCardList: p.onOpenCardList,
      paymentMethodFooterStyle: p.paymentMethodFooterStyle,
      paymentMethodAccessibilityLabel: p.paymentMethodAccessibilityLabel,
      paymentEditIconAccessibilityLabel: p.paymentEditIconAccessibilityLabel,
      paymentVisaInfoAccessibilityLabel: p.paymentVisaInfoAccessibilityLabel,
    };
    // A missing type or one without a title falls back to the general text: BILLING_PAYMENT gives
    // 'payment_quick_action_confirm_button_text', while TOP_UP_SOMEONE_ELSE gives
    // 'dashboard_upgrade_component_button_topup'.
    const pay = {
      ...paymentMethod,
      ...first(
        (type && confirmTitles[type]) ?? 'dashboard_upgrade_component_button_topup',
        confirm,
        p.paymentDefaultOKBtnID,
      ),
    };
    // Success screens built with this differ only in the title; the press closes and the id stays
    // the same.
    const done = (title: string) => first(title, close, p.paymentSuccessfullyCloseBtnID);

    const offerCurrency = p.offerValues?.currency ?? '';
    // The main button names the first wheel amount, the one onUpgradePayment selects, and the
    // other names the amount paid without the upgrade. With 50 first on the wheel, 20 to pay and
    // the currency 'EUR', they are [50, 'EUR'] and [20, 'EUR']. Missing values become '' so that
    // both lists keep two places.
    const amounts = {
      btnSuccessPlaceHolders: [p.defaultWheelValue?.[0]?.value ?? '', offerCurrency],
      btnRejectPlaceHolders: [p.amountToPay?.value ?? '', offerCurrency],
    };

    // Kept as a tuple because it is spread as arguments into first or second, whichever place the
    // leaving button takes. closeModal goes before the common closing handler.
    const leaveVoucher = [
      'voucher_top_up_footer_button',
      p.closeModal ?? close,
      p.closeBtnID,
    ] as const;
    // Used after a success and after errors that offer no retry, where leaving is the one button.
    const voucherEnd = {
      ...first(...leaveVoucher),
      btnSuccessType: 'secondary' as const,
      btnSuccessStyle: p.btnSuccessStyle,
    };

    // All rows are built together, whatever the current status, so each must cope with missing
    // data. The disabled flags repeat what a step needs before it may run: a valid custom amount,
    // a bill day, a valid number or code. For an automatic top-up selectedIndex is compared with
    // undefined, because index 0 is a proper choice and a plain truth test would block it. A
    // voucher error gives a retry beside the leaving button only when isTwoBtnVoucherError is set.
    return {
      [Screens.DEFAULT]: {
        ...pay,
        ...(isBill && second('payment_quick_action_reject_button_text', close)),
      },
      [Screens.CUSTOM_AMOUNT]: {
        ...pay,
        isBtnSuccessDisabled: p.customAmountValidation !== 'VALID',
      },
      [Screens.PAYMENTSUCCESSFULLY]: done(
        isBill || type === PaymentTypes.BALANCE_TOP_UP
          ? 'payment_quick_action_title_done_button_text'
          : toDashboard,
      ),
      [Screens.PAYMENTFAILD]: {
        ...first('pay_bill_quick_action_failure_try_again', confirm),
        ...second('pay_bill_quick_action_failure_cancel', close, testIds.TPpaymentRetryAgainBtn),
      },

      [Screens.UPGRADETOOFFER]: {
        ...amounts,
        ...first('top_up_quick_action_offer_button', p.onUpgradePayment, p.upgradeOfferOKBtnID),
        ...second(
          'top_up_quick_action_no_offer_button',
          p.onRejectUpgradePayment,
          p.upgradeOfferCloseBtnID,
        ),
      },
      [Screens.OFFERGIFT]: {
        ...first(
          'top_up_quick_action_gift_complete',
          p.onCompletePurchaseOfferPress,
          p.offerGiftOKBtnID,
        ),
        ...second('top_up_quick_action_gift_back', p.onBackFromOffer, p.offerGiftCloseBtnID),
      },
      [Screens.ADDDATAOFFER]: {
        ...paymentMethod,
        ...amounts,
        ...first('add_data_buy_offer_confirm_with_payment', p.onBuyOffer, p.addedDataOKBtnID),
        ...second(
          'add_data_buy_offer_discard_with_payment',
          p.onDiscardGift,
          p.addedDataCloseBtnID,
        ),
      },
      [Screens.SUCCESSOFFERGIFT]: done(toDashboard),
      [Screens.DATAADDED]: done(toDashboard),

      [Screens.SETUP_AUTO_BILL]: {
        ...paymentMethod,
        ...first('auto_bill_quick_action_primary_button_text', confirm, p.paymentDefaultOKBtnID),
        ...second(
          'auto_bill_quick_action_secondary_button_text',
          close,
          testIds.TPpaymentCancelBtn,
        ),
        isBtnSuccessDisabled: !p.autoBillDay,
      },
      [Screens.SETUP_AUTO_BILL_SUCCESS]: done(
        'auto_bill_quick_action_successful_primary_button_text',
      ),
      [Screens.SETUP_AUTO_BILL_ERROR]: first('auto_bill_quick_action_failure_try_again', confirm),

      [Screens.SETUP_AUTO_TOP_UP]: {
        ...first('auto_top_up_quick_action_next_button', p.onAutoTopUpNext),
        ...second('auto_top_up_quick_action_cancel_button', close),
        isBtnSuccessDisabled:
          !p.autoTopUpData?.occurrence || p.autoTopUpData.selectedIndex === undefined,
      },
      [Screens.SETUP_AUTO_TOP_UP_SUCCESS]: first(
        'auto_top_up_quick_action_success_primary_button_text',
        close,
      ),
      [Screens.SETUP_AUTO_TOP_UP_ERROR]: {
        ...first('auto_top_up_quick_action_failure_primary_button_text', confirm),
        ...second(
          'auto_top_up_quick_action_failure_secondary_button_text',
          p.onAutoTopUpErrorReturn,
        ),
      },

      [Screens.TOP_UP_SOMEONE_ELSE]: {
        ...first(
          'top_up_someone_else_next_button_title',
          p.onTopUpRecipientNumberSubmit,
          p.paymentSuccessfullyCloseBtnID,
        ),
        isBtnSuccessDisabled: !p.isValidTopupNumber,
      },
      [Screens.TOP_UP_SOMEONE_ELSE_SUCCESS]: done(
        'top_up_someone_else_successful_primary_button_text',
      ),
      [Screens.TOP_UP_SOMEONE_ELSE_ERROR]: p.isTopupSomeOneElseErrorSingleAction
        ? {
            ...first(goBack, close, p.topupSomeoneElseErrorBackBtnID),
            btnSuccessType: 'secondary',
            btnSuccessStyle: p.topupSomeOneElseErrorSingleActionStyle,
          }
        : {
            ...first(
              'top_up_someone_else_quick_action_failure_primary_button_text',
              confirm,
              p.reTryAgainBtnID,
            ),
            ...second(goBack, close, p.topupSomeoneElseErrorBackBtnID),
            btnRejectStyle: p.btnRejectStyle,
          },

      [Screens.VOUCHER_INTIIAL_STATE]: {
        ...first('voucher_top_up_confirm_code_cta', p.onCodeConfirm, p.confirmCodeBtnID),
        isBtnSuccessDisabled: !p.isValidVoucherTopupNumber,
        isVoucherTopUp: type === PaymentTypes.VOUCHER_TOP_UP,
      },
      [Screens.VOUCHER_SCAN_QR_STATE]: {
        ...first('voucher_topup_cancel_scan_code', p.onCancelVoucherQRScanner, p.cancelQRScan),
        btnSuccessType: p.voucherTopupQrScannerBtnType,
        btnSuccessStyle: p.voucherTopupQrScannerFooterBtnStyle,
        btnsContainerStyle: p.voucherTopupQrScannerFooterBtnContainerStyle,
      },
      [Screens.VOUCHER_TOP_UP_SUCCESS]: voucherEnd,
      [Screens.VOUCHER_TOP_UP_ERROR]: {
        isVoucherTopUp: true,
        ...(p.isTwoBtnVoucherError
          ? {
              ...first(
                'voucher_top_up_error_screen_footer_button',
                p.onRetryAgainPress,
                p.reTryAgainBtnID,
              ),
              ...second(...leaveVoucher),
            }
          : voucherEnd),
      },
    };
  },
);
