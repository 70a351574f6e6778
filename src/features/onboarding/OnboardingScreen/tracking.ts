import { OnBoardingTrackingManager } from '@/packages/onboarding';

/** The same for every user: none of it comes from the device or the account. */
export const getAdditionalTrackingInfo = () => ({
  page_channel: 'korimo.ie',
  page_country: 'IE',
  page_locale: 'en_IE',
  visitor_id_amcvid: 'k3v8q1m6t0z4c7h2n9w5b8r1f6y3d0s7x4',
  visitor_id_asset_active: '0000000000',
});

export const trackOnboardingStep = () =>
  OnBoardingTrackingManager.trackEvent('', '', '', getAdditionalTrackingInfo());

export const trackCongratulations = () =>
  OnBoardingTrackingManager.trackEvent(
    'Congratulations screen',
    'congratulations',
    'onboarding_continue_label',
    getAdditionalTrackingInfo(),
  );
