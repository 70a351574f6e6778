/*
 * Builds the rule lists for each kind of field, and from some of them validators for
 * react-hook-form. firstError stops at the first finding, so order chooses the message: a length
 * limit, where there is one, then the pattern, then markup. The lists are shared by their users,
 * so a screen that needs more checks must extend a copy.
 */
import { MAX_EMAIL_LENGTH, MAX_PASSWORD_LENGTH } from '@/core/config/domainConstants';
import { EPatterns } from '@/core/language/patterns';
import { isScriptInjection } from '@/core/language/text';
import {
  atMost,
  firstError,
  matches,
  maxLength,
  moreThan,
  preventHTMLandScript,
  type Check,
} from './checks';

const general = 'form_error_general';

const noMarkup = preventHTMLandScript();
const longestPassword = maxLength(MAX_PASSWORD_LENGTH, 'preferences_change_password_new_max');

export const generalPasswordRules = [longestPassword, noMarkup];
export const generalResetPasswordRules = [longestPassword, noMarkup];

export const generalEmailRules = [
  maxLength(MAX_EMAIL_LENGTH, 'form_error_email_pattern'),
  matches(EPatterns.EMAIL_ADDRESS, 'form_error_email_pattern'),
  noMarkup,
];
/**
 * An empty text fails the pattern here, while undefined and null pass all three checks.
 */
export const generalPhoneRules = [
  maxLength(14, general),
  matches(EPatterns.PHONE_NUMBER_WITH_OPTIONAL_PREFIX, 'form_error_phone_pattern'),
  noMarkup,
];
export const generalSmsCodeRules = [
  maxLength(6, general),
  matches(EPatterns.SMS_CODE, 'form_error_sms_code_pattern'),
  noMarkup,
];
/**
 * The upper limit is allowed and the lower one is not: 100000 passes, 0 fails. An empty text
 * passes both.
 */
export const generalAmountRules = [atMost(100000, general), moreThan(0, general)];

export const generalStreetNameRules = [
  maxLength(50, general),
  matches(EPatterns.GEOGRAPHICAL_NAMES, 'form_error_street_pattern'),
  noMarkup,
];
export const generalHouseNumberRules = [
  maxLength(10, general),
  matches(EPatterns.HOUSE_NUMBER, 'form_error_houseNo_pattern'),
  noMarkup,
];
export const generalPostCodeRules = [
  matches(EPatterns.POST_CODE, 'form_error_post_code_pattern'),
  noMarkup,
];
export const generalCityNameRules = [
  maxLength(50, general),
  matches(EPatterns.GEOGRAPHICAL_NAMES, 'form_error_city_pattern'),
  noMarkup,
];
/**
 * Leaves room for grouped numbers: '00420 777 123 456' has 17 characters, too many for the phone
 * rules.
 */
export const allLoginTypesRules = [
  maxLength(40, general),
  matches(EPatterns.ALL_TYPES_LOGIN, 'form_error_all_login_types_pattern'),
  noMarkup,
];

/** For the `validate` slot of a field, whose other rules carry the messages that say more. */
const validator = (rules: Check[]) => async (value: unknown) =>
  firstError(rules, value) ? general : true;

/**
 * These resolve to true or to form_error_general, whichever check failed, and don't reject.
 */
export const checkSchemaPasswordInput = validator(generalPasswordRules);
export const checkSchemaEmailInput = validator(generalEmailRules);
export const checkSchemaPhoneInput = validator(generalPhoneRules);
export const checkSchemaSmsCodeInput = validator(generalSmsCodeRules);
export const checkSchemaAmountInput = validator(generalAmountRules);

/**
 * Unlike generalPhoneRules, this accepts a text that matches either pattern; the length limit of
 * 14 is the same.
 */
export const phoneNumberValidation = (text: string) =>
  !isScriptInjection(text) &&
  text.length < 15 &&
  (EPatterns.PHONE_NUMBER_WITH_OPTIONAL_PREFIX.test(text) || EPatterns.PHONE_NUMBER.test(text));

export const serviceNumberValidation = (text: string) => EPatterns.SERVICE_NUMBER.test(text);
