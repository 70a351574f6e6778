import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';

import { randomUuid } from '../randomUuid';
import { ServerResponsesEnum } from './contract';
import { callIdentity, getServiceAddress, IdentityRefusal } from './identityService';
import { toQuery, type Parameters } from './toQuery';

export const RETURN_ADDRESS = 'tarvo://identity';

export interface ShownPage {
  address: string;
  /** Ends the page, with the address at which it arrived or the reason why it did not. */
  end: (result: string | IdentityRefusal) => void;
}

let show: ((page?: ShownPage) => void) | undefined;

/** The view that shows login pages hands itself in while it is mounted. */
export function setPageHost(host?: typeof show) {
  show = host;
}

async function createProof() {
  const verifier = randomUuid() + randomUuid();
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, {
    encoding: CryptoEncoding.BASE64,
  });
  const challenge = hash.replace(/\+/g, '-').replace(/\//g, '_').replace(/=/g, '');
  return { verifier, challenge };
}

function showPage(address: string, signal: AbortSignal) {
  return new Promise<string>((resolve, reject) => {
    if (!show) throw new Error('Nothing is mounted that could show the login page');
    const cancel = () => end(new IdentityRefusal(ServerResponsesEnum.AUTH_CANCELED));
    const end: ShownPage['end'] = (result) => {
      signal.removeEventListener('abort', cancel);
      show?.();
      if (typeof result === 'string') resolve(result);
      else reject(result);
    };
    signal.addEventListener('abort', cancel);
    if (signal.aborted) cancel();
    else show({ address, end });
  });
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
  login ??= logIn(parameters, signal).finally(() => {
    login = undefined;
  });
  return login;
}
