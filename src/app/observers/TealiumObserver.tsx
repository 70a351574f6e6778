/*
 * Two hooks write the visitor's data to the store. One takes the ids from the privacy profile of
 * the selected service number and removes customer data when that profile is replaced. The other
 * writes consents, language and login status, and writes them again whenever the data has been
 * emptied. The component itself renders nothing.
 */
import { useEffect } from 'react';

import { PageLanguage, VisitorLoginStatusEnum } from '@/core/analytics/visitor';
import { LanguageEnum } from '@/core/language/languageEnum';
import { selectServiceNumberDigi } from '@/core/session/line';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectStoredLanguage } from '@/core/store/selectors/appLanguage';
import { selectAcceptedInParamsForm } from '@/core/store/selectors/cookies';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { selectTealiumState } from '@/core/store/selectors/tealium';
import {
  changeData,
  debug,
  removeCustomerData,
  setPrivacyLoaded,
} from '@/core/store/slices/tealium';
import { useGetPrivacyManagementProfile } from '@/graphql/privacy/privacyManagementProfile';

/** The names under which a privacy profile holds the visitor's identifiers. */
const OF_SERVICE = '0';
const OF_ACCOUNT = '50';

function useVisitorIds() {
  const dispatch = useAppDispatch();
  const { data } = useGetPrivacyManagementProfile(useAppSelector(selectServiceNumberDigi));
  const characteristics = data?.[0]?.partyPrivacyProfileCharacteristic;

  useEffect(() => {
    // With no characteristics there is nothing to write, and the privacy data is not marked as
    // loaded either.
    if (!Array.isArray(characteristics) || characteristics.length === 0) return;
    // A value that is not a string counts as missing, so a boolean under '50' never reaches the
    // visitor's data.
    const idOf = (wanted: string) => {
      const value = characteristics.find((entry) => entry?.name === wanted)?.value;
      return typeof value === 'string' ? value : '';
    };
    const [service, account] = [idOf(OF_SERVICE), idOf(OF_ACCOUNT)];
    if (service) {
      dispatch(changeData({ visitorIdAssetPrimary: service, visitorIdAssetActive: service }));
    }
    if (account) dispatch(changeData({ visitorIdAccount: account }));
    // Marked as loaded even if neither id was found, since the profile itself has arrived and
    // whoever waits for it can go on.
    dispatch(setPrivacyLoaded());
    // The next account may have none of its own.
    return () => void dispatch(removeCustomerData());
  }, [characteristics, dispatch]);
}

function useChangeStoredSettings() {
  const dispatch = useAppDispatch();
  const consents = useAppSelector(selectAcceptedInParamsForm);
  const language = useAppSelector(selectStoredLanguage);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isDebugging = useAppSelector((state) => selectDeveloperSettingsState(state).tealiumDebug);
  // The effect below always writes a page language, so a missing one means that the data has been
  // emptied. As a dependency it makes the effect run again although no setting has changed.
  const isEmptied = useAppSelector((state) => !selectTealiumState(state).data.pageLanguage);

  // All together, since a logout empties the visitor's data.
  useEffect(() => {
    const { LOGGED_IN, LOGGED_OUT } = VisitorLoginStatusEnum;
    // Any stored language but English, including none, is told as CZ. Writing the language turns
    // isEmptied false, which runs the effect once more with the same values and then leaves it at
    // rest.
    dispatch(
      changeData({
        visitorPermissionsGdpr: consents,
        pageLanguage: language === LanguageEnum.en ? PageLanguage.EN : PageLanguage.CZ,
        visitorLoginStatus: isLoggedIn ? LOGGED_IN : LOGGED_OUT,
      }),
    );
    dispatch(debug(Boolean(isDebugging)));
  }, [consents, language, isLoggedIn, isDebugging, isEmptied, dispatch]);
}

/** Keeps what the tag manager is told of the visitor in step with the app. */
export function TealiumObserver() {
  useVisitorIds();
  useChangeStoredSettings();
  return null;
}
