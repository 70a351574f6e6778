import type { ViewStyle } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics } from '@/core/theme';
import { EmptyView } from '@/core/ui/QueryView';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';

/** Where a link ends that names no bill of this customer. */
export const NoSuchBill = () => (
  <EmptyView title="billing_no_such_bill_title" description="billing_no_such_bill_text">
    <KRButton
      type="primary"
      title="billing_no_such_bill_button"
      onPress={() => navigationAdapter.replace('BillingScreenSecond')}
      style={button}
    />
  </EmptyView>
);

const button: ViewStyle = { paddingHorizontal: Metrics.section };
