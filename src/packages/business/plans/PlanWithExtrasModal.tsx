import type { StyleProp, ViewStyle } from 'react-native';

import type { ExtrasOfferState } from '@/packages/myPlan/extras/MyPlanExtrasModal';
import {
  useMyPlanExtrasModal,
  type ExtrasSettings,
} from '@/packages/myPlan/extras/useMyPlanExtrasModal';
import { ADD_USAGE_EXTRAS_TEXTS, REQUEST_USAGE_EXTRAS_TEXTS } from './extrasTexts';
import { Plan, type PlanOptions } from './Plan';
import { PlanExtrasModal } from './PlanExtrasModal';
import type { PlanEntry } from './planRecords';

export interface PlanWithExtrasOptions
  extends
    Omit<PlanOptions, 'containerStyle' | 'toggleAddUsageModal'>,
    ExtrasOfferState,
    Pick<ExtrasSettings, 'addExtraPlanData'> {
  planContainerStyle?: StyleProp<ViewStyle>;
  /** Adds the usage, or asks for it, and answers with what was added in words. Fails by rejecting. */
  onAddUsageConfirmationPress?: ExtrasSettings['onPressAddConfirmation'];
  onAddUsageClose?: () => void;
  /** Tries again to load the offer. */
  onExtrasErrorPrimaryButtonPress?: () => void;
}

/** A plan with the sheet in which an administrator adds usage and a user asks for it. */
export function PlanWithExtrasModal({
  planContainerStyle,
  ...props
}: PlanEntry & PlanWithExtrasOptions) {
  const extras = useMyPlanExtrasModal({
    Config: props.isUser ? REQUEST_USAGE_EXTRAS_TEXTS : ADD_USAGE_EXTRAS_TEXTS,
    addExtraPlanData: props.addExtraPlanData,
    onPressAddConfirmation: props.onAddUsageConfirmationPress,
    planName: props.name,
    onClose: props.onAddUsageClose,
  });
  const errorScreen = props.plansExtrasErrorScreenProps ?? {
    title: 'soho_extras_modal_error_screen_title',
    primaryBtnTitle: 'soho_extras_modal_error_screen_primary_button_title',
    onPrimaryBtnPress: props.onExtrasErrorPrimaryButtonPress,
  };
  return (
    <>
      <PlanExtrasModal
        {...extras}
        isPlansExtrasLoading={props.isPlansExtrasLoading}
        plansExtrasError={props.plansExtrasError}
        plansExtrasErrorScreenProps={errorScreen}
      />
      <Plan
        {...props}
        toggleAddUsageModal={extras.toggleAddUsageModal}
        containerStyle={planContainerStyle}
      />
    </>
  );
}
