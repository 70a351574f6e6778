/**
 * Maps each listed name to itself, so that components and tests share one checked set of
 * identifiers.
 */
const names = [
  'shimmerContainer',
  'contentContainer',
  'headerIcon',
  'HeaderMessagesBadge',
  'HeaderMessagesCounter',
  'HeaderProfileAvatar',
  'HeaderWelcomeMessage',
  'HeaderWelcomeButton',
  'HeaderWelcomeLink',
  'HeaderArrow',
  'tickSign',
  'arrow',
  'updatedText',
  'spinningIcon',
  'releaseToRefresh',
  'pullDownToRefresh',
  'checkingForNewUpdates',
  'productSelectorSectionTitle',
  'productSelectorShimmerContainer',
] as const;

/**
 * Object.fromEntries loses the literal names, so the cast restores them and a misspelt key fails
 * to compile.
 */
export const testIDs = Object.seal(Object.fromEntries(names.map((name) => [name, name]))) as {
  [Name in (typeof names)[number]]: Name;
};
