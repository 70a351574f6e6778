import { IEntityType, type TokenResponse, type UserAsset } from '@/core/session/userModel';

/** These two describe the login itself; any other asset is of no use without its id. */
const nameless: unknown[] = [IEntityType.SESSION, IEntityType.ACTOR_CONTEXT];

const readAssets = (assets: Partial<UserAsset>[]): UserAsset[] =>
  assets
    .filter(({ id, entityType }) => id || nameless.includes(entityType))
    .map(({ id = '', relatedAsset, ...asset }) => ({
      ...asset,
      id,
      ...(relatedAsset && { relatedAsset: relatedAsset.filter((related) => related.id) }),
    }));

/** A proxy or a broken gateway may answer 200 with anything; only a token is a login. */
export function readLoginResponse(answer?: Partial<TokenResponse> | null): TokenResponse {
  const { access_token, user_info: user } = answer ?? {};
  if (typeof access_token !== 'string' || !access_token) {
    throw new Error('The gateway has granted no token.');
  }
  return {
    ...answer,
    access_token,
    ...(user?.userAssets && { user_info: { ...user, userAssets: readAssets(user.userAssets) } }),
  };
}
