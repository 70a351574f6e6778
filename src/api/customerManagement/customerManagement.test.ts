/*
 * Checks the request that a change of phone number hands to the HTTP client, which is mocked, so
 * nothing is sent. The proof headers may appear only if both halves are there.
 */
import { sendRequest } from '../gateway/httpClient';
import { patchCustomerManagementProfilePhone } from './customerManagement';

jest.mock('../gateway/httpClient', () => ({ sendRequest: jest.fn() }));

it.each([
  ['with the code that was sent to it', { transactionId: 't', verificationCode: '1234' }, true],
  ['without half of what proves it', { transactionId: 't' }, false],
])('changes a phone number %s', async (_, proof, isProved) => {
  await patchCustomerManagementProfilePhone({
    owningAccount: '1000',
    newPhoneNumber: '420777000111',
    ...proof,
  });
  // The mock is not cleared between the rows, so each reads the last call, its own.
  const request = jest.mocked(sendRequest).mock.lastCall![0];
  expect(request).toMatchObject({
    method: 'patch',
    url: expect.stringMatching(/\/cz\/customerManagement\/v1\/customer\/1000$/),
    data: [{ op: 'replace', value: '420777000111' }],
    headers: { 'Content-Type': 'application/json-patch+json' },
  });
  expect('mfa-value' in request.headers!).toBe(isProved);
});
