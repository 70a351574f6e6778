/** The workshop's build fixes no flag, so that the flag service can switch to the tray layout. */
export const getFixFeatureFlags = () => ({});
