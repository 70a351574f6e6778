/*
 * Shows the licence list as a user's own profile has it, loaded and loading, with the same parts
 * switched off in both.
 */
import type { Sample } from '@/packages/foundation/sample';
import { applications, useSampleImages } from '../sampleData';
import { Licences } from './Licences';

const profile = {
  isProfileManagement: true,
  withLicenceUsage: false,
  withFilterAndSearchBars: false,
};

export const OwnProfile: Sample = () => (
  <Licences {...profile} applications={applications} images={useSampleImages()} withPriceVat />
);
export const OwnProfileLoading: Sample = () => <Licences {...profile} isLoading />;
