import type { UserType } from '@/packages/foundation/services/userTypes';
import type { CardValues } from '../../components/PaymentCardForm/cardFormValidation';
import type { PaymentMethodOption } from '../../components/PaymentMethodOptions/PaymentMethodOptions';
import type { AutoTopUpData } from '../../components/Schedule/occurrences';
import type { TopUpTab } from '../../customAmount';
import type { PaymentScreen, PaymentType } from '../../paymentTypes';
import type {
  Account,
  Amount,
  BillAmount,
  Failure,
  Offer,
  Recipient,
  SavedCard,
} from '../../records';

/** The share of the flow that its host holds, because the frame around it reads and sets it too. */
export interface PaymentOptions {
  /** Shown while it is set, whatever the status. */
  screen?: PaymentScreen;
  title?: string;
  isBackButton?: boolean;
  isTopupSomeoneElseTitleVisible?: boolean;
  selectedTopupData?: Recipient;
  withCustomTabAmount?: boolean;
  isCardListOpend?: boolean;
  isAddDataWithGift?: boolean;
  autoTopUpData?: AutoTopUpData;
  isSaveNewCard?: boolean;
  isConfirmPayment?: boolean;
  isPaymentDismissed?: boolean;
}

type SetPaymentOptions = (
  options: PaymentOptions | ((current: PaymentOptions) => PaymentOptions),
) => void;

/** What the user has confirmed; each mode fills its own fields. */
export interface ConfirmRequest {
  selectedValue?: Amount | BillAmount;
  paymentCardData?: SavedCard;
  selectedTopupData?: Recipient;
  selectedDay?: string | number;
  autoTopUpData?: AutoTopUpData & { autoTopUpValue?: Amount | BillAmount };
}

export interface Balance {
  balance?: string | number;
  remainingExtra?: string | number;
  unit?: string;
}

export interface BillDay {
  day?: string | number;
  month?: string | number;
}

/** The data that the flow decides by, and the calls through which it reaches the backend. */
export interface PaymentHost {
  /** Read once, when the flow first shows. */
  type?: PaymentType;
  /** With these, the user first chooses the mode. */
  paymentMethodOptions?: PaymentMethodOption[];
  loadingError?: boolean | { message?: string };
  paymentOptions?: PaymentOptions;
  setPaymentOptions?: SetPaymentOptions;
  /** Hides the quick action; the flow waits for it before it starts over. */
  toggleModal?: () => unknown;

  wheelValues?: Amount[];
  /** Its first entry is selected at the start, and is what a gift offer proposes. */
  defaultWheelValue?: Amount[];
  offerValues?: Offer;
  /** `value` is paid, and there is no choice of amounts. */
  singleValue?: boolean;
  value?: Amount | BillAmount;
  customAmountMaximum?: number;
  autoBillInitialDay?: number;
  autoTopUpInitialData?: AutoTopUpData;

  userType?: UserType;
  isSelectRecipientPayGType?: boolean;
  accounts?: Account[];
  /** The screen that the host wants during the top-up of another number. */
  paymentScreenType?: PaymentScreen;
  /** Told that a recipient has been chosen. */
  getTopUpData?: () => void;

  /**
   * Resolves to a `Balance` for a payment, a `BillDay` for an automatic bill payment and the
   * placeholders of the success text for an automatic top-up. Like the next three, it rejects
   * with a `Failure`.
   */
  onPressConfirmSelection?: (request: ConfirmRequest) => Promise<unknown>;
  onPressAddExtraOffer?: (request: {
    offerValue?: Offer;
    paymentCardData?: SavedCard;
  }) => Promise<Balance>;
  onPressSaveCard?: (card: CardValues) => unknown;
  /** Resolves to the credited amount. */
  onPressConfirmVoucherCode?: (code: string) => Promise<string | number>;
  onSelectDefaultCard?: (card: SavedCard) => void;
  /** Told once of each payment that succeeds. */
  setBillStatusToSettled?: () => void;
}

export interface FlowState {
  type?: PaymentType;
  status: PaymentScreen;
  isChoosingMethod: boolean;
  /** false while a loading failure keeps the mode from its first screen. */
  hasStarted: boolean;
  error: Failure;

  selectedValue?: Amount;
  selectedTab?: TopUpTab;
  customAmount: string;
  newBalance: Balance;
  addedOffer?: Offer;
  newExtraOffer: Balance;
  /** The failure on screen is that of the extra data, which is then what "Try again" buys. */
  hasExtraOfferFailed: boolean;
  /** What was typed into the card form, while the host's refusal of it is shown. */
  refusedCard?: CardValues;

  autoBillDay?: string | number;
  autoBillMonth?: string | number;
  autoTopUpData?: AutoTopUpData;
  autoTopUpSuccessPlaceholders: (string | number)[];

  phoneNo?: string;
  isSelectedFromContact: boolean;
  isValidTopupNumber: boolean;

  voucherTopupNumber: string;
  isValidVoucherTopupNumber: boolean;
  isTwoBtnVoucherError: boolean;
  voucherAmount: string | number;
}

/** All that a step of the flow may look at. */
export interface Flow {
  state: FlowState;
  options: PaymentOptions;
  host: PaymentHost;
}

/** What a step makes happen. */
export interface Change {
  state?: Partial<FlowState>;
  options?: PaymentOptions;
  /** Tells the host something that needs no answer. */
  tell?: () => void;
  /** Asks the host, whose answer brings the next change. */
  request?: {
    /** Gives nothing where the host has no such call, which counts as a refusal. */
    send: () => Promise<unknown> | undefined;
    onDone: (result: unknown) => Change;
    onRefused: (failure: Failure) => Change;
  };
}
