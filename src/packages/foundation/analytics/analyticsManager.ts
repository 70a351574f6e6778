type Data = Record<string, unknown>;

export interface AnalyticsInstance {
  trackView(name: string, data?: Data): void;
  trackEvent(name: string, data?: Data): void;
}

const instances: AnalyticsInstance[] = [];

/** Component packages report here; the app decides who listens. */
export const AnalyticsManager = {
  addAnalyticsInstance: (instance: AnalyticsInstance) => void instances.push(instance),
  trackView: (name: string, data: Data = {}) =>
    instances.forEach((instance) => instance.trackView(name, data)),
  trackEvent: (name: string, data: Data = {}) =>
    instances.forEach((instance) => instance.trackEvent(name, data)),

  getComponentName: (packageName: string) => packageName,
  getComponentVersion: (packageVersion: string) => packageVersion,
  getComponentOwner: () => 'korimo',
};
