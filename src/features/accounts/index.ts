export { EntityTypeMap } from './entityTypes';
export { useSwitchingAccountDataKRID } from './useSwitchingAccounts';
