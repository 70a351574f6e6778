/*
 * Finds the picture of a square flag by its country code, written in capitals or not.
 */
import * as flags from 'country-flag-icons/string/1x1';

const byCode: Partial<Record<string, string>> = flags;

export const findFlag = (code = '') => byCode[code.toUpperCase()];
