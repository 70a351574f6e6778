import { formatPhoneNumberForContactUpdate } from '@/core/format/phoneNumber';
import type { FromLink } from './deepLink';

/** The service number that a link names, as the operator writes it. It may be anybody's, or nonsense. */
export function linkedNumber({ link }: FromLink) {
  const given = link?.serviceNumber;
  return given && /^[+\d ]*\d$/.test(given) ? formatPhoneNumberForContactUpdate(given) : given;
}
