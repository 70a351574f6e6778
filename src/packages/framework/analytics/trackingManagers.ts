/*
 * Fixes the fields that tell analytics which journey a view or an event belongs to. The managers
 * for whole journeys get theirs once, when the module loads. Payments choose theirs at each call
 * by the payment type and go straight to AnalyticsManager.
 */
import { AnalyticsManager } from '@/packages/foundation/analytics/analyticsManager';
import {
  componentFields,
  createTrackingManager,
} from '@/packages/foundation/analytics/trackingManager';

type Data = Record<string, unknown>;

const framework = { name: '@krgroup-monolane/framework', version: '6.13.0' };

const createManager = (commonData: Data) => createTrackingManager(framework, commonData);

export const AppSettingsTrackingManager = createManager({ journey_type: 'App Settings' });
export const DashboardTrackingManager = createManager({
  journey_type: 'Dashboard',
  page_section: 'Dashboard',
  page_name: 'Dashboard PAYM',
});
export const PaymentMethodsTrackingManager = createManager({ journey_type: 'Payment Methods' });
export const PreOnboardingTrackingManager = createManager({
  journey_type: 'PreOnboarding Tutorial',
});
export const ProductsAndServicesTrackingManager = createManager({
  journey_type: 'Product & Services',
});
export const WebViewTrackingManager = createManager({ journey_type: 'WebView' });

/** By payment type; the other payments belong to no journey. */
const paymentJourneys: Record<string, Data | undefined> = {
  GIFT_AFTER_PAY: {
    journey_type: 'Top-up',
    page_section: 'Dashboard:Top-up:QA',
    page_name: 'Top-up my phone',
  },
  BILLING_PAYMENT: {
    journey_type: 'Payment',
    page_section: 'Payment:Payment QA',
    page_name: 'Payment',
  },
};

/**
 * Later spreads win, so `data` can replace a journey's field: BILLING_PAYMENT with a `page_name`
 * in `data` keeps the journey_type Payment but sends that name. An unlisted type spreads
 * undefined, which adds nothing.
 */
export const PaymentTrackingManager = {
  trackEvent: (name: string, paymentType: string, data: Data = {}) =>
    AnalyticsManager.trackEvent(name, { ...paymentJourneys[paymentType], ...data }),
  // The fields of the package come last, so `data` cannot replace them; `trackEvent` does not add
  // them.
  trackView: (name: string, paymentType: string, data: Data = {}) =>
    AnalyticsManager.trackView(name, {
      ...paymentJourneys[paymentType],
      ...data,
      ...componentFields(framework),
    }),
};
