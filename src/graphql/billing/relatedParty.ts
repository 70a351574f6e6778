import { EntityTypes, EntityTypesCUAM } from '@/core/session/userModel';

const roles: Partial<Record<string, EntityTypesCUAM>> = {
  [EntityTypes.OWNING_ACCOUNT]: EntityTypesCUAM.OWNING_ACCOUNT,
  [EntityTypes.BILLING_ACCOUNT]: EntityTypesCUAM.BILLING_ACCOUNT,
  [EntityTypes.PRODUCT]: EntityTypesCUAM.PRODUCT,
};

/** How the data services name an account, a billing account or a product. */
export const getRelatedParty = (entityType: string = EntityTypes.PRODUCT, id?: string) => ({
  role: roles[entityType],
  id,
});
