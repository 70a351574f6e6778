/*
 * Reads the codes of a SIM through the gateway as a logged-in customer, then presents them to the
 * eSIM endpoint in several combinations. The order matters, because a successful fetch uses the
 * profile up.
 */
import { jsonRequest, startForTest } from '../testing';

test('a profile is handed out once, for the codes that belong to it', async () => {
  const operator = await startForTest();
  const { headers } = await operator.logIn('adela.zemanova@example.com');
  const query =
    '{ getResource(msisdn: "420609100305") { ... on SIMResource { networkProfile { iccid matchingId activationCode } } } }';
  const answer = await operator.call(
    '/gateway/cz/graphql',
    jsonRequest('POST', { query }, headers),
  );
  const { iccid, matchingId, activationCode } = (await answer.json()).data.getResource[0]
    .networkProfile as Record<string, string>;

  const fetchProfile = async (codes: object) =>
    (await operator.call('/esim', jsonRequest('POST', codes))).status;
  expect(await fetchProfile({ iccid })).toBe(404);
  expect(await fetchProfile({ iccid, matchingId, confirmationCode: '0' })).toBe(404);
  expect(await fetchProfile({ iccid, matchingId, confirmationCode: activationCode })).toBe(200);
  // These codes would have been enough before, as the confirmation code may be left out; now the
  // profile is gone.
  expect(await fetchProfile({ iccid, matchingId })).toBe(404);
  await operator.close();
});
