import { getServiceAddress } from './identityService';
import type { openLoginPage as open } from './loginPage';
import { showPage } from './shownPage';
import { toQuery } from './toQuery';

let login: ReturnType<typeof open> | undefined;

/** Opens the page over the whole app. Who asks while it is open waits for the same login. */
export const openLoginPage: typeof open = (parameters, signal) => {
  login ??= showPage(`${getServiceAddress()}/login?${toQuery(parameters)}`, signal)
    .then((accessToken) => ({ accessToken }))
    .finally(() => {
      login = undefined;
    });
  return login;
};
