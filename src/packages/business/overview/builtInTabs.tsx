/*
 * Pairs each built-in tab key with a component whose module is imported only when its loader runs.
 * Each loader picks the named export and offers it as `default`, the shape `loadLater` takes. The
 * record is typed by `TabLabel`, so a new label without an entry here does not compile.
 */
import type { ComponentType } from 'react';

import { ErrorCard } from '@/packages/foundation/components/ErrorCard/ErrorCard';
import { loadLater } from '@/packages/foundation/services/loadLater';
import type { TabLabel } from '../constants';

/**
 * Gives the seven tabs one shared failure view, so an entry below names only its module.
 */
const loadTab = <Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) =>
  loadLater(load, {
    // The error card's button gets `retry` itself, so a failed import can be tried again in place.
    failure: (retry) => (
      <ErrorCard text="error_loading_content" textButton="button_try_again" onPress={retry} />
    ),
  });

/** A host that shows only tabs of its own loads none of these. */
export const builtInTabs: Record<TabLabel, ComponentType> = {
  PLANS: loadTab(async () => ({ default: (await import('../plans/Plans')).Plans })),
  USAGE: loadTab(async () => ({ default: (await import('../usage/Usage')).Usage })),
  LICENCES: loadTab(async () => ({ default: (await import('../licences/Licences')).Licences })),
  DEVICES: loadTab(async () => ({ default: (await import('../devices/Devices')).Devices })),
  ADDONS: loadTab(async () => ({ default: (await import('../addOns/AddOns')).AddOns })),
  BUDGET: loadTab(async () => ({ default: (await import('../budget/Budget')).Budget })),
  SETTINGS: loadTab(async () => ({
    default: (await import('../settings/SettingsTab')).SettingsTab,
  })),
};
