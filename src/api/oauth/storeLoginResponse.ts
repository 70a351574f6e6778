import type { TokenResponse } from '@/core/session/userModel';
import { saveUser } from '@/core/store/slices/login';
import { configure } from '../gateway/credentials';

/** Makes the answer of a login the credential of every later call; dispatch the result to keep it. */
export function storeLoginResponse(response?: TokenResponse) {
  if (response?.access_token && response.token_type) {
    const { access_token, token_type, expires_in } = response;
    configure(access_token, token_type, Number(expires_in) || undefined);
  }
  return saveUser(response);
}
