/*
 * Asks for confirmation and then orders a replacement eSIM. The modal reads the line, picks the
 * ids for the swap from it and gives both line and order to OrderSteps, with the confirmation as
 * its content. Nothing is ordered before the primary button is pressed, and trying again calls the
 * same function as that button.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { useESIMSwapCreate } from '@/graphql/sim/swapToESim';
import { Illustrated, Paragraph } from '../../Illustrated';
import { forOneLine } from '../../orders/forOneLine';
import { OrderSteps } from '../../orders/OrderSteps';
import { useLine } from '../../orders/useLine';
import { useLineOrder } from '../../orders/useLineOrder';
import { selectSwapIds } from '../swapIds';
import { useHomeAfterClosing } from './useHomeAfterClosing';

const TEST_ID = 'Reissue_eSim_Modal_View';

/**
 * Used both for a failed order and for a line that could not be read, so the user sees the same
 * message in either case.
 */
const failure = {
  title: 'reissue_esim_modal_error_title',
  description: 'reissue_esim_modal_error_description',
};

interface ConfirmationProps {
  /**
   * Receives order.place. The confirmation itself knows nothing of the line or the state of the
   * order.
   */
  onOrder: () => void;
  onClose: () => void;
}

/**
 * The hook inside the markup is allowed because it runs unconditionally on every render. It must
 * not move into a condition or a callback.
 */
const ReissueESimConfirmation = ({ onOrder, onClose }: ConfirmationProps) => (
  <>
    <Illustrated
      image={useThemeImages().icWarningHi}
      size={95}
      testID={TEST_ID}
      imageTestID={`${TEST_ID}_Icon`}
    >
      <Paragraph i18nKey="reissue_esim_modal_title" bold testKey={`${TEST_ID}_Title`} />
      <Paragraph i18nKey="reissue_esim_modal_description" testKey={`${TEST_ID}_Description`} />
    </Illustrated>
    <ModalPrimaryButton
      title="reissue_esim_modal_cta_reissue"
      onPress={onOrder}
      testKey={`${TEST_ID}_Cta_Primary`}
    />
    <ModalSecondaryButton
      title="reissue_esim_modal_cta_cancel"
      onPress={onClose}
      style={{ marginTop: Metrics.baseMargin }}
      testKey={`${TEST_ID}_Cta_Secondary`}
    />
  </>
);

function ReissueESimModal({
  openModalParams,
  setOnCloseHandler,
  closeModal,
}: ModalBodyProps<ModalEnum.REISSUE_ESIM>) {
  useHomeAfterClosing(setOnCloseHandler);
  // The modal's parameters say which line is meant, and useLine reads the data. Its result serves
  // twice: as the source of the ids and as the data whose state OrderSteps shows.
  const line = useLine(openModalParams);
  // The intent and the mutation are those of the order step in the eSIM swap wizard. There the
  // order goes out by itself, here it waits for a press. The ids come from the line, so they
  // depend on its having been read.
  const order = useLineOrder({
    intent: { kind: 'newSim' },
    isAsShown: 'always',
    mutation: useESIMSwapCreate(),
    variables: selectSwapIds(line),
  });
  return (
    <OrderSteps
      data={line}
      order={order}
      onTryAgain={order.place}
      onClose={closeModal}
      success={
        <ModalResultView
          title="reissue_esim_modal_success_title"
          description="reissue_esim_modal_success_description"
        />
      }
      failure={failure}
      dataFailure={failure}
    >
      <ReissueESimConfirmation onOrder={order.place} onClose={closeModal} />
    </OrderSteps>
  );
}

/**
 * Unlike the unblock modal, this one is wrapped without options, so the defaults of forOneLine
 * apply.
 */
export default forOneLine(ReissueESimModal);
