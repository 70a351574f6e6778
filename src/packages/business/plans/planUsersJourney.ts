import type { ConfirmationModalJourneyHandle } from '@/packages/framework/ConfirmationModalJourney/ConfirmationModalJourney';
import { QUICK_ACTION_MENU_CONFIG } from '../quickActions';

/** Where the buttons of a success lead, once the sheet has closed. */
export interface WaysBack {
  onReturnToPlanPress?: () => void;
  onReturnToBusinessOverviewPress?: () => void;
}

/** Asks whether users are to be added to a plan, or one removed from it. */
export function openPlanUsersJourney<Data>(
  journey: ConfirmationModalJourneyHandle<Data> | null,
  mode: keyof typeof QUICK_ACTION_MENU_CONFIG,
  dataToBeSent: Data,
  { name = '', ...ways }: WaysBack & { name?: string },
) {
  const { CONFIRM, LOADING, SUCCESS, FAILURE } = QUICK_ACTION_MENU_CONFIG[mode];
  journey?.setConfigs({
    dataToBeSent,
    confirmationQuickActionConfig: CONFIRM,
    loadingScreenConfig: LOADING,
    successConfigScreen: {
      ...SUCCESS,
      descriptionPlaceHolders: [name],
      primaryButtonProps: { ...SUCCESS.primaryButtonProps, onPress: ways.onReturnToPlanPress },
      secondaryButtonProps: SUCCESS.secondaryButtonProps && {
        ...SUCCESS.secondaryButtonProps,
        onPress: ways.onReturnToBusinessOverviewPress,
      },
    },
    failureConfigScreen: FAILURE,
  });
  journey?.openQAM();
}
