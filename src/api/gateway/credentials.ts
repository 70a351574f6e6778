import type { LanguageEnum } from '@/core/language/languageEnum';
import { getBuildValue } from '@/platform/buildConfiguration';

interface ApiConfiguration {
  accessToken: string;
  tokenType: string;
  language: `${LanguageEnum}`;
}

/** The credential of the gateway calls: the app's own until somebody logs in. Never persisted. */
export const apiConfiguration: ApiConfiguration = {
  accessToken: getBuildValue('orvixToken') ?? '',
  tokenType: 'Basic',
  language: 'cs',
};

export function configure(accessToken: string, tokenType: string) {
  apiConfiguration.accessToken = accessToken;
  apiConfiguration.tokenType = tokenType;
}

export function setLanguageHeader(language: ApiConfiguration['language']) {
  apiConfiguration.language = language;
}

export const parseTokenType = (tokenType = 'Bearer') =>
  /bearer/i.test(tokenType) ? 'Bearer' : tokenType;
