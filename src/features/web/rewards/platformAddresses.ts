/*
 * Reads the platform's two addresses from the build configuration and derives the origins allowed
 * for its pages.
 */
import { getBuildUrl } from '@/platform/buildConfiguration';
import { parseWebAddress } from '../addresses';

export const PRODUCTION_URL = getBuildUrl('rewardsUrl') ?? '';
export const PREPROD_URL = getBuildUrl('rewardsPreUrl') ?? '';

/**
 * An address that is missing or not http(s) yields an empty array, which flatMap removes.
 */
export const rewardsOrigins = [PREPROD_URL, PRODUCTION_URL].flatMap(
  (address) => parseWebAddress(address)?.origin ?? [],
);
