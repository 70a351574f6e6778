export { AddonsList } from './addons/AddonsList';
export { useRoamingAddons } from './addons/useRoamingAddons';
