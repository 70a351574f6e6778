/*
 * Draws one card of the payment carousel: service number, price, card number and, where known, a
 * date, with a button or a line of text below. The facts have two sources. When the item asks for
 * a pay button, price and date come from the item itself; otherwise they come from useNextPayment,
 * which is queried with the item's service number and subscription type. The flags worked out at
 * the top of the card decide both the facts and what drawOutlook puts under them, so the two have
 * to be changed together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatCrowns, formatMoney } from '@/core/format/crowns';
import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { getDateWithFormat } from '@/core/language/dates';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { Fonts, Metrics, useThemeImages } from '@/core/theme';
import { PrimaryButton, SecondaryButton } from '@/core/ui/Buttons/Buttons';
import { BasicCard } from '@/core/ui/CardSections/BasicCard';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { LoadingCard } from '@/core/ui/LoadingCard/LoadingCard';
import { LoadingCardType } from '@/core/ui/LoadingCard/loadingCardTypes';
import { useNextPayment } from '@/features/subscriptions';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Translator } from '@/packages/foundation/services/translator';
import { ContentImportance } from '@/packages/framework/contentImportance';
import { showAlert } from '@/platform/alert';
import type { PlannedPayment } from '../plannedPayments/usePlannedPayment';

interface FactProps {
  label: string;
  value?: string;
  icon?: ReactNode;
  isRight?: boolean;
}

/**
 * The label is a translation key, while the value is shown as it is given. The value's row has a
 * minimum height of 24, so a fact without a value takes up its line all the same.
 */
const Fact = ({ label, value, icon, isRight }: FactProps) => (
  <View style={isRight ? styles.right : styles.left}>
    <KRGText i18nKey={label} medium light />
    <View style={styles.value}>
      {icon}
      <KRGText regular bold style={styles.left}>
        {value}
      </KRGText>
    </View>
  </View>
);

export function PlannedPaymentCard({ item, width }: { item: PlannedPayment; width: number }) {
  const { billingAccountId, serviceNumber, subscriptionType, icon, cardNumber } = item;
  const images = useThemeImages();
  const { openModal } = useModalOpener();
  const { next, outlook, isLoading, isError, retry } = useNextPayment({
    productAssetInfo: { serviceNumber, productConsumptionData: { subscriptionType } },
  });
  const isDue = item.showPayButton;
  // Needs an Ok importance, an amount and a date all at once. An amount of 0 counts as none, so
  // such a card shows the outlook text instead of the planned button.
  const isPlanned = next?.importance === ContentImportance.Ok && next.amount && next.date;
  const plannedDate = isPlanned ? getDateWithFormat(next.date, 'long_day_of_month') : undefined;
  // The item's date is taken as it stands; only the queried one is formatted here. If neither
  // exists, the date fact is left out altogether.
  const date = isDue ? item.nextDate : plannedDate;
  // Number(null) would be 0, so a missing amount is turned into NaN first and can't pass for a
  // price of zero.
  const price = isDue
    ? formatMoney({ value: Number(item.amount?.value ?? NaN), unit: item.amount?.currencyID })
    : formatCrowns(next?.amount);

  // The order of the cases matters: a due payment keeps its pay button even if the query has
  // failed, and a failure is looked at before the outlook text.
  function drawOutlook() {
    if (isDue) {
      return (
        <PrimaryButton
          title={Translator.translate('payment_summary_button_pay', [], { amount: price })}
          onPress={() => openModal(ModalEnum.REPAY_KRTV_TARVO, { billingAccountId, serviceNumber })}
          style={styles.button}
        />
      );
    }
    // Retry is offered only if there is nothing to show. If an earlier result is still there after
    // an error, the card goes on using it.
    if (isError && !next)
      return <SecondaryButton title="button_try_again" onPress={retry} style={styles.button} />;
    if (!isPlanned) return <KRGText i18nKey={outlook} regular style={styles.outlook} />;
    return (
      <SecondaryButton
        title="payment_summary_button_planned"
        leftIcon={{ name: images.icCircleTickGreen, size: Metrics.icons.small }}
        onPress={() => showAlert(Translator.translate('payment_summary_under_construction'))}
        textStyle={styles.afterIcon}
        style={styles.button}
      />
    );
  }

  // A due card takes its price and date from the item, so it doesn't wait for the query.
  if (isLoading && !isDue) {
    return (
      <BasicCard shadow style={[styles.card, { width }]} containerStyle={styles.loading}>
        <LoadingCard type={LoadingCardType.PAYMENT_HEADER} style={styles.placeholder} />
      </BasicCard>
    );
  }
  return (
    <BasicCard shadow style={[styles.card, { width }]} containerStyle={styles.content}>
      <View style={styles.row}>
        <Fact
          label="payment_summary_card_service"
          value={krPhoneNumberFormatter(serviceNumber)}
          icon={icon && <Icon name={images[icon]} size={Metrics.icons.small} />}
        />
        <Fact label="payment_summary_card_payment" value={price} isRight />
      </View>
      <View style={styles.row}>
        <Fact label="payment_summary_card_number" value={cardNumber} />
        {!!date && <Fact label="payment_summary_card_date" value={date} isRight />}
      </View>
      {drawOutlook()}
    </BasicCard>
  );
}

/**
 * The placeholder's height equals the card's minHeight of 200, and the loading container has no
 * padding, so loading doesn't push the card beyond its minimum.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 200, marginHorizontal: 0, marginVertical: 0 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 12, paddingHorizontal: 16 },
  loading: { paddingHorizontal: 0, paddingVertical: 0 },
  placeholder: { width: '100%', height: 200 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.baseMargin },
  left: { flexShrink: 1 },
  right: { alignItems: 'flex-end' },
  value: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin, minHeight: 24 },
  afterIcon: { marginLeft: Metrics.spacing.medium, fontSize: Fonts.size.button, lineHeight: 24 },
  button: { width: '100%', marginTop: 0 },
  outlook: { paddingVertical: 10, textAlign: 'center' },
});
