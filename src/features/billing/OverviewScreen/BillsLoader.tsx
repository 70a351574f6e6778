import { Metrics } from '@/core/theme';
import { Chart } from '@/packages/billing/components/Chart/Chart';
import { CurrentBillCardLoader } from '@/packages/billing/components/CurrentBillCard/CurrentBillCardLoader';
import { BillingPanel } from '../BillingPanel';

/** Stands for the whole screen until all of it can be shown. */
export const BillsLoader = () => (
  <>
    <Chart isLoading />
    <BillingPanel style={padded}>
      <CurrentBillCardLoader />
    </BillingPanel>
  </>
);

const padded = { paddingVertical: Metrics.QMA12.verticalMargin };
