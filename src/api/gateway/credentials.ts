import type { LanguageEnum } from '@/core/language/languageEnum';
import { getBuildValue } from '@/platform/buildConfiguration';

interface ApiConfiguration {
  accessToken: string;
  tokenType: string;
  language: `${LanguageEnum}`;
}

const ownCredential = { accessToken: getBuildValue('orvixToken') ?? '', tokenType: 'Basic' };

/** The credential of the gateway calls: the app's own until somebody logs in. Never persisted. */
export const _apiConfig: ApiConfiguration = { ...ownCredential, language: 'cs' };

export function configure(accessToken: string, tokenType: string) {
  _apiConfig.accessToken = accessToken;
  _apiConfig.tokenType = tokenType;
}

/** Calls speak for the app again, not for whoever was logged in. */
export function resetCredential() {
  Object.assign(_apiConfig, ownCredential);
}

export function setLanguageHeader(language: ApiConfiguration['language']) {
  _apiConfig.language = language;
}

export const parseTokenType = (tokenType = 'Bearer') =>
  /bearer/i.test(tokenType) ? 'Bearer' : tokenType;
