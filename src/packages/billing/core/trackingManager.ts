/*
 * Adds the package's common fields to views and events and sends them through AnalyticsManager.
 * The order of the spreads decides who wins: the caller's data can replace journey_type, but not
 * the component fields of a view.
 */
import { AnalyticsManager } from '@/packages/foundation/analytics/analyticsManager';
import { componentFields } from '@/packages/foundation/analytics/trackingManager';

export type TrackingData = Record<string, unknown>;

const billing = { name: '@krgroup-monolane/billing', version: '3.18.0' };
const commonData = { journey_type: 'Billing' };

/** Reports the views and events of the package. */
export const BillingTrackingManager = {
  trackEvent: (name: string, data: TrackingData = {}) =>
    AnalyticsManager.trackEvent(name, { ...commonData, ...data }),
  // An empty name is reported as "page_view".
  trackView: (name: string, data: TrackingData = {}) =>
    AnalyticsManager.trackView(name || 'page_view', {
      ...commonData,
      ...data,
      ...componentFields(billing),
    }),
};

/**
 * Data comes last, so it can replace the label or the category.
 */
export const trackButtonPress = (label: string, data: TrackingData) =>
  BillingTrackingManager.trackEvent('ui_interaction', {
    event_action: 'OnClick',
    event_category: 'Button',
    event_label: label,
    ...data,
  });

export const negativeBillPage = {
  page_name: 'My Bills',
  page_section: 'Billing:Negative Bill Quick Action',
};
