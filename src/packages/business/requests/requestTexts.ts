/*
 * Builds the tables of catalogue keys for each step of a decision: question, loading, success and
 * failure. Small builders put the verb and the type into a key pattern, and `byType` repeats an
 * entry for each request type. The success table is written out by hand instead, since its entries
 * differ in their lines and buttons. `openRequestJourney` reads the tables by type and action.
 */
import type { RequestAction, RequestType } from './requestRecords';

/**
 * The verb as it stands in the keys; the `_multi` actions use the same verbs.
 */
type Verb = 'approve' | 'reject' | 'cancel';

/**
 * Lists the types by name so that the compiler asks for an entry when a type is added to
 * `RequestType`.
 */
const byType = <Entry>(entry: (type: RequestType) => Entry): Record<RequestType, Entry> => ({
  device: entry('device'),
  addon: entry('addon'),
  licence: entry('licence'),
});

/**
 * For "reject" and "addon" the title is "soho_requests_reject_addon_quick_action_title". The keys
 * are put together here, so a search for a whole key will not find its use.
 */
const question = (verb: Verb, type: RequestType) => ({
  title: `soho_requests_${verb}_${type}_quick_action_title`,
  description: `soho_requests_${verb}_${type}_quick_action_description`,
  confirmButtonTitle: `soho_requests_${verb}_${type}_quick_action_confirm_button_title`,
  cancelButtonTitle: `soho_requests_${verb}_${type}_quick_action_cancel_button_title`,
});

/**
 * Only the description differs for several requests. It must follow the spread, or the text for
 * one would replace it.
 */
const questionOfMany = (verb: Verb, type: RequestType) => ({
  ...question(verb, type),
  description: `soho_multiple_requests_${verb}_${type}_quick_action_description`,
});

/** The question before an action on one request. */
export const REQUESTS_QUICK_ACTION_MENU_CONFIG = byType((type) => ({
  approve: question('approve', type),
  reject: question('reject', type),
  cancel: question('cancel', type),
}));

/** The question before an action on several. */
export const MULTIPLE_REQUESTS_QUICK_ACTION_MENU_CONFIG = byType((type) => ({
  approve_multi: questionOfMany('approve', type),
  reject_multi: questionOfMany('reject', type),
}));

/**
 * The builder ignores the type, so the three types share one loading text.
 */
export const REQUESTS_LOADING_CONFIG = byType(() => ({
  subTitle: 'soho_requests_modal_loading_screen_subtitle',
}));

/** Some entries name their lines and buttons as the result modal does, others as the framework's journey. */
export interface SuccessTexts {
  title: string;
  description: string;
  subtitle?: string;
  extraText?: string;
  /**
   * `toResult` takes the key of the first entry only, and only when `extraText` is not given.
   */
  extraTexts?: { key: string; marginTop: number }[];
  primaryBtnTitle?: string;
  /**
   * Used when `primaryBtnTitle` is not given.
   */
  primaryButtonProps?: { title: string };
  withSecondaryButton?: boolean;
  secondaryBtnProps?: { title: string };
  /**
   * Takes precedence over `secondaryBtnProps`. Having either one is what gives the result a second
   * button.
   */
  secondaryButtonProps?: { title: string };
}

/**
 * The two keys that the success entries start from.
 */
const done = (verb: Verb, type: RequestType) => ({
  title: `soho_requests_${verb}_${type}_success_modal_title`,
  description: `soho_requests_${verb}_${type}_success_modal_description`,
});

/**
 * Keeps the title for one request, but has its own description and primary button, such as
 * "soho_multiple_requests_approve_device_primary_button_title".
 */
const manyDone = (verb: Verb, type: RequestType) => ({
  ...done(verb, type),
  description: `soho_multiple_requests_${verb}_${type}_success_modal_description`,
  primaryButtonProps: { title: `soho_multiple_requests_${verb}_${type}_primary_button_title` },
});

const extra = (key: string) => [{ key, marginTop: 20 }];

