import { Colors } from '../themes';

/** Colours of the tray's chat window and of the plan cards, which the feature packages share. */
export const LightColors = {
  trayModalLinearGradient: [Colors.white, Colors.veryLightPinkTwo],
  myPlanPrimaryCardStatus: Colors.secondary5,
  myPlanUsageValues: Colors.krRed,
  myPlanIconBackground: Colors.mono3,
};

export const DarkColors: typeof LightColors = {
  trayModalLinearGradient: [Colors.blackTwo, Colors.blackFour],
  myPlanPrimaryCardStatus: Colors.mustardGreen,
  myPlanUsageValues: Colors.white,
  myPlanIconBackground: Colors.charcoalGrey,
};

export const getThemeColors = (name?: string) => (name === 'dark' ? DarkColors : LightColors);
