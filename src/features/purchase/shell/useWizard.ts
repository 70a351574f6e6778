import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { useKeptParams } from '@/core/navigation/useKeptParams';
import { selectAccessToken, selectUserId } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getOnboardingKRTVStep, getSelectedKRTVId } from '@/core/store/selectors/krtvPurchase';
import { getOnboardingStep, getSelectedTariffId } from '@/core/store/selectors/tariffPurchase';
import { setKRTVStep } from '@/core/store/slices/krtvPurchase';
import { setStep } from '@/core/store/slices/tariffPurchase';
import { useAuthentication } from '@/features/login';
import { useBackAction } from '@/packages/foundation/hooks/useBackAction';
import { reachableStep } from './reachableStep';
import { useBuyer } from './useBuyer';
import { usePurchaseCart } from './usePurchaseCart';

const { PURCHASE_1_0, PURCHASE_3_0 } = PurchaseTypeEnum;

export const stepAction = (type: PurchaseTypeEnum, step: number) =>
  type === PURCHASE_3_0 ? setKRTVStep({ KRTVStep: step }) : setStep({ step });

/** Makes sure of a login and of an account to buy on, and tells whether they are there. */
function useAccess(type: PurchaseTypeEnum, needsAccount: boolean) {
  const isFocused = useIsFocused();
  const hasToken = Boolean(useAppSelector(selectAccessToken));
  const userId = useAppSelector(selectUserId);
  const { baNumber } = useBuyer();
  useKeptParams(baNumber ? { baNumber } : undefined);
  const lacksAccount = needsAccount && !baNumber;
  const login = useAuthentication(needsAccount);

  useEffect(() => {
    if (!isFocused || !userId || !lacksAccount) return;
    if (type === PURCHASE_1_0) navigationAdapter.navigate('KRIDCreateAccountDAVivad');
    else navigationAdapter.navigate('KRIDCreateAccountQMA12', { purchaseType: type });
  }, [isFocused, userId, lacksAccount, type]);

  return { isReady: hasToken && !lacksAccount, login };
}

/** What all wizards do around their steps: which is shown, to whom, and where back leads. */
export function useWizard(type: PurchaseTypeEnum) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isTv = type === PURCHASE_3_0;
  const last = type === PURCHASE_1_0 ? 3 : 2;
  const stored = useAppSelector(isTv ? getOnboardingKRTVStep : getOnboardingStep);
  const pickedId = useAppSelector(isTv ? getSelectedKRTVId : getSelectedTariffId);
  const isVisitor = !useAppSelector(selectUserId);
  const cart = usePurchaseCart(isTv ? 'tv' : 'tariff');
  const reachable = reachableStep(stored, last, {
    pickedId,
    // Whether there is one shows after the login.
    hasCart: isVisitor || Boolean(cart.id),
    recap: cart.content && cart.recap,
  });

  // An order empties the purchase while its success is still on show above the wizard.
  const isOrdered = useModal(ModalEnum.VERIFICATION_PAYMENT).isModalOpen && !cart.id;
  const [step, setShownStep] = useState(reachable);
  if (step !== reachable && !isOrdered) setShownStep(reachable);

  useEffect(() => {
    if (isFocused && reachable !== stored) dispatch(stepAction(type, reachable));
  }, [dispatch, isFocused, reachable, stored, type]);

  const goTo = (next: number) => void dispatch(stepAction(type, next));
  /** Nobody is sent back to the registration. */
  const back = () => goTo(step === last ? step - 1 : 0);

  useBackAction(isFocused && step > 0, back);

  return {
    step,
    back,
    isOrdered,
    /** With the voucher, once there is a cart. */
    price: cart.content && cart.recap.chosenProductPrice,
    ...useAccess(type, isTv || step >= last - 1),
  };
}
