import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { Platform } from 'react-native';

import { watchLogin } from '@/core/session/loginEnd';
import { errorInterceptor, successInterceptor } from './interceptors';
import { GATEWAY_TIME_LIMIT } from './timeLimit';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The body is nobody's business, not even the log's. */
    sensitive?: boolean;
    loginGoesOn?: () => boolean;
  }
}

let client: Promise<AxiosInstance> | undefined;

async function createClient() {
  const { default: axios } = await import('axios');
  // Of a browser's two ways to call, only this one is quiet about headers that it may not send.
  const created = axios.create({
    timeout: GATEWAY_TIME_LIMIT,
    ...(Platform.OS === 'web' && { adapter: 'fetch' }),
  });
  created.interceptors.response.use(successInterceptor, errorInterceptor);
  return created;
}

/** The one client of all REST calls. Its code comes with the first call, not with the app. */
function getHttpClient() {
  client ??= createClient().catch((error: unknown) => {
    client = undefined;
    throw error;
  });
  return client;
}

export async function sendRequest<Data = unknown>(request: AxiosRequestConfig) {
  const loginGoesOn = watchLogin();
  return (await getHttpClient()).request<Data>({ ...request, loginGoesOn });
}
