/*
 * Draws the payment panel of one bill or of the running period: a table of facts, an optional
 * message, then the buttons that the payment info asks for. The info arrives ready-made, and
 * getPaymentStateMessage turns it into the message. Paying opens a modal, downloading navigates to
 * the PDF screen, and the credit note button raises an explanatory alert.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { BillingPanel } from '../BillingPanel';
import type { PaymentInfo } from '../model/paymentInfo';
import { getPaymentStateMessage } from '../model/paymentStateMessage';
import { MessageView } from './MessageView';
import { PaymentInfoTable } from './PaymentInfoTable';

interface BillDetailPaymentInfoProps extends PaymentInfo {
  /**
   * Goes to both the payment modal and the PDF screen, to say whose bill is meant.
   */
  billingAccountId: string;
  /** Says that the document is for the account's administrator. */
  isEndUser?: boolean;
}

/**
 * The texts are translated when the button is pressed, not when the module loads.
 */
const explainCreditNote = () =>
  showAlert(
    Translator.translate('billing_payment_info_credit_note_title'),
    Translator.translate('billing_payment_info_credit_note_body'),
    [{ text: Translator.translate('billing_payment_info_credit_note_confirm') }],
  );

/** The state of a bill, what it means, and what can be done about it. */
export function BillDetailPaymentInfo({
  billingAccountId,
  isEndUser,
  ...info
}: BillDetailPaymentInfoProps) {
  // An absent downloadButton means that the download is offered, so hiding it takes an explicit
  // false. The pay and credit note buttons work the other way round and stay hidden unless the
  // info asks for them.
  const { payButton, downloadButton = true, billNo = '', billId } = info;
  const borderColor = useTheme().colors.borderColorThree;
  const { openModal } = useModalOpener();
  // False for the running period, which therefore shows no message whatever its info says.
  const message = !info.isCurrentBill && getPaymentStateMessage(info);
  return (
    <BillingPanel style={[card, { borderColor }]}>
      <PaymentInfoTable {...info} />
      {message && <MessageView {...message} />}
      {payButton?.show && (
        <KRButton
          title={payButton.title}
          disabled={payButton.isDisabled}
          onPress={() => openModal(ModalEnum.Payment, { id: billingAccountId, billId })}
          testKey="payBillButton"
        />
      )}
      {downloadButton && (
        <KRButton
          type="secondary"
          title="billing_payment_info_download_button"
          onPress={() => navigationAdapter.navigate('PdfFileScreen', { billingAccountId, billNo })}
          testKey="downloadBillButton"
        />
      )}
      {isEndUser && <KRGText i18nKey="billing_payment_info_download_subtext" textAlign="center" />}
      {info.creditNoteButton && (
        <KRButton
          type="secondary"
          title="billing_payment_info_credit_note_button"
          onPress={explainCreditNote}
        />
      )}
    </BillingPanel>
  );
}

const card: ViewStyle = {
  gap: Metrics.QMA12.verticalMargin,
  padding: Metrics.QMA12.horizontalPadding,
  borderWidth: StyleSheet.hairlineWidth,
};
