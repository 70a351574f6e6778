import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectShownNumber } from '@/core/session/line';
import { store } from '@/core/store/store';

/** For the line that is in front at that moment. */
export const openRoaming = () =>
  navigationAdapter.navigate('RoamingScreen', {
    serviceNumber: selectShownNumber(store.getState()),
  });
