import { Colors } from './colors';

/** The app's own colour roles that look the same in both themes. */
export const sharedColors = {
  progressBar: {
    low: Colors.krRed,
    normal: Colors.aquaBlue,
    unlimited: Colors.digitalGreen,
    noSubscription: Colors.lightGrayTwo,
  },
  businessOverviewProgressBar: { normal: Colors.turquoise, unlimited: Colors.unlimitedGreen },
  alert: {
    positive: Colors.positive,
    informational: Colors.informational,
    warning: Colors.warning,
    critical: Colors.critical,
  },
  separatorLine: Colors.greyC,
  underlineTab: Colors.krRed,
  statusIndicator: {
    activeGreen: Colors.businessDashboardActiveGreen,
    inactiveRed: Colors.krRed,
  },
  badge: Colors.darkGreen,
};
