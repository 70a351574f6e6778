/*
 * Runs the four-step purchase for as long as its route is focused. The wrapper mounts a visit, the
 * visit first settles which step to begin with, and only then is the screen mounted, which picks
 * its content by step number. The step lives in the store, so the visit and the wizard both work
 * from it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { useRouteParams, type PlainRouteName } from '@/core/navigation/routeParams';
import { selectIsGoldAuthenticated } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { getOnboardingStep } from '@/core/store/selectors/tariffPurchase';
import { setStep } from '@/core/store/slices/tariffPurchase';
import { dispatch, store } from '@/core/store/store';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { BlockQMAUsers } from '@/features/dashboard';
import { returnTo } from '@/core/navigation/goHome';
import { PurchaseStepperView } from '../../shell/PurchaseStepperView';
import { useGoToDashboard } from '../../shell/useGoToDashboard';
import { AwaitedLogin } from '../../shell/Step';
import { useWizard } from '../../shell/useWizard';
import { DeliveryMethods } from './DeliveryMethods';
import { OrderRecap } from './OrderRecap';
import { PickTariff } from './PickTariff';
import { Register } from './Register';

/**
 * The index is the step number, so the order here must match that of stepNames below.
 */
const steps = [PickTariff, Register, DeliveryMethods, OrderRecap];
const underTitle = { borderTopWidth: 1 };

const stepNames = [
  'purchase_horizontal_stepper_one',
  'purchase_horizontal_stepper_two',
  'purchase_horizontal_stepper_three',
  'purchase_horizontal_stepper_four',
];

function TariffPurchaseScreen() {
  const { onCloseRedirectScreen } = useRouteParams('TariffPurchaseScreen');
  const { step, back, isReady, isOrdered, login } = useWizard(PurchaseTypeEnum.PURCHASE_1_0);
  const isGold = useAppSelector(selectIsGoldAuthenticated);
  // A step number beyond the list falls back to the tariffs.
  const Content = steps[step] ?? PickTariff;
  useGoToDashboard();

  // A route named in the parameters wins over the intro screen.
  const close = () =>
    onCloseRedirectScreen
      ? navigationAdapter.navigate(onCloseRedirectScreen as PlainRouteName)
      : returnTo('IntroScreen');

  // Once the order is placed no step content is drawn, and until the wizard is ready the awaited
  // login stands in its place.
  return (
    <AppScreenContainer
      title="purchase_title"
      showBack={step === 1 || step === 2}
      onBack={back}
      onClose={close}
      backButtonTestID="tariffScreenBackButton"
      closeButtonTestID="tariffScreenCloseButton"
      clearStatusBarEntries={false}
      customHeaderContent={
        <PurchaseStepperView
          steps={stepNames}
          activeStepIndex={step}
          tabContainerStyle={underTitle}
        />
      }
    >
      {!isOrdered && (isReady ? <Content /> : <AwaitedLogin {...login} />)}
      {(step > 1 || isGold) && <BlockQMAUsers />}
    </AppScreenContainer>
  );
}

/** Until there is an account, every visit begins with the tariffs. */
function Visit() {
  // Read once, on mounting. Step 1 is the registration, and a visit that finds it must restart:
  // nothing is drawn, the effect below sets step 0, and the next render marks the visit as begun.
  // A visit that finds step 2 begins there at once. Later moves to step 1 no longer reset
  // anything.
  const [hasBegun, setHasBegun] = useState(() => getOnboardingStep(store.getState()) !== 1);
  const step = useAppSelector(getOnboardingStep);
  // Setting state while rendering makes React render again at once; the check on hasBegun keeps
  // that from looping.
  if (!hasBegun && step !== 1) setHasBegun(true);
  useLayoutEffect(() => {
    if (!hasBegun) dispatch(setStep({ step: 0 }));
  }, [hasBegun]);
  return hasBegun && <TariffPurchaseScreen />;
}

/** Sells a tariff to a visitor, who registers on the way. */
export default function TariffPurchaseScreenWrapper() {
  // Losing focus unmounts the visit and its hasBegun, so the starting step is judged anew on each
  // return.
  return useIsFocused() && <Visit />;
}
