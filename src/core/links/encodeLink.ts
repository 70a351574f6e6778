/*
 * Writes app links, the reverse of what decodeLink.ts reads. dlActionToUrl picks the parts of an
 * action that go into its link, and parsedDLToUrl joins them into text.
 */
import {
  DEEP_LINK_PREFIX,
  DeeplinkActionTypes,
  type DeepLinkAction,
  type GlobalLinkParams,
  type ParsedDeepLink,
} from './deepLink';

export function parsedDLToUrl({ actionType, path, params, globalParams }: ParsedDeepLink) {
  // Global parameters come first, and a parameter of the same name replaces their value. Empty and
  // undefined values are left out, so { a: '1', b: '' } gives "a=1".
  const query = Object.entries({ ...globalParams, ...params })
    .filter(([, value]) => value)
    .map(([key, value]) => `${key}=${value}`)
    .join('&');
  const target = [actionType, ...path].filter(Boolean).join('/');
  return DEEP_LINK_PREFIX + target + (query && `?${query}`);
}

/** The link of a screen or of an e-mail's confirmation; other actions have no link of their own. */
export function dlActionToUrl(action: DeepLinkAction, globalParams?: GlobalLinkParams) {
  switch (action.actionType) {
    case DeeplinkActionTypes.SCREEN:
      return parsedDLToUrl({
        actionType: action.actionType,
        path: [action.screen ?? ''],
        globalParams,
      });
    case DeeplinkActionTypes.EMAIL_CONFIRMATION:
      return parsedDLToUrl({
        actionType: action.actionType,
        path: [],
        params: action.code ? { code: action.code } : undefined,
        globalParams,
      });
    default:
      return parsedDLToUrl({ actionType: DeeplinkActionTypes.DUMMY, path: [], globalParams });
  }
}

export const goToScreenDL = (screen: string) =>
  dlActionToUrl({ actionType: DeeplinkActionTypes.SCREEN, screen, subScreenPath: [] });
