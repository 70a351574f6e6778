/*
 * Turns the controller's state and the record of the opened kind into props for the sheet. It is a
 * pure mapping, so it has to be called anew on each render to follow the controller.
 */
import { Types } from '@/packages/foundation/themes';
import type { MyPlanExtrasModalProps } from './MyPlanExtrasModal';
import type { ExtrasController } from './useMyPlanExtrasModal';

/** The sheet as the controller drives it; a host adds its cards and its looks. */
export function extrasModalProps(extras: ExtrasController): MyPlanExtrasModalProps {
  const { extraModalJson: record, loadingFailureError: failure, closeModal } = extras;
  // A record may lack options; the empty list then leaves first and second undefined, and the
  // sheet gets no amounts.
  const { options = [], paymentMethod, resultScreen: result } = record;
  const [first, second] = options;
  // The controller is spread first: its flags and handlers pass under their own names, and the
  // entries below win. After success the button closes the sheet; after a failure null makes it
  // try again.
  return {
    ...extras,
    type: Types.SECONDARY,
    title: record.title,
    paymentTypeTitle: record.paymentTypeTitle,
    paymentTypeOptions: options,
    paymentAmountTitle: record.paymentAmountTitle,
    paymentAmountFirstTypeOptions: first?.items,
    paymentAmountSecondTypeOptions: second?.items,
    paymentFooterFirstTypeDescription: first?.description,
    paymentFooterSecondTypeDescription: second?.description,
    confirmButtonTitle: paymentMethod?.firstButtonText,
    cancelButtonTitle: paymentMethod?.secondButtonText,
    handleCancelButtonPress: closeModal,
    onSelectDefaultCard: extras.handleSelectDefaultCard,
    onPressSaveCard: extras.handlePressSaveNewCard,
    loadingMessage: record.loadingScreen?.loadingMessage,
    ...(extras.isLoadingSuccessful
      ? {
          doneLoadingMainTitle: result?.title,
          doneLoadingSubTitle: result?.message,
          doneLoadingPrimaryButtonText: result?.buttonText,
          doneLoadingPrimaryButtonAction: closeModal,
        }
      : {
          doneLoadingMainTitle: failure.message,
          doneLoadingSubTitle: failure.description,
          doneLoadingPrimaryButtonText: result?.failureButtonText,
          doneLoadingPrimaryButtonAction: null,
        }),
  };
}
