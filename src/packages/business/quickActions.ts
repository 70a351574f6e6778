/**
 * Holds the catalogue keys for the confirmation journeys on add-ons and on the users of a plan.
 * Each config maps a mode to one `QuickActionTexts`, which has the texts of four steps: confirm,
 * loading, success and failure. Common parts and small builders come first and are reused by
 * several modes, so one edit can reach many sheets. There are no press handlers here; for a plan's
 * users, `openPlanUsersJourney` copies the button props and adds them.
 */
export const ADD_ON_DETAILS_MODES = {
  REMOVE: 'REMOVE',
  BUY: 'BUY',
  REQUEST: 'REQUEST',
  CANCEL_REQUEST: 'CANCEL_REQUEST',
} as const;

/**
 * Neither add-on config below covers all of these modes. The administrator's has REMOVE, BUY and
 * EDIT, and the user's has REMOVE, BUY, REQUEST and CANCEL_REQUEST.
 */
export const ADD_ON_DETAILS_QUICK_ACTION_MENU_MODES = {
  ...ADD_ON_DETAILS_MODES,
  EDIT: 'EDIT',
} as const;

/** What can be done to the users of a plan. */
export const QUICK_ACTION_MENU_MODES = {
  REMOVE: 'REMOVE',
  ADD_USER: 'ADD_USER',
  ADD_USERS: 'ADD_USERS',
} as const;

/**
 * The values equal the keys of `QuickActionTexts`, so a step can be used directly to look up a
 * mode's texts.
 */
export const QUICK_ACTION_MENU_STEP = {
  CONFIRM: 'CONFIRM',
  LOADING: 'LOADING',
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
} as const;

/**
 * The same object under a second name, so a new step shows up in both.
 */
export const ADD_ON_DETAILS_QUICK_ACTION_MENU_STEP = QUICK_ACTION_MENU_STEP;

/**
 * Serves success and failure alike. Only the first button is required; where the second is
 * missing, `openPlanUsersJourney` passes undefined on instead of a button that has a handler but
 * no title.
 */
interface ResultTexts {
  title: string;
  description?: string;
  primaryButtonProps: { title: string };
  secondaryButtonProps?: { title: string };
}

/** The catalogue keys of one quick action, step by step. */
export interface QuickActionTexts {
  CONFIRM: {
    title: string;
    description: string;
    hint?: string;
    /**
     * EDIT alone sets this, as the second paragraph of its hint.
     */
    secondHint?: string;
    confirmButtonTitle: string;
    cancelButtonTitle: string;
  };
  LOADING: { subTitle: string };
  SUCCESS: ResultTexts;
  FAILURE: ResultTexts;
}

/**
 * One object for all the add-on modes, whichever action failed. It is referenced and not copied,
 * so changing it at run time would change each of them.
 */
const addOnFailure = {
  title: 'soho_addons_failure_modal_title',
  description: 'soho_addons_failure_modal_description',
  primaryButtonProps: { title: 'soho_addons_failure_modal_try_again' },
  secondaryButtonProps: { title: 'soho_addons_failure_modal_close' },
};

/**
 * The way back to the add-ons is the same for each success, so only the title and the description
 * are passed in. There is no second button.
 */
const addOnSuccess = (title: string, description: string) => ({
  title,
  description,
  primaryButtonProps: { title: 'soho_addons_success_modal_return_to_addons' },
});

/**
 * For buying, editing and requesting add-ons.
 */
const loading = { subTitle: 'soho_addons_modal_loading_screen_subtitle' };
/**
 * For taking something away, which covers a cancelled request as well as a removed add-on.
 */
const removing = { subTitle: 'soho_addons_modal_removing_screen_subtitle' };

/**
 * Used as it stands for an administrator, and as the base of the user's REMOVE. There
 * `remove.CONFIRM` has to be spread as well, because a new CONFIRM replaces the whole object and
 * would otherwise lose its title and button texts.
 */
const remove: QuickActionTexts = {
  CONFIRM: {
    title: 'soho_addons_remove_quick_action_title',
    description: 'soho_addons_remove_quick_action_confirmation_description',
    hint: 'soho_addons_remove_quick_action_hint',
    confirmButtonTitle: 'soho_addons_remove_quick_action_confirm_button_title',
    cancelButtonTitle: 'soho_addons_remove_quick_action_cancel_button_title',
  },
  LOADING: removing,
  SUCCESS: addOnSuccess(
    'soho_addons_remove_success_modal_title',
    'soho_addons_remove_success_modal_description',
  ),
  FAILURE: addOnFailure,
};

/**
 * Also the base of the user's BUY, which changes the description and hint of the question and the
 * description of the success. The loading and failure texts stay common to both, so an edit to
 * them reaches administrators and users.
 */
const buy: QuickActionTexts = {
  CONFIRM: {
    title: 'soho_addons_buy_quick_action_title',
    description: 'soho_addons_buy_quick_action_confirmation_description',
    hint: 'soho_addons_buy_quick_action_hint',
    confirmButtonTitle: 'soho_addons_buy_quick_action_confirm_button_title',
    cancelButtonTitle: 'soho_addons_buy_quick_action_cancel_button_title',
  },
  LOADING: loading,
  SUCCESS: addOnSuccess(
    'soho_addons_success_modal_title',
    'soho_addons_buy_success_modal_description',
  ),
  FAILURE: addOnFailure,
};

