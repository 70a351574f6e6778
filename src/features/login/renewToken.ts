import { watchLogin, type Renewal } from '@/core/session/loginEnd';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { anonymousLogin } from './anonymousLogin';
import { renewLogin } from './logIn';

async function renew(): Promise<Renewal> {
  if (!selectIsLoggedIn(store.getState())) return (await anonymousLogin()) ? 'granted' : 'unknown';
  const goesOn = watchLogin();
  const result = await renewLogin();
  // An answer may be lost on the way.
  return result === 'unknown' && goesOn() ? renewLogin() : result;
}

let renewal: { goesOn: () => boolean; result: Promise<Renewal> } | undefined;

/** Gets a new token for the customer or visitor that the old one is for, once for all who wait. */
export function renewToken() {
  if (!renewal?.goesOn()) {
    const result = renew().finally(() => {
      if (renewal?.result === result) renewal = undefined;
    });
    renewal = { goesOn: watchLogin(), result };
  }
  return renewal.result;
}
