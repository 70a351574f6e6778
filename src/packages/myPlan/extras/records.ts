import type { PaymentScreen } from '@/packages/payment/paymentTypes';

/** A payment type or an amount. The host gets its whole record back, with any fields of its own. */
export interface ExtrasOption {
  /** Catalogue keys. */
  title: string;
  subTitle?: string;
}

interface PaymentTypeOption extends ExtrasOption {
  /** The amounts on offer. Every type after the second offers those of the second. */
  items?: ExtrasOption[];
  /** Catalogue key of the note above the buttons. */
  description?: string;
}

/** The options and the texts, as catalogue keys, of one kind of extra. */
export interface ExtrasRecord {
  title?: string;
  paymentTypeTitle?: string;
  paymentAmountTitle?: string;
  options?: PaymentTypeOption[];
  paymentMethod?: {
    title?: string;
    subTitle?: string;
    firstButtonText?: string;
    secondButtonText?: string;
  };
  loadingScreen?: { loadingMessage?: string };
  resultScreen?: {
    title?: string;
    message?: string;
    messagePlaceholders?: string[];
    buttonText?: string;
    failureButtonText?: string;
    failureSecondaryButtonText?: string;
  };
}

export type ExtrasByKind = Partial<Record<string, ExtrasRecord>>;

/** What a host rejects with: a title and a text. */
export interface ExtrasFailure {
  message?: string;
  description?: string;
}

/** Where the customer is in choosing or adding a card. */
export interface PaymentOptions {
  screen?: PaymentScreen;
  /** Catalogue key that takes the place of the sheet's title. */
  title?: string;
  isBackButton?: boolean;
  isCardListOpend?: boolean;
  /** Why the card in the form was not saved. */
  saveCardError?: ExtrasFailure;
}

/** Positions counted from 1; an amount of -1 is none. */
export interface SelectedOptions {
  paymentOption: number;
  paymentAmount: number;
}

export const nothingSelected: SelectedOptions = { paymentOption: 1, paymentAmount: -1 };
