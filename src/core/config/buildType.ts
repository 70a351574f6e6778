/*
 * Reads the build type from the build configuration and answers questions about it, with
 * production as the fallback.
 */
import { getBuildValue } from '@/platform/buildConfiguration';

export enum BuildTypes {
  DEVELOP = 'develop',
  STAGE = 'stage',
  STAGEFF = 'stageff',
  PROD = 'prod',
  PRODFF = 'prodff',
}

/**
 * Typed as unknown so that includes accepts a value of any type.
 */
const buildTypes: unknown[] = Object.values(BuildTypes);

export const isBuildType = (value: unknown): value is BuildTypes => buildTypes.includes(value);

export function getBuildType(): BuildTypes {
  const buildType = getBuildValue('buildType');
  // A missing or misspelt value counts as production, so development content needs an explicit
  // 'develop'.
  return isBuildType(buildType) ? buildType : BuildTypes.PROD;
}

export const isProdBuild = () => [BuildTypes.PROD, BuildTypes.PRODFF].includes(getBuildType());

export const isDevelopBuild = () => getBuildType() === BuildTypes.DEVELOP;

/** The first value in develop builds, the second in all others. */
export const envDevContent = <Develop, Other>(develop: Develop, other: Other) =>
  isDevelopBuild() ? develop : other;
