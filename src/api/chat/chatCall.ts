/*
 * Sends a call of the chat service by one of two routes and gives both answers the same shape of
 * status and data. Either route starts only once the web view's cookies are back.
 */
import { Platform } from 'react-native';

import { getBuildUrl, getBuildValue } from '@/platform/buildConfiguration';
import { NativeNetworkClient } from '@/platform/preNetwork';
import { whenCookiesAreBack } from '@/platform/webViewCookies';
import { sendRequest } from '../gateway/httpClient';
import { withToken } from '../gateway/withToken';

export const CHAT_URL = `${getBuildUrl('wscBaseUrl') ?? ''}/pimo`;
export const CONVERSATIONS_URL = `${CHAT_URL}/api-qma/conversations`;

export interface ChatAnswer {
  status: number;
  data: unknown;
}

export interface ChatCall {
  method: 'GET' | 'POST';
  url: string;
  data?: object;
  /** What an answer without a body stands for. */
  whenEmpty: object;
}

/** A call of the assistant's service, which takes neither the gateway's headers nor its login. */
export async function chatCall({ method, url, data, whenEmpty }: ChatCall): Promise<ChatAnswer> {
  await whenCookiesAreBack();
  // All three must hold: Android, a build with a gateway environment, and a native client that
  // exists.
  if (Platform.OS === 'android' && getBuildValue('bgwEnv') && NativeNetworkClient) {
    const answer = await (method === 'GET'
      ? NativeNetworkClient.makeGetRequest(url)
      : NativeNetworkClient.makePostRequest(url, data ? JSON.stringify(data) : ''));
    // The native client answers with text, so a body that is no JSON throws here.
    return { status: answer.status, data: answer.data ? JSON.parse(answer.data) : whenEmpty };
  }
  const answer = await withToken(() => sendRequest({ method, url, data }));
  // Any falsy body, such as null, becomes whenEmpty.
  return { status: answer.status, data: answer.data || whenEmpty };
}
