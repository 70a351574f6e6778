/*
 * Checks the native route of chatCall, with the build values and the native client replaced by
 * mocks. The three answers cover a JSON body, an empty one and one that is no JSON.
 */
import { Platform } from 'react-native';

import { NativeNetworkClient } from '@/platform/preNetwork';
import { chatCall } from './chatCall';

jest.mock('@/platform/buildConfiguration', () => ({
  // The native route needs this value as well as Android; without it the call would go to
  // sendRequest.
  getBuildValue: (key: string) => (key === 'bgwEnv' ? 'pre' : undefined),
  getBuildUrl: () => undefined,
}));
jest.mock('@/platform/preNetwork', () => ({ NativeNetworkClient: { makePostRequest: jest.fn() } }));

it('goes through the native client in a test build for Android', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const post = jest.mocked(NativeNetworkClient!.makePostRequest);
  const call = () => chatCall({ method: 'POST', url: '/a', data: { b: 1 }, whenEmpty: [] });

  // A status of 412 is still an answer and does not reject.
  post.mockResolvedValueOnce({ status: 412, data: '{"c":2}' });
  expect(await call()).toEqual({ status: 412, data: { c: 2 } });
  expect(post).toHaveBeenCalledWith('/a', '{"b":1}');
  post.mockResolvedValueOnce({ status: 204, data: '' });
  expect(await call()).toEqual({ status: 204, data: [] });
  post.mockResolvedValueOnce({ status: 200, data: '<html>' });
  await expect(call()).rejects.toThrow();
});
