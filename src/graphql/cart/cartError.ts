import type { GetCartQuery } from '../generated/operations';

export type CheckedCart = Pick<NonNullable<GetCartQuery['cart']>, 'qualificationData'> | null;

/** What can be wrong with a promotion code, which leaves the cart as good as it was. */
const promoCodeErrors = ['E117', 'E118', 'E119', 'E120', 'E121', 'E122', 'E123', 'E124', 'E125'];

interface CartErrorCode {
  errorCode?: string;
  isPromoCodeError?: boolean;
  isGeneralCartError?: boolean;
}

/** What the services found wrong with the last change of a cart. */
export function selectCartErrorCode(cart?: CheckedCart): CartErrorCode {
  const errorCode = cart?.qualificationData
    ?.find(({ errorItems }) => errorItems)
    ?.errorItems?.find(({ code }) => code)?.code;
  if (!errorCode) return {};
  const isPromoCodeError = promoCodeErrors.includes(errorCode);
  return { errorCode, isPromoCodeError, isGeneralCartError: !isPromoCodeError };
}

/** Makes a failure of a change that the services answered but did not make. */
export function validateCartError(cart?: CheckedCart) {
  const { errorCode, isGeneralCartError } = selectCartErrorCode(cart);
  if (isGeneralCartError) throw new Error(`Cart action error no. ${errorCode}`);
}
