/*
 * Fetches the roaming add-ons of the product's service number and shows a loader, an error card
 * with a retry, a notice that there are none, or the list. The order of the checks matters: an
 * empty list means that there are no add-ons only after loading and failure have been ruled out.
 */
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { AddonsList, useRoamingAddons } from '@/features/roaming';
import type { ProductTabProps } from '../data/productAssetInfo';
import { NoActiveAddons } from './NoActiveAddons';

/** The add-ons of a digital mobile subscription; under any other product those of the first one. */
export function AddonsTabContent({ productAssetInfo: { serviceNumber } }: ProductTabProps) {
  const { roamingAddons, isError, isLoading, isFetching, refetch } =
    useRoamingAddons(serviceNumber);
  // The second condition replaces the error card with the loader during a retry. Fetching again
  // without an error leaves the list on the screen.
  if (isLoading || (isError && isFetching)) return <LottieLoader />;
  if (isError) {
    return (
      <ResultCard
        type="failure"
        title="error_message_long"
        text="error_loading_content"
        primaryBtnTitle="button_try_again"
        onPressPrimaryBtn={() => void refetch()}
      />
    );
  }
  if (roamingAddons.length === 0) return <NoActiveAddons />;
  return (
    <AddonsList
      data={roamingAddons}
      serviceNumber={serviceNumber}
      description="product_and_services_addons_description"
    />
  );
}
