import type { ComponentType } from 'react';

import type { RouteName } from '@/core/navigation/routeNames';
import { useLoginGuard } from '@/core/navigation/useLoginGuard';
import { selectUserId } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsCookiesAccepted } from '@/core/store/selectors/cookies';
import { selectTermsAndConditionsAccepted } from '@/core/store/selectors/termsAndConditions';
import { BlockQMAUsers } from '@/features/dashboard';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { ErrorBoundary } from '../root/ErrorBoundary';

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
    const isGold = useLoginGuard(name);
    const userId = useAppSelector(selectUserId);

    return isGold ? (
      <>
        <Screen key={userId} {...props} />
        <ErrorBoundary isUnseen>
          <BlockQMAUsers />
        </ErrorBoundary>
        <AgreementCheck />
      </>
    ) : null;
  }
  Protected.displayName = `Protected(${name})`;
  return Protected;
}
