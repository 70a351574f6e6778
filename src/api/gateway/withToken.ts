import { returnToLogin } from '@/core/navigation/returnToLogin';
import { loginHolder, watchLogin } from '@/core/session/loginEnd';
import {
  selectIsSigningOut,
  selectLoginData,
  selectUserInfoData,
} from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { _apiConfig, isTokenAging } from './credentials';

/** After a new token that did not help, the gateway's refusals are not about the token. */
const OTHER_REASONS = 30_000;
let lastInVain = -OTHER_REASONS;

interface Refusal {
  response?: { status?: number; errors?: unknown };
}

const isRefused = (error: unknown) => (error as Refusal | undefined)?.response?.status === 401;

/** Services behind the gateway may have acted on a call before one of them refused it. */
const mayHaveActed = (error: unknown) => Boolean((error as Refusal).response?.errors);

function canRenew() {
  const state = store.getState();
  const isInVain = Date.now() - lastInVain < OTHER_REASONS;
  return Boolean(selectLoginData(state)) && !selectIsSigningOut(state) && !isInVain;
}

function endLogin() {
  if (!selectUserInfoData(store.getState())) return;
  loginHolder.lapse();
  returnToLogin();
}

/**
 * Makes a call of the gateway, REST or GraphQL, that outlasts its token: one that is refused at the
 * door is sent again with a new token. The login ends where a new one is refused.
 *
 * @param send builds the call anew each time, with the token of that moment
 */
export async function withToken<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const goesOn = watchLogin();
  const { accessToken } = _apiConfig;
  if (isTokenAging()) void loginHolder.renewToken();
  try {
    return await send();
  } catch (error) {
    if (!isRefused(error) || !goesOn() || !canRenew()) throw error;
    const isNew = _apiConfig.accessToken !== accessToken;
    const renewal = isNew ? 'granted' : await loginHolder.renewToken();
    if (!goesOn()) throw error;
    if (renewal === 'refused') endLogin();
    if (renewal !== 'granted' || mayHaveActed(error)) throw error;
  }
  try {
    return await send();
  } catch (error) {
    if (isRefused(error)) lastInVain = Date.now();
    throw error;
  }
}
