import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { selectKRIDServiceNumber } from '@/core/session/identityAssetSelectors';
import { selectUserPhoneNumber } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectIs2FADone, selectIsBiometryHandled } from '@/core/store/selectors/onboarding';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { KRTVTarvoProductStatus } from '@/graphql/model/tvSubscription/status';
import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { useModalAfter } from './useModalAfter';

const DELAY = Platform.OS === 'ios' ? 2000 : 500;

const activeCards = [
  SimCardStatus.ESIM_ACTIVE,
  SimCardStatus.SIM_ACTIVE,
  SimCardStatus.SIM_ACTIVE_ESIM_ELIGIBLE,
];

interface SecondFactor {
  contactNumber?: string | null;
  serviceNumber?: string;
  isSimActive: boolean;
  isTvActive: boolean;
  is2FAdone: boolean;
}

/** What there is to tell about the number that login codes go to. */
export function getSecondFactorNotice(facts: SecondFactor) {
  const { contactNumber, serviceNumber, isSimActive, isTvActive, is2FAdone } = facts;
  if ((isSimActive || isTvActive) && contactNumber === undefined) return ModalEnum.MISSING_MSISDN;
  return isSimActive && contactNumber !== serviceNumber && !is2FAdone
    ? ModalEnum.SECOND_FA_NOT_MATCH_MSISDN
    : undefined;
}

/** Asks for a number for login codes where there is none, or where it is not the customer's line. */
export function useCheckSecondFactorNumber() {
  const isFocused = useIsFocused();
  const isBiometryHandled = useAppSelector(selectIsBiometryHandled);
  const { simCardData, isError, refetch } = useSimCard();
  const tv = useKRTVTarvo();
  const openAfter = useModalAfter();

  // Once only: asking again clears the error, and the next failure would start it all anew.
  const hasAskedAgain = useRef(false);
  useEffect(() => {
    if (!isError || hasAskedAgain.current) return;
    hasAskedAgain.current = true;
    void refetch();
  }, [isError, refetch]);

  const state = {
    is2FAdone: useAppSelector(selectIs2FADone),
    isSimActive: simCardData.some(({ status }) => activeCards.includes(status)),
    isTvActive:
      !tv.isLoading &&
      tv.products.some(
        ({ productInfo }) => productInfo.status === KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE,
      ),
  };
  const notice = getSecondFactorNotice({
    ...state,
    contactNumber: useAppSelector(selectUserPhoneNumber),
    serviceNumber: useAppSelector(selectKRIDServiceNumber),
  });
  const due = isFocused && isBiometryHandled ? notice : undefined;

  const act = useEffectEvent(() => {
    // The cards themselves hold their PIN and PUK, and stay out of the log.
    LoggerManager.info('useCheckSecondFactorNumber', { ...state, isFocused, isBiometryHandled });
    if (!due) return;
    LoggerManager.info(
      due === ModalEnum.MISSING_MSISDN
        ? 'opening missing MSISDN modal'
        : 'opening open2FANotMatchMSISDNModal modal',
    );
    openAfter(DELAY, due);
  });
  useEffect(() => act(), [due]);
}
