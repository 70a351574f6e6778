import { cs } from './cs';
import { en } from './en';

/**
 * Texts of components that no screen shows. The workshop and the component tests load them, the app
 * does not: when a screen takes such a component, its texts move to the app's tables.
 */
export const packageCatalogues = { cs, en };
