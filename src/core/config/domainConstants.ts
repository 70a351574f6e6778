export const DEFAULT_MONEY_UNIT = 'czk';

/** Crowns; less is a low credit. */
export const LOW_CREDIT_VALUE = 50;
/** Percent of an allowance; less is low. */
export const LOW_DATA_THRESHOLD = 10;
/** Credit that is valid for fewer days is about to expire. */
export const CREDIT_EXPIRATION_DAYS = 30;

/** Crowns; a smaller bill need not be paid, and no smaller part of a bill can be. */
export const MINIMAL_BILLING_AMOUNT = 120;
export const TOPUP_DEFAULT_SELECTED_INDEX = 2;
/** Crowns that are paid to prove that a new card works. */
export const CHANGE_VERIFICATION_PAYMENT_DETAILS_VALUE = 1;

/** Milliseconds for which a success is shown before the flow moves on. */
export const SUCCESS_ACTION_DELAY = 5000;
/** Milliseconds between the end of a step and the modal that follows it. */
export const MODAL_ACTION_DELAY = 1000;

export const PHONE_NUMBER_PREFIX = '420';
export const INTERNATIONAL_PHONE_PREFIX = `+${PHONE_NUMBER_PREFIX}`;

export const MAX_PASSWORD_LENGTH = 25;
export const MIN_PASSWORD_LENGTH = 8;
export const MAX_RESET_PASSWORD_LENGTH = 10;
export const MIN_RESET_PASSWORD_LENGTH = 6;
export const MAX_EMAIL_LENGTH = 40;

/** An amount without a limit; any lower amount counts as one, too. */
export const UNLIMITED = -1;
/** The total of a bucket that only counts and allows nothing. */
export const UNBOUNDED = -2;
