/**
 * Builds the regular expressions that form input is tested against, the longer ones from the
 * string pieces declared first. None has the g flag, so test() keeps no position between calls and
 * the shared objects can be reused freely. HTML_SCRIPT and QRCODE match anywhere in a text, while
 * the others are anchored to the whole of it.
 */
const upperCase = '(?=.*[A-Z])';
const lowerCase = '(?=.*[a-z])';
const digit = '(?=.*\\d)';
const special = '(?=.*[@!%*?&_.;:/#"{},])';
/**
 * A password needs three of the four kinds of character, and these are the four ways to choose
 * them. Lookaheads consume nothing, so their order is free: "Ab1" passes by the first, while
 * "abc1" has two kinds and fails. PASSWORD wraps the list in a group, without which the | would
 * split its anchors too.
 */
const threeClasses = [
  upperCase + lowerCase + digit,
  upperCase + lowerCase + special,
  upperCase + digit + special,
  lowerCase + digit + special,
].join('|');

/**
 * Goes inside square brackets, so the hyphen has to stay last; between two characters it would
 * mean a range. Capitals are covered by the i flag of NAMES.
 */
const nameLetters = "a-záäčďéěíľňóöřšťůúüýž,.'-";
/**
 * Leaves out I, O, Y, Z, 0 and 1, and takes capitals only.
 */
const emailCodeGroup = '[ABCDEFGHJKLMNPQRSTUVWX2-9]{4}';
const simSerialPrefix = '894209';

/** What users may type into forms. */
export const EPatterns = {
  LOGIN: /^[a-z0-9_.]{3,50}$/i,
  PHONE_NUMBER: /^$|^[67][0-9]{2}\s?[0-9]{3}\s?[0-9]{3}$/,
  PHONE_NUMBER_REQUIRED: /^[67][0-9]{2}\s?[0-9]{3}\s?[0-9]{3}$/,
  PHONE_NUMBER_PREFIX: /^\+(420|421)$/,
  PHONE_NUMBER_WITH_PREFIX: /^\+(420|421)\s?[67]\d{2}\s?\d{3}\s?\d{3}$/,
  PHONE_NUMBER_WITH_OPTIONAL_PREFIX: /^(\+?420|\+?421)?\s?[67]\d{2}\s?\d{3}\s?\d{3}$/,
  LAND_LINE_WITH_PREFIX: /^(420|421)\s?\d{9}$/,
  EMAIL_ADDRESS:
    /^[0-9a-zA-Z]([-+.\w]*[0-9a-zA-Z])?@([0-9a-zA-Z][-\w]*[0-9a-zA-Z]\.)+[a-zA-Z]{2,9}$/,
  EMAIL_ADDRESS_OR_EMPTY:
    /^$|^[0-9a-zA-Z]([-.\w]*[0-9a-zA-Z])?@([0-9a-zA-Z][-\w]*[0-9a-zA-Z]\.)+[a-zA-Z]{2,9}$/,
  ICO: /^[0-9]{8}$/,
  ICO_OR_EMPTY: /^[0-9]{8}$|^$/,
  SIEBEL_ID: /^\d-?\d+$/,
  PASSWORD: new RegExp(`^(?!.*[ |<=>$+^\`~])(?:${threeClasses}).{3,}$`),
  RESET_PASSWORD: /^(?!.*(admin|heslo|password))(?!\d{6,10}$)(?=.*[A-Za-z])[A-Za-z0-9]{6,10}$/,
  SMS_CODE: /^[0-9a-zA-Z]{4,6}$/,
  EMAIL_CODE: new RegExp(`^${emailCodeGroup}-${emailCodeGroup}-${emailCodeGroup}$`),
  HTML_SCRIPT: /<[^>]*(>|$)|&nbsp;|&#34;|&zwnj;|&raquo;|&laquo;|&gt/,
  LOGIN_EMAIL_OR_NUMBER:
    /^(?:[^()[\]<>\\.,;:\s@"]+(?:\.[^()[\]<>\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,40})$/,
  PARTIAL_AMOUNT: /^\d{3,5}$/,
  HOUSE_NUMBER: /^[1-9]\d*(?: ?(?:[a-z]|[/-] ?\d+[a-z]?))?$/,
  POST_CODE: /^([0-9]{3} [0-9]{2}|[0-9]{5})$/,
  NAMES: new RegExp(`^[${nameLetters}]+ ?[${nameLetters}]*$`, 'i'),
  GEOGRAPHICAL_NAMES: /^[\wáčďéěíňóřšťůúýžÁČĎÉĚÍŇÓŘŠŤŮÚÝŽ.\-/,\s]{1,50}$/,
  CODE: /^[0-9]{14}$/,
  BARCODE: new RegExp(`^${simSerialPrefix}\\d{13}$`),
  QRCODE: /.{3,50}/,
  SERVICE_NUMBER: /^[1-9][0-9]{6,}$/,
  ALL_TYPES_LOGIN:
    /^(?:(?:\+420|00420|0)?(?: ?[1-9][0-9]{2}){3}|(?:\+421|00421|0)?(?: ?[1-9][0-9]{2}){3}|[1-9][0-9]{0,38}|[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,})$/,
} satisfies Record<string, RegExp>;
