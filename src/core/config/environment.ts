import { getBuildUrl, getBuildValue } from '@/platform/buildConfiguration';

export enum AppEnvEnum {
  TEST = 'TEST',
  PROD = 'PROD',
}

/** The gateway's environments that test builds can talk to. */
export enum BGWEnvironments {
  DEV = 'dev',
  PRE = 'pre',
  INT = 'int',
  SYS = 'sys',
}

const environments: unknown[] = Object.values(BGWEnvironments);
const environmentKeys: unknown[] = Object.keys(BGWEnvironments);

export const BGW_URL = getBuildUrl('bgwUrl');
export const BGW_ENV = getBuildValue('bgwEnv');

export const isBGWEnvironment = (value: unknown): value is BGWEnvironments =>
  environments.includes(value);

export const isBGWEnvironmentKey = (value: unknown): value is keyof typeof BGWEnvironments =>
  environmentKeys.includes(value);

/** Test backends when the build names a gateway environment, whatever its build type. */
export const getEnv = () => (getBuildValue('bgwEnv') ? AppEnvEnum.TEST : AppEnvEnum.PROD);
