import { readDay } from '@/packages/foundation/services/dateLibrary';

export enum PaymentCardBrands {
  VISA = 'Visa',
  MC = 'Mastercard',
  DINERS = 'Diners',
  MC_MAESTRO = 'Maestro',
}

/** A card as the operator sends it. */
interface RawBankCard {
  brand?: string | null;
  cardNumber?: string | null;
  expirationDate?: string | null;
}

export interface BankCardData {
  brand: PaymentCardBrands;
  cardNumber: string;
  expirationDate: string;
}

const brands: unknown[] = Object.values(PaymentCardBrands);

export const isCardValid = (card?: RawBankCard | null): card is BankCardData =>
  readDay(card?.expirationDate ?? '').isValid() &&
  Boolean(card?.cardNumber) &&
  brands.includes(card?.brand);

/** The card as it is printed: the number in fours, the expiry as month and year. */
export function normalizeBankCardData(card?: RawBankCard | null): BankCardData | undefined {
  if (!isCardValid(card)) return undefined;
  return {
    ...card,
    cardNumber: card.cardNumber.replace(/\s/g, '').replace(/.{4}/g, '$& ').trim(),
    expirationDate: readDay(card.expirationDate).format('MM/YY'),
  };
}
