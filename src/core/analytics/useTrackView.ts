/*
 * Ties a screen's focus to TealiumHelper.trackView.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { TagData } from '@/platform/tagManager';
import { TealiumHelper } from './tealiumHelper';

/** Reports a view each time the screen gains focus. */
export function useTrackView(name: string, data?: TagData, callback?: (data: TagData) => void) {
  const isFocused = useIsFocused();
  // Sees the latest name, data and callback without being a dependency, so a change of these alone
  // sends nothing.
  const report = useEffectEvent(() => TealiumHelper.trackView(name, data, callback));

  useEffect(() => {
    if (isFocused) report();
  }, [isFocused]);
}
