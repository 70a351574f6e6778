/*
 * Runs the cancellation dialog for either kind of subscription. The line's data decides between a
 * TV and a mobile order, and that choice then sets the texts, the mutation and the success view.
 * OrderSteps receives the line, the chosen order and the views for each outcome, with the
 * confirmation body as its child.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { getProductGroup } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { useCancelSubscription } from '@/graphql/orders/cancelSubscription';
import { useCancelKRTVTarvoSubscription } from '@/graphql/orders/cancelTvSubscription';
import { forOneLine } from '../orders/forOneLine';
import { OrderSteps } from '../orders/OrderSteps';
import { selectKRTVTarvoL1ProductId, TV_ROOT } from '../orders/productTree';
import { useLineOrder, useOutageGuard } from '../orders/useLineOrder';
import { CancelSubscriptionBody, getModalText } from './CancelSubscriptionBody';
import { CancelSubscriptionSuccess } from './CancelSubscriptionSuccess';
import { useEndingLine } from './useEndingLine';

/** Ends a TV subscription, or a mobile one, whose number can then move to another operator. */
function CancelSubscriptionModal({
  openModalParams,
  setTitle,
  closeModal,
}: ModalBodyProps<ModalEnum.CANCEL_SUBSCRIPTION>) {
  const line = useEndingLine(openModalParams);
  // Both orders are set up on every render, because hooks may not be called conditionally; just
  // the chosen one is ever placed.
  const mobileOrder = useLineOrder({
    intent: { kind: 'cancellation' },
    isAsShown: 'always',
    mutation: useCancelSubscription(),
    variables: line.withoutTariff,
  });
  const tvOrder = useLineOrder({
    intent: { kind: 'tvCancellation' },
    isAsShown: 'always',
    mutation: useCancelKRTVTarvoSubscription(),
    variables: {
      ...line.root,
      productOfferingID: TV_ROOT,
      level1ProductInstanceID: selectKRTVTarvoL1ProductId(line.tree),
    },
  });
  // Once the TV order has left idle the dialog stays with TV. Without that first test, a product
  // tree that reloads without the TV product would switch to the idle mobile order in mid-course.
  const isTv =
    !tvOrder.isIdle ||
    getProductGroup(line.tree?.products?.[0]) === SubscriptionType.KrtvSubscription;
  const order = isTv ? tvOrder : mobileOrder;
  // The first attempt and a retry share this guarded call, so neither goes round the outage guard.
  const cancel = useOutageGuard(closeModal)(order.place);
  const texts = getModalText(isTv);
  const failure = { title: 'cancel_subscription_modal_error_title', description: texts.error };

  // For mobile the answer carries the code the user needs, so it is handed on; TV needs just the
  // end date.
  const success = isTv ? (
    <ModalResultView
      title="cancel_KRTV_subscription_modal_success_title"
      description="cancel_KRTV_subscription_modal_success_body"
      descriptionTranslateOption={{ date: line.endDate }}
    />
  ) : (
    <CancelSubscriptionSuccess
      answer={mobileOrder.answer}
      serviceNumber={line.serviceNumber}
      setTitle={setTitle}
      onClose={closeModal}
    />
  );

  return (
    <OrderSteps
      data={line}
      order={order}
      onTryAgain={cancel}
      onClose={closeModal}
      success={success}
      failure={failure}
      dataFailure={failure}
    >
      <CancelSubscriptionBody
        texts={texts}
        date={line.isSuspended ? undefined : line.endDate}
        onCancel={cancel}
        onClose={closeModal}
      />
    </OrderSteps>
  );
}

export default forOneLine(CancelSubscriptionModal, { takes: 'tv', isFinal: true });
