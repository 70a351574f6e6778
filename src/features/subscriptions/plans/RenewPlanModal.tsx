/*
 * Lets the customer choose a tariff for a line that is not running and then hands over to the
 * order. The modal has two stages told apart by the renewal state: while it is empty the picker is
 * shown, and once it is filled RenewalOrder takes over and places the order on mounting. Going
 * back for a review empties the state again, and the choice survives because the draft is held
 * here.
 */
import { useState } from 'react';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useDraft } from '@/core/session/draft';
import { useThemeColors, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { mergeStates } from '@/graphql/client/mergeStates';
import { selectProductOfferingItem, selectProductOfferingPrice } from '@/graphql/model/offerings';
import { selectLastSuspendedSubscription } from '@/graphql/model/product';
import { useProductOfferingQualification } from '@/graphql/offers/productOfferingQualification';
import { Illustrated, Paragraph } from '../Illustrated';
import { forOneLine } from '../orders/forOneLine';
import { NothingToOrder } from '../orders/NothingToOrder';
import { WhenReady } from '../orders/OrderSteps';
import { useLine } from '../orders/useLine';
import { ifComplete, useOutageGuard } from '../orders/useLineOrder';
import { PlanPicker } from './PlanPicker';
import { RenewalOrder, type Renewal } from './RenewalOrder';

function RenewPlanModal({ openModalParams, closeModal }: ModalBodyProps<ModalEnum.RENEW_PLAN>) {
  const { icBraceletOn } = useThemeImages();
  const { alert } = useThemeColors();
  const guard = useOutageGuard(closeModal);
  const line = useLine(openModalParams);
  const offers = useProductOfferingQualification(line.baNumber, line.serviceNumber);
  const plans = offers.productOfferingList;
  // The tariff that was last suspended is proposed first; failing that, the first one on offer.
  const proposed = selectLastSuspendedSubscription(plans, line.tree?.products?.[0]) ?? plans?.[0];
  // The default is worked out on each render while the draft is undefined, so the proposal appears
  // as soon as the offers arrive. A choice by the customer then takes its place.
  const [selectedId = proposed?.productOffering?.id ?? '', setSelectedId] =
    useDraft<string>('plan');
  // Holds a copy of what was confirmed. Later renders of the line or the offers do not alter the
  // variables or the amount of an order already handed over.
  const [renewal, setRenewal] = useState<Renewal>();
  // Must come before the check for a running line. A successful renewal can make the line active,
  // and the notice that there is nothing to order would then replace the result. The hooks all
  // stand above this return, as React needs the same ones on every render.
  if (renewal) {
    return (
      <RenewalOrder {...renewal} onReview={() => setRenewal(undefined)} onClose={closeModal} />
    );
  }
  // A line without an active tariff passes as well, so the tariffs are offered not only to
  // suspended lines.
  if (line.activeTariff && !line.isSuspended)
    return <NothingToOrder reason="running" onClose={closeModal} />;

  // Also decides whether the button is enabled: without complete variables there is nothing to
  // hand over.
  const variables = ifComplete({ ...line.root, addProductOfferingId: selectedId });
  const plan = selectProductOfferingItem(plans, selectedId);
  const planName = plan?.name ?? '';
  // Turns a null price into undefined, which is what the optional amount of a renewal accepts.
  const amount = selectProductOfferingPrice(plan)?.value ?? undefined;
  const isAsShown = () => offers.hasPrice(selectedId, amount);
  return (
    <WhenReady data={mergeStates(line, offers)}>
      <Illustrated image={icBraceletOn}>
        <Paragraph>
          <Paragraph i18nKey="subscription_renew_modal_body_1" />
          <Paragraph i18nKey="subscription_renew_modal_body_2" bold color={alert.positive} />
          <Paragraph i18nKey="subscription_renew_modal_body_3" />
        </Paragraph>
      </Illustrated>
      <PlanPicker
        title="subscription_renew_modal_question_how_fast"
        plans={plans}
        selectedId={selectedId}
        onSelect={setSelectedId}
      />
      <ModalPrimaryButton
        title="subscription_renew_modal_title"
        disabled={!variables}
        onPress={guard(() => setRenewal(variables && { variables, planName, amount, isAsShown }))}
        testKey="PlanSelection-Btn"
      />
    </WhenReady>
  );
}

export default forOneLine(RenewPlanModal);
