import { storeIsoCountryCode } from '@/core/store/slices/roaming';
import type { AppDispatch } from '@/core/store/store';
import { getCurrentRoamingCountry } from '@/platform/mobileNetwork';

/** Finds out in which country the device is. */
export const getRoamingCountryAction = () => async (dispatch: AppDispatch) => {
  dispatch(storeIsoCountryCode(await getCurrentRoamingCountry()));
};
