import { CMS_KEY_NAME, type AppConfiguration } from '@/core/remoteConfig/appConfiguration';
import { buildMockMapper } from '../gateway/mockMapper';

const featureFlags = {
  BPU_230_QMA12: true,
  BUSINESS: true,
  CHAT: true,
  ROAMING: true,
  DASHBOARD: [
    { minAppVersion: '1.1.6' },
    { userName: 'tester@example.com' },
    { userName: '@korimo\\.example$' },
  ],
};

const settings: Record<CMS_KEY_NAME, string> = {
  [CMS_KEY_NAME.CURRENT_VERSION_ENFORCE_DATE]: '2023-02-08',
  [CMS_KEY_NAME.CURRENT_VERSION]: '1.0.3',
  [CMS_KEY_NAME.MIN_SUPPORTED_VERSION]: '1.0.1',
  [CMS_KEY_NAME.MIN_USAGE_LIMITS]: '10',
  [CMS_KEY_NAME.LOW_CREDIT_LIMITS]: '50',
  [CMS_KEY_NAME.FEATURE_FLAGS]: JSON.stringify(featureFlags),
};

const CMSConfigMock: AppConfiguration = {
  id: '00000000-0000-4000-8000-000000000002',
  name: 'APP_TARVO',
  createdAt: '2022-11-01T09:00:00+01:00',
  updatedAt: '2023-02-01T09:00:00+01:00',
  content: Object.entries(settings).map(([keyName, value], index) => ({
    keyId: String(index + 1),
    keyName,
    value,
  })),
};

export const mockVersion = buildMockMapper(CMSConfigMock);
