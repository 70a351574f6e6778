/*
 * Builds the headers afresh for a call from the store, the API configuration and the app's
 * constants, so that a new token, language or environment shows in the next call. The caller's
 * extras are laid over the standard ones last, and entries that end up without a value are
 * dropped.
 */
import { store } from '@/core/store/store';
import { channel, channelVersionHeader, userAgentHeader } from '@/platform/appInfo';
import { randomUuid } from '@/platform/randomUuid';
import { _apiConfig, parseTokenType } from './credentials';

type Headers = Record<string, string>;
export type ExtraHeaders = Record<string, string | undefined>;

/** The standard headers of one gateway call; an extra header without a value removes a standard one. */
export function getCustomHeaders(extra: ExtraHeaders = {}): Headers {
  const { developerSettings, privacyManagement } = store.getState();
  const { accessToken, tokenType, language } = _apiConfig;
  const headers: Record<string, string | undefined> = {
    'kr-source': 'customerAgent',
    'kr-operator': 'selfCare',
    'kr-country-code': 'CZ',
    Accept: 'application/json',
    'kr-target-environment': developerSettings.selectedBGWEnv,
    'Accept-Language': language,
    Authorization: `${parseTokenType(tokenType)} ${accessToken}`,
    'kr-trace-transaction-id': randomUuid(),
    'User-Agent': userAgentHeader,
    'x-kr-channel': channel,
    'x-kr-channel-version': channelVersionHeader,
    'x-kr-user-session-id': privacyManagement.crashlyticsId,
    ...extra,
  };
  // The filter below drops only null and undefined, so an empty environment name would otherwise
  // go out as an empty header.
  if (!headers['kr-target-environment']) delete headers['kr-target-environment'];
  return Object.fromEntries(
    Object.entries(headers).filter((entry): entry is [string, string] => entry[1] != null),
  );
}
