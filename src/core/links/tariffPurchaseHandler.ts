import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { setStep } from '@/core/store/slices/tariffPurchase';
import { dispatch } from '@/core/store/store';

const steps = ['PickTariff', 'Register', 'DeliveryMethods', 'OrderRecap'];

/** Starts the tariff purchase at the step that the path names, else at the first. */
export function tariffPurchaseHandler([step = '']: string[]) {
  dispatch(setStep({ step: Math.max(steps.indexOf(step), 0) }));
  navigationAdapter.reset(1, [{ name: 'IntroScreen' }, { name: 'TariffPurchaseScreen' }]);
}
