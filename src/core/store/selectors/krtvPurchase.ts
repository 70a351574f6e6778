/*
 * Reads the `krtvPurchase` slice, whole or by field. The selectors build nothing new, so a
 * subscriber to one field is not disturbed when another changes.
 */
import type { RootState } from '../store';

export const krtvPurchaseSelector = ({ krtvPurchase }: RootState) => krtvPurchase;
export const getOnboardingKRTVStep = ({ krtvPurchase }: RootState) => krtvPurchase.KRTVStep;
export const getSelectedKRTVId = ({ krtvPurchase }: RootState) => krtvPurchase.KRTVId;
export const getSelectedKRTVCard = ({ krtvPurchase }: RootState) => krtvPurchase.KRTVCard;
export const getSelectedKRTVCardPriceAlteration = ({ krtvPurchase }: RootState) =>
  krtvPurchase.KRTVCardPriceAlteration;
export const getKRTVCartId = ({ krtvPurchase }: RootState) => krtvPurchase.KRTVCartId;
