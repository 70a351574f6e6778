import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

/** The URL parameter in which the app and the website hand each other the user's cookie consents. */
export const KR_COOKIES_CONSENTS_PARAM = 'krconsents';

/** Opens a page without telling it of any consent, so that the website asks for itself. */
export const EMPTY_COOKIES_PARAMS = { [KR_COOKIES_CONSENTS_PARAM]: undefined };

const ON = 'on';
const OFF = 'off';

/** The website's categories, in the order in which it expects them. */
const WSCConsentToEnumMap = [
  ['funa', ICookieConsentType.PERFORMANCE_AND_FUNCTIONAL],
  ['mktg', ICookieConsentType.MARKETING],
] as const;

function readPiece(piece: string) {
  const [name = '', state] = piece.split(':');
  return WSCConsentToEnumMap.filter(
    ([category]) => category === name.toLowerCase() && state === ON,
  ).map(([, type]) => type);
}

export const includesConsentParams = (url: string) => url.includes(KR_COOKIES_CONSENTS_PARAM);

/** The consents that a URL of the website gives; nothing when it speaks of none. */
export function consentUrlToTypes(url: string): ICookieConsentType[] | undefined {
  const value = url.match(`${KR_COOKIES_CONSENTS_PARAM}=([^&#]+)`)?.[1];
  if (!value) {
    return undefined;
  }
  try {
    return decodeURIComponent(value).split('|').flatMap(readPiece);
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Unreadable cookie consents in a URL', error);
    return undefined;
  }
}

export const acceptedConsentsToParam = (accepted: ICookieConsentType[]) =>
  WSCConsentToEnumMap.map(([name, type]) => `${name}:${accepted.includes(type) ? ON : OFF}`).join(
    '|',
  );
