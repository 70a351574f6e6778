import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Adds to the parameters of its route what a screen has found out by itself as it began, so that it
 * stays the same until the screen ends. The lock brings a route back with its parameters, too.
 *
 * @param found nothing while it is not known
 */
export function useKeptParams(found?: object) {
  const params = (useRoute().params ?? {}) as Record<string, unknown>;
  const navigation = useNavigation();
  const keep = useEffectEvent(() => navigation.setParams(found));
  const isNew = Object.keys(found ?? {}).some((name) => params[name] === undefined);
  useEffect(() => {
    if (isNew) keep();
  }, [isNew]);
}
