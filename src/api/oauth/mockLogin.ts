import { UserRoles } from '@/core/session/userModel';
import { phoneNumberValidation } from '@/core/ui/forms/rules';
import type { FormFields } from '../gateway/bgwApiCall';
import { MockHttpError } from '../gateway/mockHttpError';
import { buildMockMapper } from '../gateway/mockMapper';
import {
  MANY_ASSETS_ONLY_PHONES,
  MOCK_LOGIN_DATA,
  ONE_ASSET,
  tokenExchangeGrantResponse,
  upfrontLoginResponse,
} from './mockLoginData';

const ADDRESSES = {
  test: 'test@example.com',
  emptyRole: 'empty.role@example.com',
};

/** What the gateway says to these, whatever their password. */
const refusals: Record<string, string> = {
  'disabled.login@example.com': 'UnknownLoginError',
  'locked@example.com': 'AccountLockedException',
  'unknown.error@example.com': 'AccountLockedException',
};

const usersByPassword: Record<string, object> = {
  PLK73: MOCK_LOGIN_DATA,
  PLK84: {
    ...MOCK_LOGIN_DATA,
    userAssets: MANY_ASSETS_ONLY_PHONES,
    role: [UserRoles.ADMIN],
  },
  PLK95: { ...MOCK_LOGIN_DATA, userAssets: ONE_ASSET, role: [UserRoles.USER] },
};

function answerLogin({ username = '', password = '' }: FormFields) {
  const name = username.toLowerCase();
  const isPhoneNumber = phoneNumberValidation(name);
  const user =
    name === ADDRESSES.test || isPhoneNumber
      ? usersByPassword[password]
      : name === ADDRESSES.emptyRole && { ...MOCK_LOGIN_DATA, role: [UserRoles.EMPTY] };
  if (user) return { ...upfrontLoginResponse, user_info: user };
  throw new MockHttpError(
    refusals[name] ??
      (isPhoneNumber ? 'PhonePasswordMismatchException' : 'EmailPasswordMismatchException'),
  );
}

/** The mock of every login call: by password, by the app alone, and with another token. */
export const mockLogin = buildMockMapper(upfrontLoginResponse).setMockFunction(({ body }) => {
  if (!body) throw new Error('Empty login body');
  const fields = body as FormFields;
  if (fields.grant_type === 'client_credentials') {
    return { ...upfrontLoginResponse, user_info: undefined };
  }
  return 'subject_token' in fields ? tokenExchangeGrantResponse : answerLogin(fields);
});

export const mockTokenExchange = buildMockMapper(tokenExchangeGrantResponse);
