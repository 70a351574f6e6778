import { randomUUID } from 'node:crypto';

const initialSettings = {
  currentVersionEnforceDate: '2024-01-01',
  currentVersion: '12.0.0',
  minSupportedVersion: '11.0.0',
  minUsageLimits: '10',
  lowCreditLimits: '50',
  /** A serialised object from a flag's name to a boolean or a list of rules. */
  featureFlags: '{}',
};

export type AppConfiguration = ReturnType<typeof createAppConfiguration>;

export const createAppConfiguration = () => ({
  id: randomUUID() as string,
  createdAt: new Date().toISOString(),
  updatedAt: new Date().toISOString(),
  settings: { ...initialSettings } as Record<string, string>,
});
