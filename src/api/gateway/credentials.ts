import type { LanguageEnum } from '@/core/language/languageEnum';
import { getBuildValue } from '@/platform/buildConfiguration';

interface ApiConfiguration {
  accessToken: string;
  tokenType: string;
  language: `${LanguageEnum}`;
}

const ownCredential = { accessToken: getBuildValue('orvixToken') ?? '', tokenType: 'Basic' };

/** The credential of the gateway calls: the app's own until somebody logs in. Never persisted. */
export const apiConfiguration: ApiConfiguration = { ...ownCredential, language: 'cs' };

export function configure(accessToken: string, tokenType: string) {
  apiConfiguration.accessToken = accessToken;
  apiConfiguration.tokenType = tokenType;
}

/** Calls speak for the app again, not for whoever was logged in. */
export function resetCredential() {
  Object.assign(apiConfiguration, ownCredential);
}

export function setLanguageHeader(language: ApiConfiguration['language']) {
  apiConfiguration.language = language;
}

export const parseTokenType = (tokenType = 'Bearer') =>
  /bearer/i.test(tokenType) ? 'Bearer' : tokenType;
