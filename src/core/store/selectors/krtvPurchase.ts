import type { RootState } from '../store';

export const krtvPurchaseSelector = ({ krtvPurchase }: RootState) => krtvPurchase;
