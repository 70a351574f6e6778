/*
 * Stacks the buttons under a bill: those that depend on its status, then the optional second and
 * third, any custom ones and a footer. PrimaryButtons turns status and value into a pay button, a
 * notice or two of them; notices are disabled buttons that serve as text. A press on the pay
 * button goes through pay, which calls the caller and then reports to analytics. The other buttons
 * only call back with the status.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import {
  KRButton,
  type KRButtonProps,
  type ButtonType,
} from '@/packages/foundation/components/KRButton/KRButton';
import type { KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { Bill_Status, getBillStatusName, type BillStatus } from '../../core/billStatus';
import { trackButtonPress, type TrackingData } from '../../core/trackingManager';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';

export interface PaymentButtonsProps {
  status?: BillStatus;
  /**
   * The number decides which buttons appear and goes to analytics; it is never formatted for
   * display, as price is. Left out, it counts as 0 for that choice.
   */
  value?: number;
  /** The amount as the titles of the pay buttons name it. */
  price?: string;
  /** The due date, for analytics. */
  billEndDate?: string;
  /**
   * Asked when the pay button is pressed, not while rendering.
   */
  getAdditionalTrackingInfo?: () => TrackingData;

  /**
   * Shown unless this is false, whereas the second and third buttons have to be switched on.
   */
  withPayButton?: boolean;
  primaryButtonType?: ButtonType;
  /**
   * Replaces the title of whichever primary button is shown; an empty text counts as left out.
   */
  primaryButtonTitle?: string;
  primaryButtonStyle?: StyleProp<ViewStyle>;
  primaryButtonTitleStyle?: StyleProp<TextStyle>;
  /** Left out, a pay button can be pressed and a notice cannot. */
  isPrimaryButtonDisabled?: boolean;
  /**
   * Goes to the notices; the pay button gets the price as its placeholder instead.
   */
  paymentDatePlaceholder?: KRTextProps['placeHolders'];
  onPaymentPress?: (status?: BillStatus) => void;

  withSecondaryButton?: boolean;
  secondaryButtonTitle?: string;
  secondaryButtonType?: ButtonType;
  secondaryButtonStyle?: StyleProp<ViewStyle>;
  secondaryButtonTitleStyle?: StyleProp<TextStyle>;
  isSecondaryButtonDisabled?: boolean;
  onSecondaryButtonPress?: (status?: BillStatus) => void;

  /** The one that downloads the bill. */
  withTertiaryButton?: boolean;
  tertiaryButtonTitle?: string;
  tertiaryButtonType?: ButtonType;
  tertiaryButtonStyle?: StyleProp<ViewStyle>;
  tertiaryButtonTitleStyle?: StyleProp<TextStyle>;
  isTertiaryButtonDisabled?: boolean;
  onTertiaryButtonPress?: (status?: BillStatus) => void;

  /**
   * Spread after the default style, so a button with a style of its own loses the top margin of 16
   * unless it sets one. The test id comes last and cannot be replaced.
   */
  customButtonsProps?: KRButtonProps[];
  renderFooter?: () => ReactNode;
}

const { SENT, NEW, PARTIALLY_PAID, SETTLED } = Bill_Status;

/**
 * Returns the catalogue key of the pay button, or undefined when there is nothing to pay, so the
 * result also decides whether the button exists. A new bill of 1248 gives the pay key and one of
 * -50 gives none, while a partially paid bill gets its own wording whatever the value.
 */
function payTitleOf({ status, value = 0 }: PaymentButtonsProps) {
  if (status === PARTIALLY_PAID) return 'billing_details_pay_amount_left';
  return status === SENT || (status === NEW && value >= 0)
    ? 'billing_details_pay_bill_now'
    : undefined;
}

/**
 * Takes the title as a key and translates it with the price filled in, so analytics receives
 * readable text.
 */
function pay(props: PaymentButtonsProps, title: string) {
  // The caller comes first, so if its callback throws, the press is not reported. The caller's
  // tracking data is spread last and can replace the fields set here.
  props.onPaymentPress?.(props.status);
  trackButtonPress(Translator.translate(title, [props.price]), {
    page_name: 'Billing:BillDetails',
    page_section: 'Billing:BillDetails',
    visitor_bill_amount_current_active: props.value,
    visitor_bill_date_due_current_active: formatWithPattern(props.billEndDate, 'YYYYMMDD'),
    transaction_status: getBillStatusName(props.status),
    ...props.getAdditionalTrackingInfo?.(),
  });
}

