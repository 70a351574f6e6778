/**
 * Brings the host's loading value into one shape: a flag for discover and an object of four card
 * flags. A single true sets all five, null or undefined clears them, and { discover: true } leaves
 * the four cards false.
 */
export interface CardsLoading {
  isLoadingMainCard?: boolean;
  isLoadingSecondaryCard?: boolean;
  isLoadingThirdCard?: boolean;
  isLoadingFourthCard?: boolean;
}

/** One flag for everything, or one for each part. */
export type DashboardLoading = boolean | { discover?: boolean; dashboard?: boolean | CardsLoading };

export const handleIsLoadingCards = (isLoading: boolean): CardsLoading => ({
  isLoadingMainCard: isLoading,
  isLoadingSecondaryCard: isLoading,
  isLoadingThirdCard: isLoading,
  isLoadingFourthCard: isLoading,
});

/**
 * An object given for the dashboard passes through as it is, so flags it leaves out stay
 * undefined.
 */
export function handleIsLoading(isLoading?: DashboardLoading | null) {
  const { discover = false, dashboard = false } =
    typeof isLoading === 'boolean'
      ? { discover: isLoading, dashboard: isLoading }
      : (isLoading ?? {});
  return {
    isLoadingDiscover: discover,
    isLoadingDashboard:
      typeof dashboard === 'boolean' ? handleIsLoadingCards(dashboard) : dashboard,
  };
}
