import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { isRecord } from '@/core/session/predicates';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

const secretHeaders = ['authorization', 'kr_ext_bp_id', 'mfa-value'];
const secretFields = ['password', 'token', 'subject_token', 'access_token', 'refresh_token'];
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
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [
      name,
      secretNames.includes(name.toLowerCase()) && inner != null && !isRecord(inner)
        ? toStars(inner)
        : masked(inner, secretNames),
    ]),
  );
}

const formatData = (value: unknown) => (isRecord(value) ? JSON.stringify(value, null, 4) : value);

/** One log entry on a call that has ended. */
export function logRequest(
  level: 'log' | 'warn',
  request?: InternalAxiosRequestConfig,
  response?: AxiosResponse,
) {
  const sentData = parsed(request?.data);
  const isHidden = request?.sensitive && typeof sentData !== 'string';
  const fields = {
    url: request?.url,
    method: request?.method,
    status: response?.status,
    headers: masked(request?.headers.toJSON(), secretHeaders),
    sentData: sentData && isHidden ? 'SENSITIVE' : masked(sentData, secretFields),
    receivedData: masked(parsed(response?.data), secretFields),
  };
  LoggerManager[level](
    level === 'log' ? 'ApiLog' : ErrorTypesEnum.API_LOW_LEVEL_ERROR,
    ...Object.entries(fields).flatMap(([name, value]) =>
      value ? [`%H ${name}`, formatData(value)] : [],
    ),
  );
}
