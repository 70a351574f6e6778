import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { EmptyView } from '@/core/ui/QueryView';

/** Where a link ends that names no bill of this customer. */
export const NoSuchBill = () => (
  <EmptyView title="billing_no_such_bill_title" description="billing_no_such_bill_text">
    <ModalPrimaryButton
      title="billing_no_such_bill_button"
      onPress={() => navigationAdapter.replace('BillingScreenSecond')}
    />
  </EmptyView>
);
