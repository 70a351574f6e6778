import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { Platform } from 'react-native';

export interface RequestConfiguration extends Omit<AxiosRequestConfig, 'headers' | 'method'> {
  /** The HTTP method. */
  type?: string;
  headers?: Record<string, string>;
  data?: Record<string, unknown> | string;
}

interface Settings {
  baseUrl?: string;
  timeout?: number;
  headers?: Record<string, string>;
}

let settings: Settings = {};

/** Sets what all later requests start from. */
export function config(newSettings: Settings) {
  settings = newSettings;
}

export type Answer<Data = unknown> = AxiosResponse<Data>;

/** A status outside 200 to 299 is a failure, whose `response` carries it. */
export async function requestApi({ type, headers, ...request }: RequestConfiguration) {
  const { default: axios } = await import('axios');
  return axios.request({
    ...(Platform.OS === 'web' && { adapter: 'fetch' }),
    baseURL: settings.baseUrl,
    timeout: settings.timeout,
    ...request,
    method: type,
    headers: { ...settings.headers, ...headers },
  });
}
