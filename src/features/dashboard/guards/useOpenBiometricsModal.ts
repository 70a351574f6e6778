/*
 * Decides when the home may offer biometric login and leaves the opening to a delayed timer.
 * Flags, store values and the SDK's answer are folded into two conditions, one for a first offer
 * and one for app and SDK disagreeing, and an effect on each runs the same offer step. Both share
 * one ref, so whichever comes due first uses up the single offer of this mount. Without a sensor
 * no modal opens, and the store is told that biometry is handled.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { KRIDClient } from '@/api/identity/kridClient';
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { selectHasDigiSub } from '@/core/session/currentAccountSelectors';
import { selectIsOnboardingComplete } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  selectIsBiometricsModalHidden,
  selectOnboardingIsDone,
} from '@/core/store/selectors/onboarding';
import { selectBiometricsEnabled } from '@/core/store/selectors/settings';
import { setIsBiometryHandled } from '@/core/store/slices/onboarding';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { getBiometricSensor } from '@/platform/biometrics';
import { useBlockQMAUsers } from './useBlockQMAUsers';
import { useModalAfter } from './useModalAfter';

const OFFER_DELAY = 2000;

async function handleBiometrics(open: () => void, onUnavailable: () => void) {
  if (await getBiometricSensor()) open();
  else onUnavailable();
}

/** Whether the identity SDK has biometric login on; nothing until it has answered. */
function useSdkBiometrics(isFocused: boolean, biometricsEnabled: boolean) {
  const [answer, setAnswer] = useState<{ isOn: boolean; askedWith: boolean }>();
  useEffect(() => {
    // Losing focus keeps the last answer; coming back asks again, and the old answer stands until
    // the new one arrives.
    if (!isFocused) return;
    // Where nobody can say, the app's own word stands.
    const hold = (status: unknown = biometricsEnabled) =>
      setAnswer({ isOn: !!status, askedWith: biometricsEnabled });
    // A failed call runs hold without an argument, so the default applies: with the app setting
    // off the answer is false and a first offer stays possible, with it on the answer is true and
    // no second offer follows.
    KRIDClient.biometricStatus().then(hold, () => hold());
  }, [isFocused, biometricsEnabled]);
  // An answer from before the user switched it on would offer what has just been done.
  return answer?.askedWith === biometricsEnabled ? answer.isOn : undefined;
}

/**
 * Offers biometric login, once while the home is mounted: to those who have not been asked, and to
 * those who have it on in the app while the identity SDK has it off.
 */
export function useOpenBiometricsModal() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isQMA12 = useFeatureFlag(UnleashFF.BPU_230_QMA12);
  const hasOnlyTarvo = useFeatureFlag(UnleashFF.ZEPT_2121_QMA12_TARVO_PRODUCTS_ONLY);
  const hasDigiSub = useAppSelector(selectHasDigiSub);
  const isOnboardingComplete = useAppSelector(selectIsOnboardingComplete);
  const isDone = useAppSelector(selectOnboardingIsDone);
  const isHidden = useAppSelector(selectIsBiometricsModalHidden);
  const biometricsEnabled = useAppSelector(selectBiometricsEnabled);
  const { isModalOpen } = useModal(ModalEnum.BIOMETRICS);
  const isBlocked = useBlockQMAUsers();
  const sdkStatus = useSdkBiometrics(isFocused, biometricsEnabled);
  const openAfter = useModalAfter();
  const wasOffered = useRef(false);

  // Undefined means the SDK has not answered for the current setting and must not pass for off,
  // hence the strict comparison.
  const canOffer = isFocused && sdkStatus === false;
  const isFirstDue =
    canOffer &&
    (isQMA12 || !!hasDigiSub) &&
    (isOnboardingComplete || isDone || hasOnlyTarvo) &&
    !isHidden &&
    !isModalOpen &&
    isBlocked === false &&
    !biometricsEnabled;
  const isSecondDue = canOffer && biometricsEnabled;

  const offer = useEffectEvent((which: 'first' | 'second', isDue: boolean) => {
    const inputs = { isFocused, biometricsEnabled, sdkStatus, isHidden, isBlocked, isDue };
    LoggerManager.log(`useOpenBiometricsModal ${which}`, inputs);
    if (!isDue || wasOffered.current) return;
    // Set before the sensor is awaited, so the other condition coming due meanwhile cannot start a
    // second offer. It stays set even when no sensor is found.
    wasOffered.current = true;
    LoggerManager.log(`useOpenBiometricsModal opening modal on ${which}`);
    void handleBiometrics(
      () => openAfter(OFFER_DELAY, ModalEnum.BIOMETRICS),
      () => dispatch(setIsBiometryHandled(true)),
    );
  });
  // The effect event reads the latest values, so only a change of the condition itself runs this
  // again, not each change of what is logged.
  useEffect(() => offer('first', isFirstDue), [isFirstDue]);
  useEffect(() => offer('second', isSecondDue), [isSecondDue]);
}
