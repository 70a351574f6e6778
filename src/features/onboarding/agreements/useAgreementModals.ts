import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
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
 * asked for whenever the screen comes to the front, so no way back from a page gets round it.
 */
export function useAgreementModals() {
  const trackingStatus = useTrackingAnswer();
  const isCookiesAccepted = useAppSelector(selectIsCookiesAccepted);
  const isTermsAccepted = useAppSelector(selectTermsAndConditionsAccepted);
  const isFocused = useIsFocused();
  const { endingDuration = 0 } = useScreenProps();
  const cookies = useModal(ModalEnum.COOKIES);
  const terms = useModal(ModalEnum.TERMS_AND_CONDITIONS);
  const hasAsked = useRef(false);

  const needsCookies = !isCookiesAccepted && trackingStatus === 'unavailable';
  const needsTerms = isCookiesAccepted && !isTermsAccepted && trackingStatus !== undefined;

  const ask = useEffectEvent(() => {
    hasAsked.current = true;
    if (needsCookies && !cookies.isModalOpen) {
      LoggerManager.log('opening cookies modal');
      cookies.openModal();
    }
    if (needsTerms && !terms.isModalOpen) {
      LoggerManager.log('opening terms and conditions modal');
      terms.openModal({ trackingStatus });
    }
  });

  useEffect(() => {
    if (!isFocused || !(needsCookies || needsTerms)) return;
    const durationToModalShow = endingDuration + (Platform.OS === 'ios' ? 3000 : -2000);
    const timer = setTimeout(() => ask(), hasAsked.current ? 0 : Math.max(durationToModalShow, 0));
    return () => clearTimeout(timer);
  }, [isFocused, needsCookies, needsTerms, endingDuration]);
}
