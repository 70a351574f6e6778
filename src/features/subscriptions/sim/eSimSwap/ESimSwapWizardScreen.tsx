/*
 * Draws the step that useESimSwapWizard names, below a stepper with three stages. The hook holds
 * the state and the handlers, and this screen only wires them to the component of the current
 * step. The line from the route parameters identifies the number throughout and is passed back to
 * MySIMScreen on leaving.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { LoadingView } from '@/core/ui/QueryView/stateViews';
import { PurchaseStepperView } from '@/features/purchase';
import { SimScreenFrame } from '../SimScreenFrame';
import { StepTypes, useESimSwapWizard } from './useESimSwapWizard';
import { ActivateESimComponent, CreateOrderComponent, IntroComponent } from './wizardSteps';

/**
 * The labels follow the numbers of StepTypes, less one: INTRO = 1 is index 0 and ACTIVATE_ESIM = 3
 * is index 2. LOADING = 4 gives index 3, to which no label belongs.
 */
const stages = [
  'esim_swap_wizard_horizontal_stepper_1',
  'esim_swap_wizard_horizontal_stepper_2',
  'esim_swap_wizard_horizontal_stepper_3',
];

/** Moves a number from its SIM card to an eSIM on this phone. */
export default function ESimSwapWizardScreen() {
  const line = useRouteParams('ESimSwapWizardScreen');
  // Serves the close button and is also given to the hook, where it becomes the close handler of
  // the error modal as long as no swap has begun.
  const leave = () => navigationAdapter.navigate('MySIMScreen', line);
  const { step, ...wizard } = useESimSwapWizard(line.serviceNumber, leave);
  return (
    <SimScreenFrame
      title="esim_swap_wizard_screen_title"
      onClose={leave}
      closeButtonTestID="ESimSwapWizardScreen_CloseButton"
      stepper={
        <PurchaseStepperView
          steps={stages}
          activeStepIndex={step - 1}
          testID="ESimSwapWizardScreen_HorizontalStepper"
        />
      }
    >
      {step === StepTypes.LOADING && <LoadingView />}
      {step === StepTypes.INTRO && (
        <IntroComponent serviceNumber={line.serviceNumber} onContinue={wizard.begin} />
      )}
      {step === StepTypes.CREATE_ORDER && (
        <CreateOrderComponent
          line={line}
          needsOrder={wizard.needsOrder}
          onFailure={wizard.reportFailedOrder}
          onHandOver={wizard.startOver}
        />
      )}
      {step === StepTypes.ACTIVATE_ESIM && <ActivateESimComponent newCard={wizard.newCard} />}
    </SimScreenFrame>
  );
}
