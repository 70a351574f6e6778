import type { RootState } from '../store';

export const krtvPurchaseSelector = ({ krtvPurchase }: RootState) => krtvPurchase;
export const getKRTVCartId = ({ krtvPurchase }: RootState) => krtvPurchase.KRTVCartId;