/** For an administrator, who manages the add-ons of others. */
export const ADD_ON_DETAILS_QUICK_ACTION_MENU_CONFIG = {
  REMOVE: remove,
  BUY: buy,
  EDIT: {
    CONFIRM: {
      title: 'soho_addons_edit_user_quick_action_title',
      description: 'soho_addons_edit_user_quick_action_confirmation_description',
      hint: 'soho_addons_edit_user_quick_action_hint',
      secondHint: 'soho_addons_edit_user_quick_action_hint_second_paragraph',
      confirmButtonTitle: 'soho_addons_edit_user_quick_action_confirm_button_title',
      cancelButtonTitle: 'soho_addons_edit_user_quick_action_cancel_button_title',
    },
    LOADING: loading,
    SUCCESS: addOnSuccess(
      'soho_addons_success_modal_title',
      'soho_addons_edit_success_modal_description',
    ),
    FAILURE: addOnFailure,
  },
} satisfies Record<string, QuickActionTexts>;

/**
 * Spread into REQUEST and CANCEL_REQUEST, so both questions carry the same pair of buttons.
 */
const requestButtons = {
  confirmButtonTitle: 'soho_addons_request_quick_action_confirm_button_title',
  cancelButtonTitle: 'soho_addons_request_quick_action_cancel_button_title',
};

/** For a user's own add-ons. */
export const PROFILE_ADD_ON_DETAILS_QUICK_ACTION_MENU_CONFIG = {
  REMOVE: {
    ...remove,
    CONFIRM: {
      ...remove.CONFIRM,
      description: 'soho_profile_addons_remove_quick_action_description',
      hint: 'soho_profile_addons_remove_quick_action_hint',
    },
  },
  BUY: {
    ...buy,
    CONFIRM: {
      ...buy.CONFIRM,
      description: 'soho_profile_addons_buy_quick_action_description',
      hint: 'soho_profile_addons_buy_quick_action_hint',
    },
    SUCCESS: {
      ...buy.SUCCESS,
      description: 'soho_profile_management_addons_buy_success_modal_description',
    },
  },
  REQUEST: {
    CONFIRM: {
      title: 'soho_addons_request_quick_action_title',
      description: 'soho_profile_addons_request_quick_action_description',
      hint: 'soho_profile_addons_request_quick_action_hint',
      ...requestButtons,
    },
    LOADING: loading,
    SUCCESS: addOnSuccess(
      'soho_addons_request_success_modal_title',
      'soho_addons_request_success_modal_description',
    ),
    FAILURE: addOnFailure,
  },
  CANCEL_REQUEST: {
    CONFIRM: {
      title: 'soho_addons_cancel_request_quick_action_title',
      description: 'soho_profile_addons_cancel_request_quick_action_description',
      ...requestButtons,
    },
    LOADING: removing,
    SUCCESS: addOnSuccess(
      'soho_addons_cancel_request_success_modal_title',
      'soho_addons_cancel_request_success_modal_description',
    ),
    FAILURE: addOnFailure,
  },
} satisfies Record<string, QuickActionTexts>;

/**
 * Used by all three modes for a plan's users. Unlike the add-on failure it has no `description`,
 * which the type allows.
 */
const planUsersFailure = {
  title: 'soho_plans_add_or_remove_user_failure_modal_title',
  primaryButtonProps: { title: 'soho_plans_add_or_remove_user_failure_modal_try_again' },
  secondaryButtonProps: { title: 'soho_plans_add_or_remove_user_failure_modal_close' },
};

/**
 * The first button of each success below. Since the modes share this object, a handler has to be
 * put on a copy, as `openPlanUsersJourney` does; set here, it would turn up in the other modes
 * too.
 */
const returnToPlans = { title: 'soho_plans_add_users_success_modal_return_to_plans' };

/**
 * Builds the texts for adding one user or several, which differ only in these three arguments. All
 * are plain strings, so their order alone keeps them apart. The plan's name is supplied as a
 * placeholder for `result` when the journey opens, as in "The users are now on Red." The success
 * has no second button, whereas REMOVE also offers the way to the business overview.
 */
const adding = (title: string, question: string, result: string): QuickActionTexts => ({
  CONFIRM: {
    title,
    description: question,
    confirmButtonTitle: 'soho_plans_add_user_quick_action_confirm_button_title',
    cancelButtonTitle: 'soho_plans_add_user_quick_action_cancel_button_title',
  },
  LOADING: { subTitle: 'soho_plans_add_users_loading_modal_description' },
  SUCCESS: {
    title: 'soho_plans_add_users_success_modal_title',
    description: result,
    primaryButtonProps: returnToPlans,
  },
  FAILURE: planUsersFailure,
});

/** For the users of a plan. */
export const QUICK_ACTION_MENU_CONFIG: Record<
  keyof typeof QUICK_ACTION_MENU_MODES,
  QuickActionTexts
> = {
  REMOVE: {
    CONFIRM: {
      title: 'soho_plans_remove_user_quick_action_title',
      description: 'soho_plans_remove_user_quick_action_description',
      confirmButtonTitle: 'soho_plans_remove_user_quick_action_confirm_button_title',
      cancelButtonTitle: 'soho_plans_remove_user_quick_action_cancel_button_title',
    },
    LOADING: { subTitle: 'soho_plans_remove_user_loading_modal_description' },
    SUCCESS: {
      title: 'soho_plans_remove_user_success_modal_title',
      description: 'soho_plans_remove_user_success_modal_plan_name_description',
      primaryButtonProps: returnToPlans,
      secondaryButtonProps: {
        title: 'soho_plans_add_users_success_modal_return_to_business_overview',
      },
    },
    FAILURE: planUsersFailure,
  },
  ADD_USER: adding(
    'soho_plans_add_user_quick_action_title',
    'soho_plans_add_user_quick_action_description',
    'soho_plans_add_user_success_modal_plan_name_description',
  ),
  ADD_USERS: adding(
    'soho_plans_add_users_quick_action_title',
    'soho_plans_add_users_quick_action_description',
    'soho_plans_add_users_success_modal_plan_name_description',
  ),
};
