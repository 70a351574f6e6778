// All that a host may use. A screen that needs a few of them takes each from its own file.
export { Dashboard } from './cards/Dashboard';
export { DashboardContainer } from './cards/DashboardContainer';
export { DetailsScreen } from './everythingIsOk/DetailsScreen';
export { EIOHeaderContainer } from './everythingIsOk/EIOHeaderContainer';
export { EverythingIsOkHeader } from './everythingIsOk/EverythingIsOkHeader';
export { DashboardFeature, SnappingDashboard as default } from './feature/DashboardFeature';
export * from '@/packages/tray';
