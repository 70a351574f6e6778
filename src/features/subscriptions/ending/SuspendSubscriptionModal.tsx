/*
 * Runs the dialog that suspends a subscription at the end of its paid period. The line supplies
 * the end date and the order's variables, OrderSteps moves from the confirmation to the result,
 * and a line that is already suspended gets a notice instead of an order.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { useSuspendProduct } from '@/graphql/orders/suspendProduct';
import { Illustrated, Paragraph } from '../Illustrated';
import { forOneLine } from '../orders/forOneLine';
import { NothingToOrder } from '../orders/NothingToOrder';
import { OrderSteps } from '../orders/OrderSteps';
import { useLineOrder, useOutageGuard } from '../orders/useLineOrder';
import { useEndingLine } from './useEndingLine';

interface BodyProps {
  /**
   * Finished text for the middle of a sentence: a formatted day, or words where the day is not
   * known.
   */
  terminationDate: string;
  onSuspend: () => void;
}

const SuspendSubscriptionBody = ({ terminationDate, onSuspend }: BodyProps) => (
  <>
    <Illustrated image={useThemeImages().icPauseCircle}>
      <Paragraph>
        <Paragraph i18nKey="subscription_suspend_modal_body1" />
        <Paragraph
          i18nKey="subscription_suspend_modal_body2"
          translateOption={{ terminationDate }}
          bold
        />
      </Paragraph>
    </Illustrated>
    <ModalPrimaryButton title="subscription_status_box_suspend_footer_link" onPress={onSuspend} />
  </>
);

function SuspendSubscriptionModal({
  openModalParams,
  closeModal,
}: ModalBodyProps<ModalEnum.SUSPEND_SUBSCRIPTION>) {
  const line = useEndingLine(openModalParams);
  const order = useLineOrder({
    intent: { kind: 'suspension' },
    isAsShown: 'always',
    mutation: useSuspendProduct(),
    variables: line.withoutTariff,
  });
  // Serves both the confirm button and the retry, so each attempt passes the outage guard.
  const suspend = useOutageGuard(closeModal)(order.place);
  // One object feeds the confirmation and the success text, so both name the same day.
  const end = { terminationDate: line.endDate };
  // After a successful order the reloaded line may itself read as suspended; without the isSuccess
  // test this notice would then replace the success view. The return has to stay below the hooks,
  // which must run on every render.
  if (line.isSuspended && !order.isSuccess)
    return <NothingToOrder reason="suspended" onClose={closeModal} />;
  return (
    <OrderSteps
      data={line}
      order={order}
      onTryAgain={suspend}
      onClose={closeModal}
      success={
        <ModalResultView
          title="subscription_suspended"
          description="subscription_suspended_body"
          descriptionTranslateOption={end}
        />
      }
      failure={{
        title: 'subscription_suspended_error_title',
        description: 'subscription_suspended_error_body',
      }}
    >
      <SuspendSubscriptionBody {...end} onSuspend={suspend} />
    </OrderSteps>
  );
}

export default forOneLine(SuspendSubscriptionModal);
