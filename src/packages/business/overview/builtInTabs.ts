import type { ComponentType } from 'react';

import { loadLater } from '@/packages/foundation/services/loadLater';
import type { TabLabel } from '../constants';

/** A host that shows only tabs of its own loads none of these. */
export const builtInTabs: Record<TabLabel, ComponentType> = {
  PLANS: loadLater(async () => ({ default: (await import('../plans/Plans')).Plans })),
  USAGE: loadLater(async () => ({ default: (await import('../usage/Usage')).Usage })),
  LICENCES: loadLater(async () => ({ default: (await import('../licences/Licences')).Licences })),
  DEVICES: loadLater(async () => ({ default: (await import('../devices/Devices')).Devices })),
  ADDONS: loadLater(async () => ({ default: (await import('../addOns/AddOns')).AddOns })),
  BUDGET: loadLater(async () => ({ default: (await import('../budget/Budget')).Budget })),
  SETTINGS: loadLater(async () => ({
    default: (await import('../settings/SettingsTab')).SettingsTab,
  })),
};
