/*
 * Activates a delivered SIM card as soon as the dialog has the data it needs, with no press from
 * the customer. The line and its swap orders are read first and together supply the variables of
 * the order. Once both are ready the order is placed through the outage guard, and OrderSteps
 * shows loading, failure or success. If something was missing, a retry reads the data again, and
 * the order goes out when the variables are complete.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useThemeImages } from '@/core/theme';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';
import { mergeStates } from '@/graphql/client/mergeStates';
import { selectNewIccid } from '@/graphql/model/simCard/createSimCards';
import { useSubscriberOrders } from '@/graphql/orders/subscriberOrders';
import { invalidateProducts } from '@/graphql/products/products';
import { useActivateSim } from '@/graphql/sim/activateSim';
import { SIM_ORDER_CHANNEL } from '@/graphql/sim/swapOrder';
import { swapOrderStates } from '@/graphql/sim/useSimCard';
import { Illustrated, Paragraph } from '../../Illustrated';
import { OrderSteps } from '../../orders/OrderSteps';
import {
  selectLevel2ProductInstanceID,
  selectSimSwapProductOfferingId,
} from '../../orders/productTree';
import { useLine } from '../../orders/useLine';
import {
  ifComplete,
  useOncePerOpening,
  useOnceReady,
  useLineOrder,
  useOutageGuard,
} from '../../orders/useLineOrder';

const TEST_ID = 'activate_sim_modal_success';

/**
 * Used for a failed order and for failed data alike, since the customer sees one activation either
 * way.
 */
const failure = {
  title: 'activate_sim_failed_modal_title',
  description: 'activate_sim_failed_modal_subtitle',
};

function Activated() {
  const { icMobileSvg } = useThemeImages();
  const [title, text] = [
    'activate_sim_success_modal_title',
    'activate_sim_success_modal_subtitle',
  ] as const;
  // Takes the same two keys that are drawn below, so what is spoken and what is shown stay alike.
  useSpokenMessage([title, text]);
  return (
    <Illustrated
      image={icMobileSvg}
      size={135}
      testID={`${TEST_ID}_container`}
      imageTestID={`${TEST_ID}_icon`}
    >
      <Paragraph i18nKey={title} bold testKey={`${TEST_ID}_title`} />
      <Paragraph i18nKey={text} testKey={`${TEST_ID}_description`} />
    </Illustrated>
  );
}

/** Puts the card that has been delivered into service, without another question. */
export default function ActivateSimModal({
  openModalParams,
  closeModal,
}: ModalBodyProps<ModalEnum.ACTIVATE_SIM>) {
  const line = useLine(openModalParams);
  const orders = useSubscriberOrders(line.serviceNumber, swapOrderStates);
  // The product IDs come from the line's tree and the serial number from the first swap order, so
  // neither reading is enough alone. The result may be missing, which the retry below checks for.
  const variables = ifComplete({
    ...line.root,
    owningAccountID: line.caNumber,
    level2ProductInstanceID: selectLevel2ProductInstanceID(line.tree),
    simSwapProductOfferingId: selectSimSwapProductOfferingId(line.tree),
    channelId: SIM_ORDER_CHANNEL,
    simSwapSerialNumber: selectNewIccid(orders.simSwapSubscriberOrders[0]),
  });
  const order = useLineOrder({
    intent: { kind: 'activation' },
    isAsShown: 'always',
    mutation: useActivateSim(),
    variables,
  });
  const activate = useOutageGuard(closeModal)(order.place);
  const data = mergeStates(line, orders);
  // This is what starts the activation. The readiness check that follows covers the other case,
  // where the order was found incomplete and variables turn up later.
  useOncePerOpening(closeModal, data, activate);

  // What the order lacked may come with a new reading, and then it goes out.
  useOnceReady({ isLoading: !(order.isIncomplete && variables), isError: data.isError }, activate);
  // Refreshes both sources of the variables, as either may be the one that lacked something.
  const readAnew = () =>
    void Promise.all([invalidateProducts(line.serviceNumber), orders.refetch()]);

  // An incomplete order counts as loading while the swap orders are fetched again, so the failure
  // view gives way during the new reading. The retry places the order if variables exist and
  // otherwise only reads anew.
  return (
    <OrderSteps
      data={{ ...data, isLoading: data.isLoading || (order.isIncomplete && orders.isFetching) }}
      order={order}
      onTryAgain={variables ? activate : readAnew}
      onClose={closeModal}
      failure={failure}
      dataFailure={failure}
      success={<Activated />}
    />
  );
}
