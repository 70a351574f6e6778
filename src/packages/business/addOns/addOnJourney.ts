import type { ConfirmationModalJourneyHandle } from '@/packages/framework/ConfirmationModalJourney/ConfirmationModalJourney';
import { ADD_ON_DETAILS_QUICK_ACTION_MENU_CONFIG, type QuickActionTexts } from '../quickActions';
import type { AddOn, AddOnAction } from './addOnRecords';

export interface AddOnOrder {
  QAmode: AddOnAction;
}

export interface AddOnJourneyProps extends Pick<AddOn, 'name' | 'validFor'> {
  withStartDate?: boolean;
  /** The texts of each action. An action without them opens nothing. */
  QAConfig?: Partial<Record<AddOnAction, QuickActionTexts>>;
  /** Called after the user has confirmed; fails by rejecting. */
  onQAConfirmPress?: (order: AddOnOrder) => Promise<unknown>;
  onPrimaryModalSuccessPress?: () => void;
  onSecondaryModalFailurePress?: () => void;
}

/** Asks whether an add-on is to be bought, changed, removed or requested. */
export function openAddOnJourney(
  journey: ConfirmationModalJourneyHandle<AddOnOrder> | null,
  QAmode: AddOnAction,
  {
    name = '',
    validFor,
    withStartDate = true,
    QAConfig = ADD_ON_DETAILS_QUICK_ACTION_MENU_CONFIG,
    ...host
  }: AddOnJourneyProps,
) {
  const texts = QAConfig[QAmode];
  if (!texts) return;
  const { CONFIRM, LOADING, SUCCESS, FAILURE } = texts;
  const hasHint = {
    REMOVE: !!validFor?.endDate,
    BUY: withStartDate,
    REQUEST: true,
    EDIT: true,
    CANCEL_REQUEST: false,
  }[QAmode];
  journey?.setConfigs({
    dataToBeSent: { QAmode },
    confirmationQuickActionConfig: {
      ...CONFIRM,
      descriptionPlaceHolders: [name],
      hint: hasHint ? CONFIRM.hint : undefined,
      hintPlaceHolders: QAmode === 'REMOVE' ? validFor?.endDate : undefined,
      // With nothing to run, a confirmation must not end in a success.
      ...(!host.onQAConfirmPress && { onConfirmPress: undefined }),
    },
    loadingScreenConfig: LOADING,
    successConfigScreen: {
      ...SUCCESS,
      descriptionPlaceHolders: [name],
      primaryButtonProps: {
        ...SUCCESS.primaryButtonProps,
        onPress: host.onPrimaryModalSuccessPress,
      },
    },
    failureConfigScreen: {
      ...FAILURE,
      secondaryButtonProps: FAILURE.secondaryButtonProps && {
        ...FAILURE.secondaryButtonProps,
        onPress: host.onSecondaryModalFailurePress,
      },
    },
  });
  journey?.openQAM();
}
