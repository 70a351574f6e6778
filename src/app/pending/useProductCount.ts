import { selectAccountServices } from '@/core/session/accountServices';
import { useAppSelector } from '@/core/store/hooks';

/** How many products the current account has, by the login alone; the product selector knows better. */
export const useProductCount = () => useAppSelector(selectAccountServices).count;