function PrimaryButtons(props: PaymentButtonsProps) {
  const { status, value = 0, primaryButtonTitle, isPrimaryButtonDisabled } = props;
  const { buttons, textColorTwo } = useTheme().colors;
  // Undefined here, for a status other than settled, is what brings up the date notice.
  const payTitle = payTitleOf(props);
  // Shared by pay button and notices, so the caller styles whichever appears with the same props.
  const look = {
    type: props.primaryButtonType,
    style: props.primaryButtonStyle,
    textStyle: props.primaryButtonTitleStyle,
  };
  // Only undefined or null falls back to disabled; an explicit false is kept. That is why this
  // uses ?? and not ||.
  const notice = {
    ...look,
    placeHolders: props.paymentDatePlaceholder,
    disabled: isPrimaryButtonDisabled ?? true,
    // It is there to be read, so it is not dimmed.
    disabledStyle: { backgroundColor: buttons.disabledThree, opacity: 1 },
    disabledTextStyle: { color: textColorTwo },
  };
  // The date notice shows for a negative value, or when the bill is neither payable nor settled.
  // So a new bill of -50 gets just this notice, a new one of 1248 just the pay button, and a
  // settled one of 0 just the paid notice.
  return (
    <View style={styles.primary}>
      {(value < 0 || !(payTitle || status === SETTLED)) && (
        <KRButton
          {...notice}
          title={primaryButtonTitle || 'billing_credit_card_paid_date'}
          testKey={ids.paymentInfoCreditCardBillDateBtn}
        />
      )}
      {payTitle && (
        <KRButton
          {...look}
          title={primaryButtonTitle || payTitle}
          placeHolders={[props.price ?? '']}
          disabled={isPrimaryButtonDisabled}
          onPress={() => pay(props, payTitle)}
          testKey={ids.PaymentInfoPayBtn}
        />
      )}
      {status === SETTLED && (
        <KRButton
          {...notice}
          title={primaryButtonTitle || 'billing_details_bill_paid'}
          testKey={ids.paymentInfoBillPaidBtn}
        />
      )}
    </View>
  );
}

/**
 * Passes all its props on, as PrimaryButtons and its helpers read status, amount and callbacks
 * from the same object.
 */
export function PaymentButtons(props: PaymentButtonsProps) {
  const { status, withPayButton = true } = props;
  return (
    <KrView style={styles.column} testID={ids.PaymentInfoStatusView}>
      {withPayButton && <PrimaryButtons {...props} />}
      {props.withSecondaryButton && (
        <KRButton
          type={props.secondaryButtonType ?? 'secondary'}
          title={props.secondaryButtonTitle}
          style={[styles.further, props.secondaryButtonStyle]}
          textStyle={props.secondaryButtonTitleStyle}
          disabled={props.isSecondaryButtonDisabled}
          onPress={() => props.onSecondaryButtonPress?.(status)}
          testKey={ids.PaymentInfoSecondaryButton}
        />
      )}
      {props.withTertiaryButton && (
        <KRButton
          type={props.tertiaryButtonType ?? 'secondary'}
          title={props.tertiaryButtonTitle}
          style={[styles.further, props.tertiaryButtonStyle]}
          textStyle={props.tertiaryButtonTitleStyle}
          disabled={props.isTertiaryButtonDisabled}
          onPress={() => props.onTertiaryButtonPress?.(status)}
          testKey={ids.paymentInfoCardDownloadPDFBtn}
        />
      )}
      {props.customButtonsProps?.map((button, index) => (
        <KRButton key={index} style={styles.further} {...button} testID={ids.PaymentInfoButtons} />
      ))}
      {props.renderFooter?.()}
    </KrView>
  );
}

/**
 * The gap counts when two primary buttons show at once: a settled bill of -50 has the date notice
 * and the paid notice. The buttons after them bring their own top margin of 16.
 */
const styles = StyleSheet.create({
  column: { marginTop: 6 },
  primary: { gap: 16 },
  further: { marginTop: 16 },
});
