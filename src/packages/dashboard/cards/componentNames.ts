/** The places of the cards on the dashboard of the tray layout. */
export const COMPONENT_NAMES = Object.freeze({
  MAIN: 'MainCardComponent',
  SECONDARY: 'SecondaryCardComponent',
  THIRD: 'ThirdCardComponent',
  FORTH: 'FourthCardComponent',
});
