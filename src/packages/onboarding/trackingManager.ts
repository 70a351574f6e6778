/*
 * Shapes the onboarding's analytics and passes them to a shared tracking manager set up with the
 * package's name, version and default fields. Page fields are built from the section, and labels
 * from translated text.
 */
import { createTrackingManager } from '@/packages/foundation/analytics/trackingManager';
import { Translator } from '@/packages/foundation/services/translator';

export type TrackingData = Record<string, unknown>;

const journey = createTrackingManager(
  { name: '@krgroup-monolane/onboarding', version: '2.18.0' },
  { journey_type: 'Onboarding', page_type: 'Landing Page' },
);

/**
 * The section "home" gives the page name "Onboarding home" and the page section "Onboarding;
 * home".
 */
const pageFields = (section: string) => ({
  page_name: `Onboarding ${section}`,
  page_section: `Onboarding; ${section}`,
});

/**
 * Drops everything but unaccented letters and digits from the translated text, so "Start now"
 * becomes "Startnow". The result depends on the current language.
 */
const trimSpaceAndUniqueCharacters = (key: string) =>
  Translator.translate(key).replace(/[^A-Za-z0-9]/g, '');

/** Reports the views and presses of the onboarding; the extra fields of a call win over its own. */
export const OnBoardingTrackingManager = {
  trimSpaceAndUniqueCharacters,

  trackView: (section: string, extra?: TrackingData) =>
    journey.trackView({ ...pageFields(section), ...extra }),

  trackEvent: (event: string, section: string, labelKey: string, extra?: TrackingData) =>
    journey.trackEvent(event, {
      event_action: 'OnClick',
      event_category: 'Button',
      event_label: trimSpaceAndUniqueCharacters(labelKey),
      ...pageFields(section),
      ...extra,
    }),

  // Sends the name as given, without translating it, unlike the label of a press.
  trackEnabledPermission: (event: string, section: string, name: string, extra?: TrackingData) =>
    journey.trackEvent(event, {
      ...pageFields(section),
      visitor_permission_functional: 'enabled',
      visitor_permission_performance: 'enabled',
      visitor_permission_targeting: 'enabled',
      visitor_permission_name: name,
      ...extra,
    }),
};
