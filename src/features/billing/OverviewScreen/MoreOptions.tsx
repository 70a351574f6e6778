/*
 * Draws a panel with two rows for one payer: the first navigates to another screen, the second
 * opens the payment dialog. Both hand the payer's id on under the name `id`.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useThemeImages } from '@/core/theme';
import { OptionRow } from '@/core/ui/OptionRow/OptionRow';
import { BillingPanel } from '../BillingPanel';

export function MoreOptions({ payerId: id }: { payerId: string }) {
  const { icMakePayment, icPayment, icChevronRightRed } = useThemeImages();
  const { openModal } = useModalOpener();
  return (
    <BillingPanel>
      <OptionRow
        title="billing_more_payment_overview"
        leftIcon={icMakePayment}
        rightIcon={icChevronRightRed}
        onPress={() => navigationAdapter.navigate('ReceivedPaymentOverview', { id })}
        containerStyle={first}
        testID="billing_more_payment_overview"
      />
      <OptionRow
        title="billing_more_pay"
        leftIcon={icPayment}
        rightIcon={icChevronRightRed}
        onPress={() => openModal(ModalEnum.Payment, { id })}
        testID="billing_more_pay"
      />
    </BillingPanel>
  );
}

/**
 * For the first row alone, which has no row above it to be divided from. It can stand below the
 * component because it is read at render time, after the module has run.
 */
const first = { borderTopWidth: 0 };
