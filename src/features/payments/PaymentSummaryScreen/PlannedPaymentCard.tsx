import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatMoney } from '@/core/format/crowns';
import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { Fonts, Metrics, useThemeImages } from '@/core/theme';
import { PrimaryButton, SecondaryButton } from '@/core/ui/Buttons/Buttons';
import { BasicCard } from '@/core/ui/CardSections/BasicCard';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import type { PlannedPayment } from '../plannedPayments/usePlannedPayment';

interface FactProps {
  label: string;
  value?: string;
  icon?: ReactNode;
  isRight?: boolean;
}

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
  const { billingAccountId, serviceNumber, amount, icon, cardNumber, nextDate } = item;
  const images = useThemeImages();
  const { openModal } = useModalOpener();
  const price = formatMoney({ value: Number(amount?.value ?? NaN), unit: amount?.currencyID });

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
        <Fact label="payment_summary_card_date" value={nextDate} isRight />
      </View>
      {item.showPayButton ? (
        <PrimaryButton
          title={Translator.translate('payment_summary_button_pay', [], { amount: price })}
          onPress={() => openModal(ModalEnum.REPAY_KRTV_TARVO, { billingAccountId, serviceNumber })}
          style={styles.button}
        />
      ) : (
        <SecondaryButton
          title="payment_summary_button_planned"
          leftIcon={{ name: images.icCircleTickGreen, size: Metrics.icons.small }}
          onPress={() => showAlert(Translator.translate('payment_summary_under_construction'))}
          textStyle={styles.afterIcon}
          style={styles.button}
        />
      )}
    </BasicCard>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 200, marginHorizontal: 0, marginVertical: 0 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.baseMargin },
  left: { flexShrink: 1 },
  right: { alignItems: 'flex-end' },
  value: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin, minHeight: 24 },
  afterIcon: { marginLeft: Metrics.spacing.medium, fontSize: Fonts.size.button, lineHeight: 24 },
  button: { width: '100%', marginTop: 0 },
});
