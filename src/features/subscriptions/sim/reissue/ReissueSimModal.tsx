/*
 * Turns the contact and address data in the modal's parameters into an order for a new SIM card.
 * useLine supplies the ids, useLineOrder holds the order, useOncePerOpening sets it off, and
 * OrderSteps shows its state and result. OrderSteps has no children here, as there is nothing to
 * confirm.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { fingerprint } from '@/features/payments';
import { useSIMSwapCreate } from '@/graphql/sim/swapSim';
import { OrderSteps } from '../../orders/OrderSteps';
import { useLine } from '../../orders/useLine';
import { useOncePerOpening, useLineOrder } from '../../orders/useLineOrder';
import { selectSwapIds } from '../swapIds';
import { useHomeAfterClosing } from './useHomeAfterClosing';

const failure = { title: 'reissue_sim_fail_title', description: 'reissue_sim_fail_body' };

/** Orders a new card to the address that it is opened with, without another question. */
export default function ReissueSimModal({
  openModalParams: delivery,
  setOnCloseHandler,
  closeModal,
}: ModalBodyProps<ModalEnum.REISSUE_SIM>) {
  useHomeAfterClosing(setOnCloseHandler);
  const { givenName, familyName, streetName, streetNr, streetNrLast, city, postcode } = delivery;
  const line = useLine(delivery);
  // Can be missing as long as the line is not read. The variables below are then missing as a
  // whole, so delivery data is not combined with absent ids.
  const ids = selectSwapIds(line);
  // The fingerprint makes the delivery data part of the intent: the same data gives the same
  // terms, while a changed address normally gives other ones.
  const order = useLineOrder({
    intent: { kind: 'newSim', terms: String(fingerprint(delivery)) },
    isAsShown: 'always',
    mutation: useSIMSwapCreate(),
    variables: ids && {
      ...ids,
      deliveryInstructionType: delivery.selectedMethod,
      phoneNumber: delivery.phone,
      givenName,
      familyName,
      streetName,
      streetNr,
      streetNrLast,
      city,
      postcode,
    },
  });
  // Starts the order without a press. It gets the line too, because the ids for the order come
  // from there. A retry goes through onTryAgain instead.
  useOncePerOpening(closeModal, line, order.place);

  return (
    <OrderSteps
      data={line}
      order={order}
      onTryAgain={order.place}
      onClose={closeModal}
      success={
        <ModalResultView title="reissue_sim_success_title" description="reissue_sim_success_body" />
      }
      failure={failure}
      dataFailure={failure}
    />
  );
}
