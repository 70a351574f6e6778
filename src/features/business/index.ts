export { useMarketplaceAvailabilityConfig } from './marketplace/availability';
