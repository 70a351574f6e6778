import type { BuildConfiguration } from '../../buildConfiguration';
import { type Request, refuse } from '../http/messages';
import { type Language, languageOf } from './texts';

const flows = ['login', 'register', 'register_skip_2fa', 'resetpassword'] as const;
export type Flow = (typeof flows)[number];

/** What the app asked for; it stands in the address of every step of a login. */
export type LoginRequest = {
  lang: Language;
  flow: Flow;
  email: string;
  askBiometrics: boolean;
  /** Where a browser tab leads back to; a frame answers the page around it. */
  returnTo?: { address: string; challenge: string };
};

/** The app's client id against the development gateway. */
const DEVELOPMENT_CLIENT = 'di_ziz';

export const isLoginClient = (build: BuildConfiguration, id: unknown) =>
  id === build.kridsdkClientIdProducer || id === DEVELOPMENT_CLIENT;

export function readLoginRequest({ url }: Request, build: BuildConfiguration): LoginRequest {
  const query = url.searchParams;
  if (!isLoginClient(build, query.get('client_id'))) {
    throw refuse(400, 'unknownClient', 'This client may not log anybody in.');
  }
  const flow = flows.find((name) => name === (query.get('flow') || 'login'));
  if (!flow) throw refuse(400, 'unknownFlow', 'There is no such flow.');

  const address = query.get('return');
  const challenge = query.get('challenge');
  if (address && (!/^tarvo:\/\/[\w./-]*$/.test(address) || !challenge)) {
    throw refuse(
      400,
      'invalidReturn',
      'The return address needs the app’s scheme and a challenge.',
    );
  }
  return {
    lang: languageOf(query.get('lang')),
    flow,
    email: query.get('login_hint') ?? '',
    askBiometrics: query.get('biometrics') === 'ask',
    ...(address && challenge && { returnTo: { address, challenge } }),
  };
}
