import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { ModalStackContext } from '@/core/modals/modalManagerContext';
import { useModalOpener } from '@/core/modals/useModal';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsCookiesAccepted } from '@/core/store/selectors/cookies';
import { selectTermsAndConditionsAccepted } from '@/core/store/selectors/termsAndConditions';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { requestTrackingPermission, type TrackingStatus } from '@/platform/tracking';
import { acceptAll, acceptNecessary, isTrackingRefused } from './cookieChoices';

/** On iOS the answer to the system's question is the choice of cookies. */
function followAnswer(status: TrackingStatus) {
  if (isTrackingRefused(status)) acceptNecessary();
  // The system repeats its answer at every start, and must not give back what was withdrawn since.
  if (status === 'authorized' && !selectIsCookiesAccepted(store.getState())) acceptAll();
}

function useTrackingAnswer() {
  const [answer, setAnswer] = useState<TrackingStatus>();
  useEffect(() => {
    LoggerManager.log('opening requesting permission tracking');
    void requestTrackingPermission().then((status) => {
      followAnswer(status);
      setAnswer(status);
    });
  }, []);
  return answer;
}

/**
 * Collects the agreements of a first launch: tracking, cookies, terms. What is still missing is
 * asked for whenever the screen is in front with no modal over it, so neither the way back from a
 * page nor another modal gets round it.
 */
export function useAgreementModals() {
  const trackingStatus = useTrackingAnswer();
  const isCookiesAccepted = useAppSelector(selectIsCookiesAccepted);
  const isTermsAccepted = useAppSelector(selectTermsAndConditionsAccepted);
  const isFocused = useIsFocused();
  const { endingDuration = 0 } = useScreenProps();
  const isCovered = useContext(ModalStackContext).length > 0;
  const { openModal } = useModalOpener();
  const hasAsked = useRef(false);

  const needsCookies = !isCookiesAccepted && trackingStatus === 'unavailable';
  const needsTerms = isCookiesAccepted && !isTermsAccepted && trackingStatus !== undefined;

  const ask = useEffectEvent(() => {
    hasAsked.current = true;
    if (needsCookies) {
      LoggerManager.log('opening cookies modal');
      openModal(ModalEnum.COOKIES);
    }
    if (needsTerms) {
      LoggerManager.log('opening terms and conditions modal');
      openModal(ModalEnum.TERMS_AND_CONDITIONS, { trackingStatus });
    }
  });

  useEffect(() => {
    if (!isFocused || isCovered || !(needsCookies || needsTerms)) return;
    const durationToModalShow = endingDuration + (Platform.OS === 'ios' ? 3000 : -2000);
    const timer = setTimeout(() => ask(), hasAsked.current ? 0 : Math.max(durationToModalShow, 0));
    return () => clearTimeout(timer);
  }, [isFocused, isCovered, needsCookies, needsTerms, endingDuration]);
}
