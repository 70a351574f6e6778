/*
 * Turns a decision on requests into the configs of a confirmation journey and opens it. The type
 * and action pick the texts of the question, the loading step and the success, while the failure
 * texts are the same for all. `toResult` brings the result texts, which come under two sets of
 * names, to the props of the result modal.
 */
import type { ConfirmationJourneyHandle } from '../confirmation/ConfirmationJourney';
import type { ResultModalProps } from '../confirmation/ResultModal';
import type { RequestAction, RequestType } from './requestRecords';
import {
  MULTIPLE_REQUESTS_QUICK_ACTION_MENU_CONFIG,
  REQUESTS_FAILURE_SCREEN_CONFIG,
  REQUESTS_LOADING_CONFIG,
  REQUESTS_QUICK_ACTION_MENU_CONFIG,
  REQUESTS_SUCCESS_SCREEN_CONFIG,
  type SuccessTexts,
} from './requestTexts';

/**
 * For approving several licences, the second button comes from `secondaryButtonProps` and the
 * extra line from the first of `extraTexts`; its margin is not passed on.
 */
function toResult(texts: Partial<SuccessTexts>): ResultModalProps {
  const secondaryButton = texts.secondaryButtonProps ?? texts.secondaryBtnProps;
  return {
    title: texts.title,
    description: texts.description,
    subtitle: texts.subtitle,
    extraText: texts.extraText ?? texts.extraTexts?.[0]?.key,
    primaryBtnTitle: texts.primaryBtnTitle ?? texts.primaryButtonProps?.title,
    withSecondaryButton: !!secondaryButton,
    secondaryBtnTitle: secondaryButton?.title,
  };
}

interface RequestDecision<Data> {
  type: RequestType;
  action: RequestAction;
  /** Of what was asked for. */
  name: string;
  /**
   * Goes to the journey unread; the host gets it back in `onConfirmPress`.
   */
  dataToBeSent: Data;
}

/** Asks whether requests are to be approved, rejected or cancelled. */
export function openRequestJourney<Data>(
  journey: ConfirmationJourneyHandle<Data> | null,
  { type, action, name, dataToBeSent }: RequestDecision<Data>,
) {
  // The two tables share no action name, so the merge loses nothing and has a question for each
  // `RequestAction`.
  const questions = {
    ...REQUESTS_QUICK_ACTION_MENU_CONFIG[type],
    ...MULTIPLE_REQUESTS_QUICK_ACTION_MENU_CONFIG[type],
  };
  // Fills in the name in both the question and the success description.
  const descriptionPlaceHolders = [name];
  journey?.setQuickActionConfig({ ...questions[action], descriptionPlaceHolders });
  journey?.setLoadingAndResultConfigs({
    dataToBeSent,
    loadingScreenConfig: REQUESTS_LOADING_CONFIG[type],
    successConfigScreen: {
      ...toResult(REQUESTS_SUCCESS_SCREEN_CONFIG[type][action]),
      descriptionPlaceHolders,
    },
    errorConfigScreen: toResult(REQUESTS_FAILURE_SCREEN_CONFIG),
  });
  // Comes last, once both configs have been handed over. With a null journey all three calls do
  // nothing.
  journey?.openQAM();
}
