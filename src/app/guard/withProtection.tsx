import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ComponentType } from 'react';

import { useAppActive } from '@/core/hooks/useAppActive';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { RouteName } from '@/core/navigation/routeNames';
import { selectIsGoldAuthenticated, selectIsSigningOut } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsCookiesAccepted } from '@/core/store/selectors/cookies';
import { selectTermsAndConditionsAccepted } from '@/core/store/selectors/termsAndConditions';
import { removeUser } from '@/core/store/slices/login';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

const ForeignUserCheck = loadLater(() => import('./ForeignUserCheck'));
const AgreementPrompts = loadLater(
  () => import('@/features/onboarding/agreements/AgreementPrompts'),
);

/** Whoever first opens the app by a link comes by none of the screens that ask for the agreements. */
function AgreementCheck() {
  const hasAgreed = useAppSelector(
    (state) => selectIsCookiesAccepted(state) && selectTermsAndConditionsAccepted(state),
  );
  return hasAgreed ? null : <AgreementPrompts />;
}

/** Shows a screen to users who are logged in, and sends everybody else to the login and back. */
export function withProtection<Props extends object>(
  Screen: ComponentType<Props>,
  name: RouteName,
) {
  function Protected(props: Props) {
    const isGold = useAppSelector(selectIsGoldAuthenticated);
    const isSigningOut = useAppSelector(selectIsSigningOut);
    const isFocused = useIsFocused();
    const { params } = useRoute();
    const dispatch = useAppDispatch();

    function checkLogin() {
      if (isGold || !isFocused || isSigningOut) return;
      LoggerManager.info(
        'withProtection',
        'User is not logged in, redirecting to login screen',
        ...['isFocused', isFocused, 'isSigningOut', isSigningOut, 'route', name],
      );
      navigationAdapter.navigateIfNotThere('LoginByEmailScreen', undefined, {
        signingSuccessfulRoute: name,
        params,
      });
      dispatch(removeUser());
    }

    const checkAgain = useEffectEvent(checkLogin);
    useEffect(() => checkAgain(), [isGold, isFocused, isSigningOut, params]);
    useAppActive(checkLogin);

    return isGold ? (
      <>
        <Screen {...props} />
        <ForeignUserCheck />
        <AgreementCheck />
      </>
    ) : null;
  }
  Protected.displayName = `Protected(${name})`;
  return Protected;
}
