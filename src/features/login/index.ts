export { anonymousLogin } from './anonymousLogin';
export { getOnLogout } from './getOnLogout';
export { renewLogin } from './logIn';
export { useAuthentication } from './useAuthentication';
export { useKRIDAuthenticate } from './useKRIDAuthenticate';
export { useOpenKRIDWebview } from './useOpenKRIDWebview';
