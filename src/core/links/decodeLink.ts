import { isLanguageEnumValue } from '@/core/language/languageEnum';
import {
  DeeplinkActionTypes,
  ThemeNameEnum,
  type DeepLinkAction,
  type GlobalLinkParams,
  type LinkParams,
  type ParsedDeepLink,
} from './deepLink';
import { korimoSiteToDLAction, validateUniversalLink } from './websiteLinks';

/** No link of ours comes near this. Anybody can send one, and a huge one would hold the app up. */
const LONGEST_LINK = 8192;

/** Splits any text into host, path and query. `URL` would throw on a text that is no address. */
const hostPathAndQuery = /^(?:[^:/?#]*:\/\/([^/?#]*))?([^?#]*)(\?[^#]*)?/;

const themes: unknown[] = Object.values(ThemeNameEnum);
const isTheme = (value: unknown): value is ThemeNameEnum => themes.includes(value);

/** Leaves out keys without a value, and keys that come twice, since either value may be meant. */
function readQuery(query: string): LinkParams {
  const values = new Map<string, string>();
  new URLSearchParams(query).forEach((value, key) => values.set(key, values.has(key) ? '' : value));
  return Object.fromEntries([...values].filter(([, value]) => value));
}

const unlessEmpty = <Values extends object>(values: Values) =>
  Object.keys(values).length > 0 ? values : undefined;

/** The parts of a link, whatever its scheme. Language and theme hold for the whole app, so they stand apart. */
export function urlToParsedDL(link: string): ParsedDeepLink {
  const [, host, path = '', query = ''] = hostPathAndQuery.exec(link) ?? [];
  const { lang, theme, ...params } = readQuery(query);
  const globalParams: GlobalLinkParams = {
    ...(isLanguageEnumValue(lang) && { lang }),
    ...(isTheme(theme) && { theme }),
  };
  return {
    actionType: host?.toLowerCase() || DeeplinkActionTypes.DUMMY,
    path: path.split('/').filter(Boolean),
    params: unlessEmpty(params),
    globalParams: unlessEmpty(globalParams),
  };
}

function toAction(link: string, { actionType, path, params }: ParsedDeepLink): DeepLinkAction {
  const [first, ...rest] = path;
  switch (actionType) {
    case DeeplinkActionTypes.SCREEN:
      return { actionType, screen: first, subScreenPath: rest, params };
    case DeeplinkActionTypes.TARIFF:
      return {
        actionType,
        screen: 'TariffPurchaseScreen',
        subScreenPath: ['PickTariff'],
        params,
      };
    case DeeplinkActionTypes.OPEN:
      return { actionType, target: first, specificPath: rest, params };
    case DeeplinkActionTypes.JUBIL_REWARDS:
      return { actionType, params };
    case DeeplinkActionTypes.EMAIL_CONFIRMATION:
      return { actionType, code: params?.code };
    case DeeplinkActionTypes.DUMMY:
      // A link into the website has no host once it is rewritten, so it is told by the original.
      return korimoSiteToDLAction(link, params) ?? { actionType };
    default:
      return { actionType: DeeplinkActionTypes.DUMMY };
  }
}

/** The action of a link. One that is unknown or unreadable gives `DUMMY`, which does nothing. */
export function urlToDLAction(given: string) {
  const link = given.length > LONGEST_LINK ? '' : given;
  const parsed = urlToParsedDL(validateUniversalLink(link));
  return { action: toAction(link, parsed), globalParams: parsed.globalParams };
}
