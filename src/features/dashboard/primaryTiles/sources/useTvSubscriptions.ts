import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';
import { createTvInputConfig } from '../model/tileInput';
import { useSourceState } from './useSourceState';

/** The TV subscriptions that are paid by card, as their tiles and cards need them. */
export function useTvSubscriptions() {
  const tv = useKRTVTarvo();
  return { ...useSourceState(tv), inputs: tv.products.map(createTvInputConfig) };
}
