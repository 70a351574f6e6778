import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { selectLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import type { OfBuyer } from '../params';

/**
 * The accounts in whose name a purchase is made; empty for somebody who has none. They are those of
 * the chosen account until the wizard has noted them in its route.
 */
export function useBuyer() {
  const route = useContext(NavigationRouteContext);
  const chosen = useAppSelector(selectKRIDUserBillingAccount) ?? '';
  const { baNumber = chosen }: OfBuyer = route?.params ?? {};
  const { caNumber, serviceNumber } = useAppSelector((state) => selectLine(state, baNumber));
  return { baNumber, owningAccountId: baNumber && caNumber, serviceNumber };
}
