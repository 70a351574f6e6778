import { AnalyticsManager } from './analyticsManager';

type Data = Record<string, unknown>;

interface PackageRecord {
  name: string;
  version: string;
}

/** Tells analytics which component package a view comes from. */
export const componentFields = ({ name, version }: PackageRecord) => ({
  component_name: AnalyticsManager.getComponentName(name),
  component_version: AnalyticsManager.getComponentVersion(version),
  component_owner: AnalyticsManager.getComponentOwner(),
});

/** Reports the views and events of one area of a package, each with the data of its journey. */
export const createTrackingManager = (owner: PackageRecord, commonData: Data) => ({
  trackEvent: (name: string, data: Data = {}) =>
    AnalyticsManager.trackEvent(name, { ...commonData, ...data }),
  trackView: (data: Data = {}) =>
    AnalyticsManager.trackView('page_view', { ...commonData, ...data, ...componentFields(owner) }),
});
