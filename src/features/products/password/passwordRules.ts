/*
 * Holds the lists of checks for two kinds of password, each with its repetition. A list is read
 * from the top and the first check that fails supplies the message, so moving an entry changes
 * what the customer is told.
 */
import { MIN_PASSWORD_LENGTH, MIN_RESET_PASSWORD_LENGTH } from '@/core/config/domainConstants';
import { EPatterns } from '@/core/language/patterns';
import { matches, minLength, required, sameAs } from '@/core/ui/forms/checks';
import { generalPasswordRules, generalResetPasswordRules } from '@/core/ui/forms/rules';

const PATTERN = 'preferences_change_password_pattern';
/**
 * Also used where a repetition is too short: the first password has to meet the same minimum, so a
 * shorter repetition can't be equal to a valid one.
 */
const MUST_MATCH = 'preferences_change_password_must_match';

/**
 * Stands after minLength in the lists, so an empty field is first answered with that check's
 * message.
 */
const isGiven = required('preferences_change_password_new_required');
/**
 * Compares with the field called newPassword, so a form using these lists must keep that name.
 */
const isRepeated = sameAs('newPassword', MUST_MATCH);

/** The password of the TV app. */
export const resetPasswordFormSchema = {
  newPassword: [
    ...generalResetPasswordRules,
    minLength(MIN_RESET_PASSWORD_LENGTH, 'preferences_reset_password_min'),
    matches(EPatterns.RESET_PASSWORD, PATTERN),
    isGiven,
  ],
  newPasswordControl: [
    ...generalResetPasswordRules,
    minLength(MIN_RESET_PASSWORD_LENGTH, MUST_MATCH),
    matches(EPatterns.RESET_PASSWORD, PATTERN),
    isGiven,
    isRepeated,
  ],
};

/** Any other password. */
export const passwordValidationSchema = {
  newPassword: [
    ...generalPasswordRules,
    minLength(MIN_PASSWORD_LENGTH, 'preferences_change_password_new_min'),
    matches(EPatterns.PASSWORD, PATTERN),
    isGiven,
  ],
  newPasswordControl: [
    ...generalPasswordRules,
    minLength(MIN_PASSWORD_LENGTH, MUST_MATCH),
    matches(EPatterns.PASSWORD, MUST_MATCH),
    isRepeated,
    isGiven,
  ],
};
