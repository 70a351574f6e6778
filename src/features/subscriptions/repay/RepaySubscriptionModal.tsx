/*
 * Collects a missed payment for a TV line through the gateway alone, offering no saved card, and
 * shows AlreadyRepaid at once when the payment was made before, without waiting for the reading.
 */
import { forOneLine, type LineDialogProps } from '../orders/forOneLine';
import { WhenReady } from '../orders/OrderSteps';
import { AlreadyRepaid, GatewayRepayment } from './GatewayRepayment';
import { useRepayment } from './useRepayment';

function RepaySubscriptionModal({ openModalParams: line, closeModal }: LineDialogProps) {
  const repayment = useRepayment(line.baNumber, line.serviceNumber);
  if (repayment.wasPaidBefore) return <AlreadyRepaid />;
  return (
    <WhenReady data={repayment}>
      <GatewayRepayment repayment={repayment} isUnasked onClose={closeModal} />
    </WhenReady>
  );
}

export default forOneLine(RepaySubscriptionModal, { takes: 'tv' });
