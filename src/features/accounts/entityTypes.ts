import { EntityTypes } from '@/core/session/userModel';

const entityTypes: unknown[] = Object.values(EntityTypes);

export const isEntityTypeKRID = (value: unknown): value is EntityTypes =>
  entityTypes.includes(value);

/** What a user is to an account of that type, as a catalogue key. */
export const EntityTypeMap: Record<EntityTypes, string> = {
  [EntityTypes.OWNING_ACCOUNT]: 'ca_switch_modal_entity_type_owning_account',
  [EntityTypes.BILLING_ACCOUNT]: 'ca_switch_modal_entity_type_billing_account',
  [EntityTypes.PRODUCT]: 'ca_switch_modal_entity_type_product',
};
