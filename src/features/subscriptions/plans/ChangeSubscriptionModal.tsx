/*
 * Lets the customer swap the tariff of one line for another and reports how the order went. The
 * line and its offers load side by side; the picked offering, compared with the present tariff,
 * yields the variables of the order and the direction of the change. OrderSteps receives the order
 * together with the picker and the result texts. Those texts come from a copy taken at submission,
 * because the line itself changes once the order succeeds.
 */
import { useEffect, useState } from 'react';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useDraft } from '@/core/session/draft';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { mergeStates } from '@/graphql/client/mergeStates';
import { selectProductOfferingItem, selectProductOfferingPrice } from '@/graphql/model/offerings';
import { useProductOfferingQualification } from '@/graphql/offers/productOfferingQualification';
import { useChangeProduct } from '@/graphql/orders/changeProduct';
import { forOneLine } from '../orders/forOneLine';
import { NothingToOrder } from '../orders/NothingToOrder';
import { OrderSteps } from '../orders/OrderSteps';
import { selectDeletedTariff } from '../orders/productTree';
import { useLine } from '../orders/useLine';
import { ifComplete, useLineOrder, useOutageGuard } from '../orders/useLineOrder';
import { PlanPicker } from './PlanPicker';
import { composeTranslations, PURCHASE_FLOW, selectPurchaseFlow } from './purchaseFlow';

function ChangeSubscriptionModal({
  openModalParams,
  setTitle,
  closeModal,
}: ModalBodyProps<ModalEnum.CHANGE_SUBSCRIPTION>) {
  const line = useLine(openModalParams);
  const offers = useProductOfferingQualification(line.baNumber, line.serviceNumber);
  const present = selectDeletedTariff(line.tree);
  // Until the customer picks something the draft is undefined and the present tariff counts as
  // selected. The confirm button is disabled for that very id, so an unchanged choice cannot be
  // ordered.
  const [selectedId = present.deleteL2ProductOfferingId, setSelectedId] = useDraft<string>('plan');
  const picked = selectProductOfferingItem(offers.productOfferingList, selectedId);
  const price = selectProductOfferingPrice(picked)?.value;
  // Undefined when the present tariff has no numeric price. The order then gets no variables, and
  // submitting takes no new copy for the result texts.
  const flow = selectPurchaseFlow(line.activeTariff, price ?? 0);
  const order = useLineOrder({
    intent: { kind: 'change', offeringId: selectedId, name: picked?.name ?? '' },
    // Closes over the id and price of this render, so the check concerns the price that was on
    // screen and not one looked up later.
    isAsShown: () => offers.hasPrice(selectedId, price),
    mutation: useChangeProduct(),
    variables: flow && ifComplete({ ...line.root, ...present, newProductOfferingId: selectedId }),
  });

  // Once the order is carried out, the present tariff is the new one and there is nothing to compare.
  const [sent, setSent] = useState({ flow: PURCHASE_FLOW.DOWNGRADE, planName: '' });
  // Trying again runs the same function, so a retry passes the outage guard and refreshes the copy
  // as well.
  const submit = useOutageGuard(closeModal)(() => {
    if (flow) setSent({ flow, planName: picked?.name ?? '' });
    order.place();
  });
  const start = order.answer?.createProductOrder?.requestedStartDate;
  const { success, failure } = composeTranslations(sent.planName, start)[sent.flow];

  const isAsking = order.isIdle;
  // Once the order leaves its idle state the heading is emptied, as the result cards bring titles
  // of their own.
  useEffect(() => setTitle(isAsking ? 'tariff_change_title' : ''), [isAsking, setTitle]);

  // The exception for success keeps the result on screen, should the line count as suspended after
  // the order.
  if (line.isSuspended && !order.isSuccess)
    return <NothingToOrder reason="suspended" onClose={closeModal} />;
  return (
    <OrderSteps
      data={mergeStates(line, offers)}
      order={order}
      onTryAgain={submit}
      onClose={closeModal}
      success={<ResultCard type="success" title={success.title} text={success.description} />}
      failure={failure}
    >
      <PlanPicker
        title="tariff_offer_title"
        plans={offers.productOfferingList}
        selectedId={selectedId}
        present={line.activeTariff}
        onSelect={setSelectedId}
      />
      <ModalPrimaryButton
        title="tariff_confirm_your_choice"
        disabled={!picked || selectedId === present.deleteL2ProductOfferingId}
        onPress={submit}
        testKey="confirmPickDataButton"
      />
    </OrderSteps>
  );
}

export default forOneLine(ChangeSubscriptionModal);
