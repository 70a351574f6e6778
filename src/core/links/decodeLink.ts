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

const hostPathAndQuery = /^(?:[^:/?#]*:\/\/([^/?#]*))?([^?#]*)(\?[^#]*)?/;

const themes: unknown[] = Object.values(ThemeNameEnum);
const isTheme = (value: unknown): value is ThemeNameEnum => themes.includes(value);

/** What the query says once and clearly. */
function readQuery(query: string): LinkParams {
  const values = new Map<string, string>();
  new URLSearchParams(query).forEach((value, key) => values.set(key, values.has(key) ? '' : value));
  return Object.fromEntries([...values].filter(([, value]) => value));
}

const unlessEmpty = <Values extends object>(values: Values) =>
  Object.keys(values).length > 0 ? values : undefined;

/** Takes any text apart as if it were an app link. */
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
      return korimoSiteToDLAction(link, params) ?? { actionType };
    default:
      return { actionType: DeeplinkActionTypes.DUMMY };
  }
}

/** What a link asks for. A text that makes no sense asks for nothing. */
export function urlToDLAction(link: string) {
  const parsed = urlToParsedDL(validateUniversalLink(link));
  return { action: toAction(link, parsed), globalParams: parsed.globalParams };
}
