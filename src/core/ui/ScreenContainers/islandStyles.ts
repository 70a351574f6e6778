import type { ViewStyle } from 'react-native';

import { hasDynamicIsland } from '@/platform/dynamicIsland';

/** Room for the island of a phone that has one; the share button keeps in line with its row. */
export const islandStyles: Partial<Record<'screen' | 'headerRow' | 'share', ViewStyle>> =
  hasDynamicIsland
    ? { screen: { borderTopWidth: 15 }, headerRow: { paddingTop: 50 }, share: { top: 66 } }
    : {};
