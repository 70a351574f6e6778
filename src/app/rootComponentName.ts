/**
 * The name under which each platform registers the root component, and by which the web also
 * starts it.
 */
export const ROOT_COMPONENT_NAME = 'KRCZZeltoApp';
