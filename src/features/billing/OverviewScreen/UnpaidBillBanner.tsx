/*
 * Shows a banner for one bill, with the month its billing period starts in, and a button that
 * opens the payment dialog for that payer and bill. The close button is turned off, so the banner
 * stays for as long as the parent renders it.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useTheme } from '@/core/theme';
import { KRBanner } from '@/packages/foundation/components/KRBanner/KRBanner';
import { formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { Translator } from '@/packages/foundation/services/translator';
import type { Bill } from '../model/records';

export function UnpaidBillBanner({ bill, payerId }: { bill: Bill; payerId: string }) {
  const { backgroundGradientColors } = useTheme().colors;
  const { openModal } = useModalOpener();
  // The start alone names the month: a period from 15 March to 14 April goes by March. Without a
  // start, `month` stays empty, and that picks the description without a month.
  const start = bill.billingPeriod?.startDateTime;
  // Only English writes a month in mid-sentence with a capital.
  const month = start ? formatWithPattern(start, 'MMMM') : '';
  return (
    <KRBanner
      backgroundColors={backgroundGradientColors}
      title="billing_banner_title"
      description={
        month
          ? Translator.translate('billing_banner_description', [], { month })
          : 'billing_banner_description_no_month'
      }
      primaryButtonTitle="billing_banner_button_pay"
      onPrimaryButtonPress={() => openModal(ModalEnum.Payment, { id: payerId, billId: bill.id })}
      withCloseButton={false}
    />
  );
}
