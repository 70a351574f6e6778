import type { StyleProp, ViewStyle } from 'react-native';

import type { ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import type { PaymentBodyProps } from '../components/PaymentBody/PaymentBody';
import type { PaymentFooterProps } from '../components/PaymentFooter/PaymentFooter';
import type { PaymentScreen } from '../paymentTypes';
import type { PaymentController, TrackingHost } from './usePaymentFlow';

type TestIdName =
  | `payment${'Default' | 'Successfully'}TitleID`
  | `payment${'Request' | 'Successfully'}${'Icon' | 'Subtitle'}ID`
  | `offerGift${'Icon' | 'Title' | 'Subtitle'}ID`
  | `upgradeOffer${'Title' | 'Subtitle'}ID`
  | `${'offerGift' | 'addedData' | 'upgradeOffer'}${'OK' | 'Close'}BtnID`
  | `${'paymentDefaultOK' | 'paymentSuccessfullyClose' | 'reTryAgain' | 'topupSomeoneElseErrorBack' | 'confirmCode' | 'close'}BtnID`
  | 'cancelQRScan';

/** What the flow itself decides; a host sets the rest of the body and the footer as it likes. */
type Decided = keyof PaymentController | keyof TrackingHost | 'title' | 'description';

export interface PaymentProps
  extends
    TrackingHost,
    Omit<PaymentBodyProps, Decided>,
    Omit<PaymentFooterProps, Decided>,
    Partial<Record<TestIdName, string>> {
  isLoading?: boolean;
  /** Closes the quick action from the last screens of a voucher. */
  closeModal?: () => void;
  /** Allows an amount of the user's own in the top-up of another number. */
  withCustomTab?: boolean;
  /** Take the place of every confirming and every closing button of the footer. */
  onPressTopupConfirm?: (status: PaymentScreen) => void;
  onPressTopupClose?: (status: PaymentScreen) => void;

  /** Replaces the heading above the amount. */
  QASubtitle?: string;
  billPaymentSuccessPlaceholders?: (string | number)[];
  topupSuccessTitle?: string;
  topupSuccessDescription?: string;

  autoBillDayLimit?: number;
  autoTopUpMonthDaysLimit?: number;
  autoTopUpLessThanAmounts?: (string | number)[];

  /** A failed top-up of another number offers only the way back. */
  isTopupSomeOneElseErrorSingleAction?: boolean;
  topupSomeOneElseErrorSingleActionStyle?: StyleProp<ViewStyle>;
  voucherTopupQrScannerBtnType?: ButtonType;
  voucherTopupQrScannerFooterBtnStyle?: StyleProp<ViewStyle>;
  voucherTopupQrScannerFooterBtnContainerStyle?: StyleProp<ViewStyle>;
}

/** What the tables of the screens are built from. */
export type ScreenInputs = Omit<PaymentProps, keyof PaymentController> & PaymentController;

/** Gives the same table again for the same record, and keeps neither once that is dropped. */
export function oncePerRecord<Table>(build: (inputs: ScreenInputs) => Table) {
  const tables = new WeakMap<ScreenInputs, Table>();
  return (inputs: ScreenInputs) => {
    const table = tables.get(inputs) ?? build(inputs);
    tables.set(inputs, table);
    return table;
  };
}
