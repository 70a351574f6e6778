import { useRef, useState } from 'react';

import type { CardValues } from '@/packages/payment/components/PaymentCardForm/cardFormValidation';
import { PaymentScreenTypes } from '@/packages/payment/paymentTypes';
import type { SavedCard } from '@/packages/payment/records';
import type {
  ExtrasByKind,
  ExtrasFailure,
  ExtrasOption,
  ExtrasRecord,
  PaymentOptions,
} from './records';

export interface ExtrasSettings {
  /** The texts by kind; those of "data" serve where a kind has none. */
  Config?: ExtrasByKind;
  /** The host's options by kind. */
  addExtraPlanData?: ExtrasByKind;
  /** Buys, and answers with what was bought in words. Fails by rejecting. */
  onPressAddConfirmation?(paymentType: ExtrasOption, amount: ExtrasOption): unknown;
  planName?: string;
  onSelectDefaultCard?(card: SavedCard): void;
  /** Fails by rejecting. */
  onPressSaveCard?: (card: CardValues) => unknown;
  /** The sheet was closed. */
  onClose?: () => void;
}

const cardForm: PaymentOptions = {
  screen: PaymentScreenTypes.ADD_PAYMENT_CARD,
  title: 'quick_action_add_new_payment_card_title',
};

const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** A failure always has words, whatever the host rejected with. */
function toFailure(error: unknown, usualDescription: string): ExtrasFailure {
  const { message, description } = (error ?? {}) as Record<string, unknown>;
  return {
    message: asText(message) || asText(error) || 'add_data_payment_failure_title',
    description: asText(description) || usualDescription,
  };
}

interface Opening {
  kind: string;
  /** The host's data at that moment. */
  data?: ExtrasByKind;
}

/** The texts win over the host's record, except over one that it hands in after the opening. */
function recordOf(
  { Config = {}, addExtraPlanData: latest }: ExtrasSettings,
  opening?: Opening,
): ExtrasRecord {
  if (!opening) return { ...latest?.data, ...Config.data };
  const { kind, data } = opening;
  return {
    ...Config.data,
    ...data?.[kind],
    ...Config[kind],
    ...(latest !== data && latest?.[kind]),
  };
}

/** Holds what the extras sheet shows while its host buys the extra or saves a card. */
export function useMyPlanExtrasModal(settings: ExtrasSettings) {
  const [isVisible, setVisible] = useState(false);
  const [opening, setOpening] = useState<Opening>();
  const [isResetData, setResetData] = useState(false);
  const [work, setWork] = useState<'purchase' | 'card'>();
  const [isLoadingSuccessful, setSuccessful] = useState(true);
  const [purchaseCount, setPurchaseCount] = useState(0);
  const [bought, setBought] = useState<string[]>();
  const [loadingFailureError, setFailure] = useState<ExtrasFailure>({});
  const [paymentOptions, setPaymentOptions] = useState<PaymentOptions>({});
  const [isPlanCardExpanded, setPlanCardExpanded] = useState(false);
  const running = useRef<symbol>(undefined);
  const extraModalJson = recordOf(settings, opening);

  /** One call of the host at a time. An answer that comes after the sheet was closed shows nowhere. */
  async function run(
    kind: typeof work,
    call: () => unknown,
    succeed: (value: unknown) => void,
    fail: (error: unknown) => void,
  ) {
    if (running.current) return;
    const turn = (running.current = Symbol(kind));
    setWork(kind);
    if (kind === 'purchase') setPurchaseCount((count) => count + 1);
    const [outcome] = await Promise.allSettled([new Promise((resolve) => resolve(call()))]);
    if (running.current !== turn) return;
    running.current = undefined;
    setWork(undefined);
    if (outcome.status === 'fulfilled') succeed(outcome.value);
    else fail(outcome.reason);
  }

  // The sheet keeps what it showed while it slides away, so all can be forgotten at once.
  function closeModal() {
    running.current = undefined;
    setVisible(false);
    setResetData(true);
    setWork(undefined);
    setBought(undefined);
    setPaymentOptions({});
    if (isVisible) settings.onClose?.();
  }

  function toggleModal() {
    if (isVisible) return closeModal();
    setVisible(true);
    setResetData(false);
  }

  function handleConfirmButtonPress(paymentType: ExtrasOption, amount: ExtrasOption) {
    void run(
      'purchase',
      () => {
        if (!settings.onPressAddConfirmation) throw new Error();
        return settings.onPressAddConfirmation(paymentType, amount);
      },
      (value) => {
        setBought([asText(value), '', settings.planName ?? '']);
        setSuccessful(true);
      },
      (error) => {
        setFailure(toFailure(error, 'add_data_payment_failure_message'));
        setSuccessful(false);
      },
    );
  }

  function handlePressSaveNewCard(card: CardValues) {
    setPaymentOptions(cardForm);
    void run(
      'card',
      () => settings.onPressSaveCard?.(card),
      () => setPaymentOptions({}),
      (error) => {
        const saveCardError = toFailure(error, 'my_plan_extras_card_not_saved');
        setFailure(saveCardError);
        setPaymentOptions({ ...cardForm, isBackButton: true, saveCardError });
      },
    );
  }

  return {
    isVisible,
    isResetData,
    isLoading: work === 'purchase',
    purchaseCount,
    saveCardIsLoading: work === 'card',
    isLoadingSuccessful,
    loadingFailureError,
    extraModalJson,
    doneLoadingSubtitlePlaceholders:
      bought ?? extraModalJson.resultScreen?.messagePlaceholders ?? [],
    paymentOptions,
    setPaymentOptions,
    toggleModal,
    closeModal,
    toggleAddUsageModal(kind: string) {
      setOpening({ kind, data: settings.addExtraPlanData });
      toggleModal();
    },
    handleConfirmButtonPress,
    handlePressSaveNewCard,
    onPressOpenCardList: () =>
      setPaymentOptions((held) => ({ ...held, isCardListOpend: !held.isCardListOpend })),
    handleSelectDefaultCard(card: SavedCard) {
      settings.onSelectDefaultCard?.(card);
      setPaymentOptions((held) => ({ ...held, isCardListOpend: false }));
    },
    onPressAddCard: () =>
      setPaymentOptions((held) => ({ ...held, ...cardForm, isBackButton: true })),
    onBackButtonPress() {
      if (!work) setPaymentOptions(({ isCardListOpend }) => ({ isCardListOpend }));
    },
    isPlanCardExpanded,
    handleOnchange: () => setPlanCardExpanded((was) => !was),
  };
}

export type ExtrasController = ReturnType<typeof useMyPlanExtrasModal>;
