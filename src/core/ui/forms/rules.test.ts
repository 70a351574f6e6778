/*
 * Pins down which message key each rule list gives for sample values, then the amount validator,
 * the phone number test and formResolver. The order of checks matters throughout, as a value can
 * break several and only the first is named.
 */
import { firstError, maxLength, minLength, required, sameAs } from './checks';
import { formResolver } from './formResolver';
import {
  checkSchemaAmountInput,
  phoneNumberValidation,
  allLoginTypesRules,
  generalEmailRules,
  generalHouseNumberRules,
  generalPasswordRules,
  generalPhoneRules,
  generalPostCodeRules,
  generalSmsCodeRules,
  generalStreetNameRules,
} from './rules';

const general = 'form_error_general';
/**
 * Rows refer to a list by its key, so a test's title shows the name and not the checks.
 */
const rules = {
  allLoginTypesRules,
  generalEmailRules,
  generalHouseNumberRules,
  generalPasswordRules,
  generalPhoneRules,
  generalPostCodeRules,
  generalSmsCodeRules,
  generalStreetNameRules,
};

// 26 letters exceed the password limit by one, while 'heslo<b' is short enough and falls to the
// markup check. 'a1b2c3d' has seven characters, so the limit of six speaks before the pattern. For
// a phone number an empty text is wrong but undefined is not, since these checks skip missing
// values.
test.each<[keyof typeof rules, unknown, string | undefined]>([
  ['generalPasswordRules', 'a'.repeat(25), undefined],
  ['generalPasswordRules', 'a'.repeat(26), 'preferences_change_password_new_max'],
  ['generalPasswordRules', 'heslo<b', general],
  ['generalPasswordRules', 'a > b', undefined],
  ['generalEmailRules', 'jana.novakova+1@korimo.cz', undefined],
  ['generalEmailRules', 'jana@k.cz', 'form_error_email_pattern'],
  ['generalEmailRules', 'jana@korimo.c', 'form_error_email_pattern'],
  ['generalEmailRules', 'jana.@korimo.cz', 'form_error_email_pattern'],
  ['generalPhoneRules', '+420777123456', undefined],
  ['generalPhoneRules', '', 'form_error_phone_pattern'],
  ['generalPhoneRules', undefined, undefined],
  ['generalSmsCodeRules', 'a1b2c3d', general],
  ['generalSmsCodeRules', 'a1b', 'form_error_sms_code_pattern'],
  ['generalStreetNameRules', 'Náměstí 28. října', undefined],
  ['generalStreetNameRules', 'Ulice &nbsp;', 'form_error_street_pattern'],
  ['generalHouseNumberRules', '12 a', undefined],
  ['generalHouseNumberRules', '1250 - 4b', undefined],
  ['generalHouseNumberRules', '012', 'form_error_houseNo_pattern'],
  ['generalHouseNumberRules', '12ab', 'form_error_houseNo_pattern'],
  ['generalPostCodeRules', '110 00', undefined],
  ['generalPostCodeRules', '110  00', 'form_error_post_code_pattern'],
  ['allLoginTypesRules', '00420 777 123 456', undefined],
])('%s finds in %p: %p', (name, value, message) => {
  expect(firstError(rules[name], value)).toBe(message);
});

// Spaces are removed before the conversion, so '1 500' counts as 1500. '000' is 0 and not above
// the lower limit, and '12a' becomes NaN, which fails every comparison.
test.each([
  ['500', true],
  ['99999', true],
  ['1 500', true],
  ['000', general],
  ['-5', general],
  ['100001', general],
  ['12a', general],
])('the amount %p is judged %p', async (amount, judgement) => {
  await expect(checkSchemaAmountInput(amount)).resolves.toBe(judgement);
});

test('a phone number may be missing, prefixed and grouped, but not be too long or hold markup', () => {
  const accepted = [
    '',
    '777 123 456',
    '+420777123456',
    '00420777123456',
    '+420 777 123 456',
    '<b>',
  ];
  // '00420777123456' has 14 characters, within the limit, so the patterns refuse it; '+420 777 123
  // 456' is too long with 16.
  expect(accepted.map(phoneNumberValidation)).toEqual([true, true, true, false, false, false]);
});

describe('a form with rules of its own', () => {
  // Checks added after the general ones speak later. An empty password would be 'short' and not
  // 'missing', because minLength stands before required.
  const resolve = formResolver<{ password: string; again: string }>({
    password: [...generalPasswordRules, minLength(6, 'short'), required('missing')],
    again: [maxLength(25, 'long'), sameAs('password', 'different')],
  });
  const judge = (password: string, again: string) =>
    resolve({ password, again }, undefined, { fields: {}, shouldUseNativeValidation: false });

  it('hands on good values', () => {
    const values = { password: 'abcdef', again: 'abcdef' };
    expect(judge('abcdef', 'abcdef')).toEqual({ values, errors: {} });
  });

  it('names for each field the first thing that is wrong', () => {
    // 'abc' has fewer than six characters. The repetition is within its limit of 25, so sameAs is
    // reached and finds the difference.
    expect(judge('abc', 'abcdef')).toMatchObject({
      errors: { password: { message: 'short' }, again: { message: 'different' } },
    });
  });
});
