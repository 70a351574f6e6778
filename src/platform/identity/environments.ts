/*
 * Names the environments of the identity service and takes the address of each from the build
 * configuration, with an empty text where none is set.
 */
import { getBuildUrl } from '../buildConfiguration';

export enum KRIDEnvironments {
  STAGING = 'staging',
  STAGING_REF = 'stagingRef',
  PROD = 'prod',
}

/**
 * Typed as unknown so that `includes` accepts a value of any type.
 */
const environments: unknown[] = Object.values(KRIDEnvironments);

export const isEnvironmentValid = (value: unknown): value is KRIDEnvironments =>
  environments.includes(value);

/** Where the identity service answers in each of its environments. */
export const environmentsHostMap: Record<KRIDEnvironments, string> = {
  [KRIDEnvironments.STAGING]: getBuildUrl('kridStagingUrl') ?? '',
  [KRIDEnvironments.STAGING_REF]: getBuildUrl('kridStagingRefUrl') ?? '',
  [KRIDEnvironments.PROD]: getBuildUrl('kridUrl') ?? '',
};
