export { EntityTypeMap } from './entityTypes';
export { useSwitchingAccountDataKRID } from './useSwitchingAccounts';
export { useCurrentAccountName } from './useCurrentAccountName';
