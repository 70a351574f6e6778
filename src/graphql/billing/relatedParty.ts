import { EntityTypes, Roles } from '@/core/session/userModel';

const roles: Partial<Record<string, string>> = {
  [EntityTypes.OWNING_ACCOUNT]: Roles.OWNING_ACCOUNT,
  [EntityTypes.BILLING_ACCOUNT]: Roles.BILLING_ACCOUNT,
  [EntityTypes.PRODUCT]: 'product',
};

/** How the data services name an account, a billing account or a product. */
export const getRelatedParty = (entityType: string = EntityTypes.PRODUCT, id?: string) => ({
  role: roles[entityType],
  id,
});
