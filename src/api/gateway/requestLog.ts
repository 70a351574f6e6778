/*
 * Turns a finished REST call into name and value pairs for the logger. Bodies that are JSON text
 * are parsed first, so that masked can find secrets by field name; other text is searched as a
 * form. Records then go through hideSecrets and are written as indented JSON. Headers and bodies
 * take this path only outside production.
 */
import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';

import { isProdBuild } from '@/core/config/buildType';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { isRecord } from '@/core/session/predicates';
import { hideSecrets } from '@/packages/foundation/services/hideSecrets';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { getErrorReasonFromApiError } from './errorReasons';

/**
 * Names are lowered before they are looked up in these lists, so an entry with a capital letter
 * would match nothing.
 */
const secretHeaders = ['authorization', 'kr_ext_bp_id', 'mfa-value'];
const secretFields = ['password', 'token', 'subject_token', 'access_token', 'refresh_token'];
/**
 * In user=eva&password=abc the second group is abc, which becomes ***. The name must stand at the
 * start or after an ampersand, so a longer name that merely ends in one of these does not match.
 */
const secretInForm = new RegExp(`((?:^|&)(?:${secretFields.join('|')})=)([^&]*)`, 'g');

const toStars = (value: unknown) => '*'.repeat(String(value).length);

function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

/** The same value with what is secret in it replaced by asterisks. */
function masked(value: unknown, secretNames: string[]): unknown {
  if (typeof value === 'string') {
    return value.replace(secretInForm, (_, name: string, secret: string) => name + toStars(secret));
  }
  if (Array.isArray(value)) return value.map((item) => masked(item, secretNames));
  if (!isRecord(value)) return value;
  // A record under a secret name is searched inside, not starred as a whole; null and undefined
  // stay visible as missing.
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [
      name,
      secretNames.includes(name.toLowerCase()) && inner != null && !isRecord(inner)
        ? toStars(inner)
        : masked(inner, secretNames),
    ]),
  );
}

const formatData = (value: unknown) =>
  isRecord(value) ? JSON.stringify(hideSecrets(value), null, 4) : value;

/** The address of a call without what names a customer or repeats what they have typed. */
const operationOf = (url = '') =>
  url.replace(/\?.*/, '').replace(/\/[^/]*(?:\d{4}|@|%40)[^/]*/g, '/*');

function detailsOf(request?: InternalAxiosRequestConfig, response?: AxiosResponse) {
  const sentData = parsed(request?.data);
  const isHidden = request?.sensitive && typeof sentData !== 'string';
  return {
    url: request?.url,
    headers: masked(request?.headers.toJSON(), secretHeaders),
    sentData: sentData && isHidden ? 'SENSITIVE' : masked(sentData, secretFields),
    receivedData: masked(parsed(response?.data), secretFields),
  };
}

/** One log entry on a call that has ended. A production build's goes to crash reporting. */
export function logRequest(
  request?: InternalAxiosRequestConfig,
  response?: AxiosResponse,
  error?: Error,
) {
  // detailsOf is spread last, so outside production its whole url replaces the shortened one.
  const fields = {
    url: operationOf(request?.url),
    method: request?.method,
    status: response?.status,
    ...(isProdBuild()
      ? { error: error && (getErrorReasonFromApiError(error) ?? error.message) }
      : detailsOf(request, response)),
  };
  LoggerManager[error ? 'warn' : 'log'](
    error ? ErrorTypesEnum.API_LOW_LEVEL_ERROR : 'ApiLog',
    ...Object.entries(fields).flatMap(([name, value]) =>
      value ? [`%H ${name}`, formatData(value)] : [],
    ),
  );
}
