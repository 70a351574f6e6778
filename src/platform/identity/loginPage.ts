/*
 * Logs in through a page and trades the grant that comes back for an access token. The challenge
 * travels in the page's address, while the verifier it was made from stays in memory and leaves
 * only with the grant, in the POST to /token. One promise covers the whole run, so a call made
 * meanwhile joins it.
 */
import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';

import { randomUuid } from '../randomUuid';
import { ServerResponsesEnum } from './contract';
import { callIdentity, getServiceAddress, IdentityRefusal } from './identityService';
import { RETURN_ADDRESS, showPage } from './shownPage';
import { toQuery, type Parameters } from './toQuery';

async function createProof() {
  const verifier = randomUuid() + randomUuid();
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, {
    encoding: CryptoEncoding.BASE64,
  });
  // Base64 becomes its URL-safe form without padding: "a+b/c=" turns into "a-b_c".
  const challenge = hash.replace(/\+/g, '-').replace(/\//g, '_').replace(/=/g, '');
  return { verifier, challenge };
}

async function logIn(parameters: Parameters, signal: AbortSignal) {
  const { verifier, challenge } = await createProof();
  const query = toQuery({ ...parameters, return: RETURN_ADDRESS, challenge });
  const address = `${getServiceAddress()}/login?${query}`;
  const { searchParams } = new URL(await showPage(address, signal));
  const code = Number(searchParams.get('code'));
  if (code !== ServerResponsesEnum.AUTH_SUCCESS) throw new IdentityRefusal(code);
  const grant = searchParams.get('grant');
  return callIdentity<{ accessToken: string }>('POST', '/token', { grant, verifier });
}

let login: ReturnType<typeof logIn> | undefined;

/** Opens the page over the whole app. Who asks while it is open waits for the same login. */
export function openLoginPage(parameters: Parameters, signal: AbortSignal) {
  // Whoever joins has its own parameters and signal ignored. Clearing on failure too lets the next
  // call open a new page.
  login ??= logIn(parameters, signal).finally(() => {
    login = undefined;
  });
  return login;
}
