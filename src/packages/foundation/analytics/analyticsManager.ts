/**
 * Passes each view and event to every registered instance, in the order they were added. The
 * registry is one set for the whole module: an instance added twice is called once, and a report
 * made before any is added is not kept.
 */
type Data = Record<string, unknown>;

interface AnalyticsInstance {
  trackView(name: string, data?: Data): void;
  trackEvent(name: string, data?: Data): void;
}

const instances = new Set<AnalyticsInstance>();

/** Component packages report here; the app decides who listens. */
export const AnalyticsManager = {
  addAnalyticsInstance: (instance: AnalyticsInstance) => void instances.add(instance),
  trackView: (name: string, data: Data = {}) =>
    instances.forEach((instance) => instance.trackView(name, data)),
  trackEvent: (name: string, data: Data = {}) =>
    instances.forEach((instance) => instance.trackEvent(name, data)),

  getComponentName: (packageName: string) => packageName,
  getComponentVersion: (packageVersion: string) => packageVersion,
  getComponentOwner: () => 'korimo',
};
