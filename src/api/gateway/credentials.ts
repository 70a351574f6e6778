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

/** A token is renewed in the last tenth of its life. */
const AGING = 0.9;
let agesAt = Infinity;

/** @param lifetime in seconds from now on, since the phone's clock may be wrong */
export function configure(accessToken: string, tokenType: string, lifetime = Infinity) {
  _apiConfig.accessToken = accessToken;
  _apiConfig.tokenType = tokenType;
  agesAt = Date.now() + lifetime * 1000 * AGING;
}

export const isTokenAging = () => Date.now() > agesAt;

/** Calls speak for the app again, not for whoever was logged in. */
export function resetCredential() {
  Object.assign(_apiConfig, ownCredential);
  agesAt = Infinity;
}

export function setLanguageHeader(language: ApiConfiguration['language']) {
  _apiConfig.language = language;
}

export const parseTokenType = (tokenType = 'Bearer') =>
  /bearer/i.test(tokenType) ? 'Bearer' : tokenType;