/**
 * The same for all three types, with only the type in the keys changing.
 */
const cancelled = (type: RequestType) => ({
  ...done('cancel', type),
  primaryButtonProps: { title: `soho_requests_cancel_${type}_success_modal_primary_button_title` },
  extraTexts: extra(`soho_requests_cancel_${type}_success_modal_subtitle`),
});

/**
 * Serves add-ons and licences when a single request is approved or rejected; device entries are
 * written out in the table.
 */
const decided = (verb: Verb, type: RequestType) => ({
  ...done(verb, type),
  primaryButtonProps: { title: 'soho_requests_success_screen_primary_button_title' },
  extraTexts: extra('soho_requests_reject_addon_success_modal_subtitle'),
});

/**
 * The second button after approving several requests, of whichever type.
 */
const backToRequests = { title: 'soho_multiple_requests_approve_secondary_button_title' };
/**
 * Shared by device and licence entries, so a change to this line shows in all of them.
 */
const usersAreTold = extra('soho_multiple_requests_reject_licence_success_modal_subtitle');

/**
 * The full record makes the compiler demand all five actions for each type. Keys written after a
 * spread replace those of the builder.
 */
export const REQUESTS_SUCCESS_SCREEN_CONFIG: Record<
  RequestType,
  Record<RequestAction, SuccessTexts>
> = {
  device: {
    approve: {
      ...done('approve', 'device'),
      subtitle: 'soho_requests_approve_device_success_modal_subtitle',
      primaryBtnTitle: 'soho_requests_approve_device_success_modal_primary_button_title',
    },
    reject: {
      ...done('reject', 'device'),
      primaryBtnTitle: 'soho_requests_reject_device_success_modal_primary_button_title',
      extraTexts: usersAreTold,
    },
    approve_multi: { ...manyDone('approve', 'device'), secondaryBtnProps: backToRequests },
    reject_multi: {
      ...manyDone('reject', 'device'),
      subtitle: 'soho_multiple_requests_reject_device_success_modal_subtitle',
      secondaryBtnProps: {
        title: 'soho_requests_reject_device_success_modal_primary_button_title',
      },
    },
    cancel: cancelled('device'),
  },
  addon: {
    approve: decided('approve', 'addon'),
    reject: decided('reject', 'addon'),
    approve_multi: {
      ...manyDone('approve', 'addon'),
      subtitle: 'soho_multiple_requests_approve_addon_success_modal_subtitle',
      extraText: 'soho_multiple_requests_approve_addon_success_modal_extra_text',
      secondaryBtnProps: backToRequests,
    },
    reject_multi: {
      ...manyDone('reject', 'addon'),
      subtitle: 'soho_multiple_requests_reject_addon_success_modal_subtitle',
      withSecondaryButton: true,
      secondaryBtnProps: { title: 'soho_requests_reject_addon_success_modal_primary_button_title' },
    },
    cancel: cancelled('addon'),
  },
  licence: {
    approve: decided('approve', 'licence'),
    reject: decided('reject', 'licence'),
    approve_multi: {
      ...manyDone('approve', 'licence'),
      extraTexts: usersAreTold,
      withSecondaryButton: true,
      secondaryButtonProps: backToRequests,
    },
    reject_multi: {
      ...manyDone('reject', 'licence'),
      extraTexts: usersAreTold,
      withSecondaryButton: true,
      secondaryButtonProps: {
        title: 'soho_requests_reject_licence_success_modal_primary_button_title',
      },
    },
    cancel: cancelled('licence'),
  },
};

/**
 * Not split by type or action. It has two buttons, one to try again and one to cancel, and no
 * description.
 */
export const REQUESTS_FAILURE_SCREEN_CONFIG = {
  title: 'soho_requests_failure_modal_title',
  primaryButtonProps: { title: 'soho_requests_failure_modal_try_again_button_title' },
  secondaryButtonProps: { title: 'soho_requests_failure_modal_cancel_button_title' },
};
