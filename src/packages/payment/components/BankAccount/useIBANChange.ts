import { useState } from 'react';

import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import { PaymentScreenTypes as Screens, type PaymentScreen } from '../../paymentTypes';
import { getDecodedIBAN, validateIBAN, type BankAccount } from './iban';

type HostCall = (iban: string) => Promise<unknown>;

export interface IBANChangeProps {
  bankAccountData: BankAccount;
  numberOfDigitsToShow?: number;
  /** A new IBAN must match it and be exactly `IBANLength` long. */
  regexForIBAN?: RegExp;
  IBANLength?: number;
  /** Has the IBAN verified. */
  onNextPress?: HostCall;
  onSavePress?: HostCall;
  /** Saves after a failure; by default `onSavePress` does. */
  onTryAgainPress?: HostCall;
  /** Told every change of view. */
  getCurrentView?: (view: PaymentScreen) => void;
}

/** Without a call to make, nothing was verified or saved. */
async function succeeds(call: HostCall | undefined, iban: string) {
  try {
    await call?.(iban);
    return !!call;
  } catch {
    return false;
  }
}

/** Leads a new IBAN from the field through the host's verification to its saving. */
export function useIBANChange(props: IBANChangeProps) {
  const masked = getDecodedIBAN(props.bankAccountData.IBAN, props.numberOfDigitsToShow);
  const [IBAN, setIBAN] = useState(masked);
  const [verdict, setVerdict] = useState<'verified' | 'rejected'>();
  const [currentView, setCurrentView] = useState<PaymentScreen>(Screens.EDIT_BANK_ACCOUNT_FORM);
  const oneAtATime = useOneAtATime();

  function show(view: PaymentScreen) {
    setCurrentView(view);
    props.getCurrentView?.(view);
  }

  const ask = (call: HostCall | undefined, onAnswer: (isAccepted: boolean) => void) =>
    oneAtATime(async () => {
      show(Screens.EDIT_BANK_ACCOUNT_LOADING_REQUEST);
      onAnswer(await succeeds(call, IBAN));
    });

  const save = (call?: HostCall) =>
    void ask(call, (isSaved) =>
      show(
        isSaved
          ? Screens.EDIT_BANK_ACCOUNT_SUCCESSFUL_REQUEST
          : Screens.EDIT_BANK_ACCOUNT_FAILED_REQUEST,
      ),
    );

  return {
    IBAN,
    currentView,
    isMasked: IBAN === masked,
    isValidIBAN:
      verdict !== 'rejected' &&
      IBAN !== masked &&
      validateIBAN(IBAN, props.regexForIBAN, props.IBANLength),
    isIBANValidationCallbackFailed: verdict === 'rejected',
    isSaveButtonActive: verdict === 'verified',
    onIBANChange(text: string) {
      if (text !== IBAN) setVerdict(undefined);
      setIBAN(text);
    },
    onNextPress: () =>
      void ask(props.onNextPress, (isVerified) => {
        setVerdict(isVerified ? 'verified' : 'rejected');
        show(Screens.EDIT_BANK_ACCOUNT_FORM);
      }),
    onSavePress: () => save(props.onSavePress),
    onTryAgainPress: () => save(props.onTryAgainPress ?? props.onSavePress),
  };
}
