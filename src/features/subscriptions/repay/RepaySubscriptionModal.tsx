import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { forOneLine } from '../orders/forOneLine';
import { Waiting, WhenReady } from '../orders/OrderSteps';
import { useLineNumbers } from '../orders/useLine';
import { AlreadyRepaid, GatewayRepayment } from './GatewayRepayment';
import { useRepayment } from './useRepayment';

function RepaySubscriptionModal({
  openModalParams,
  closeModal,
}: ModalBodyProps<ModalEnum.REPAY_SUBSCRIPTION>) {
  const line = useLineNumbers(openModalParams.serviceNumber);
  const repayment = useRepayment(line.baNumber, line.serviceNumber);
  if (line.isLoading && repayment.isError) return <Waiting />;
  if (repayment.wasPaidBefore) return <AlreadyRepaid />;
  return (
    <WhenReady data={repayment}>
      <GatewayRepayment repayment={repayment} onClose={closeModal} />
    </WhenReady>
  );
}

export default forOneLine(RepaySubscriptionModal, { takesTv: true });
