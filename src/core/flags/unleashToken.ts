/*
 * Chooses the token for the flag client from the build's values and the gateway environment in the
 * store. A test build looks for the environment's own token in a comma-separated list; other
 * builds, and lookups that find nothing, use the common token.
 */
import { AppEnvEnum, BGWEnvironments, getEnv } from '@/core/config/environment';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { selectCurrentBGWEnv } from '@/core/store/selectors/developerSettings';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { getBuildValue } from '@/platform/buildConfiguration';

/** The flag service has one environment for each of the gateway's, under names of its own. */
export const unleashEnvironments = { DEV: 'dev', PRE: 'pre', INT: 'int', SYS2: 'sys2' } as const;

export const bgwToUnleashEnv = (environment: string) =>
  environment === BGWEnvironments.SYS ? unleashEnvironments.SYS2 : environment;

export const isKeyOfUnleashEnvironment = (key: unknown): key is keyof typeof unleashEnvironments =>
  Object.keys(unleashEnvironments).some((known) => known === key);

/** A token reads "project:environment.secret". */
function environmentOf(token: string) {
  // From 'app:sys2.two' the first split leaves 'app:sys2' and the second 'sys2'.
  const environment = token.split('.')[0]?.split(':')[1];
  if (!environment) throw new Error('A token names no environment');
  return environment.toLowerCase();
}

function findToken(tokens: string, environment: string) {
  try {
    // One token without an environment makes the whole list fail; of two for the same environment,
    // the later wins.
    const byEnvironment = new Map(tokens.split(',').map((token) => [environmentOf(token), token]));
    return byEnvironment.get(environment);
  } catch (error) {
    LoggerManager.error(ErrorTypesEnum.APP_ERROR, 'Error while parsing unleash tokens', error);
    return undefined;
  }
}

/** The token for the chosen gateway environment, in test builds that have one for each. */
export function getCorrectUnleashToken() {
  const tokens = getEnv() === AppEnvEnum.TEST && getBuildValue('unleashTokens');
  const environment = selectCurrentBGWEnv(store.getState()) || BGWEnvironments.PRE;
  // Keys are upper case and names lower case: 'sys' maps to 'sys2', whose key SYS2 leads back to
  // 'sys2' for the lookup.
  const key = bgwToUnleashEnv(environment).toUpperCase();
  return (
    (tokens && isKeyOfUnleashEnvironment(key) && findToken(tokens, unleashEnvironments[key])) ||
    getBuildValue('unleashToken')
  );
}
