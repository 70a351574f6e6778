/*
 * Shows the saved card, the price and two buttons: one leads to paying with another card, the
 * other orders with this one. It keeps no state and sends nothing itself; both choices go back to
 * the caller through callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Translator } from '@/packages/foundation/services/translator';
import type { BankCardData } from './bankCard';
import { PaymentCard } from './PaymentCard';

interface SavedCardPaymentViewProps {
  /**
   * May be missing: the picture then stays empty, while the price and both buttons are shown all
   * the same.
   */
  cardDataNormalized?: BankCardData;
  /**
   * Shown as it comes, both as the price and inside the title of the order button, so it must
   * already be formatted for reading.
   */
  formattedChosenProductPrice: string;
  changeCardViewToPaymentGateway: () => void;
  /**
   * Called by the primary button, although that button's translation key and test key speak of
   * cancelling. Nothing here blocks a second press, so the caller has to deal with repeated calls.
   */
  createProductOrder: () => void;
  /**
   * A translation key, not a finished text. The default applies only if it is left out.
   */
  description?: string;
  /** What stands behind the price; empty for something that is paid once. */
  period?: string;
}

/** Asks whether to pay with the saved card or with another one. */
export const SavedCardPaymentView = ({
  cardDataNormalized,
  formattedChosenProductPrice: amount,
  changeCardViewToPaymentGateway,
  createProductOrder,
  description = 'krtv_purchase_order_recap_price_payment_content',
  period = 'qma12_migration_intro_screen_order_recap_price_period',
}: SavedCardPaymentViewProps) => (
  <View style={styles.view}>
    <PaymentCard paymentCardData={cardDataNormalized} />
    <View style={styles.texts}>
      <KRGText
        i18nKey="krtv_purchase_order_recap_price_title"
        biggerText
        bold
        testKey="priceTitle"
      />
      <KRGText i18nKey={description} regular testKey="priceDesc" />
      <View style={styles.price} testID="PriceHeaderWithoutAlternation">
        <KRGText h4 bold testKey="monthlyPaymentAmount">
          {amount}
        </KRGText>
        {!!period && <KRGText i18nKey={period} regular testKey="monthlyPayment" />}
      </View>
    </View>
    <ModalSecondaryButton
      title="card_details_modal_change_card_button_title"
      onPress={changeCardViewToPaymentGateway}
      testKey="Payment_Modal_Change_Card_Button"
    />
    <ModalPrimaryButton
      title={Translator.translate(
        'krtv_purchase_order_recap_price_payment_modal_cancel_btn_content',
        [],
        { amount },
      )}
      onPress={createProductOrder}
      style={styles.next}
      testKey="Payment_Modal_Cancel_Button"
    />
  </View>
);

/**
 * `gap` spaces the price texts among themselves; the space between the two buttons comes from
 * `next`.
 */
const styles = StyleSheet.create({
  view: { paddingTop: Metrics.baseMargin },
  texts: { marginTop: Metrics.section, gap: Metrics.smallMargin },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: Metrics.smallMargin },
  next: { marginTop: Metrics.baseMargin },
});
