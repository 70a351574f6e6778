/**
 * Turns a list of names into an object in which each id equals its own name, then adds two whose
 * ids differ. The list is constant, so the keys are typed and a misspelt one fails to compile.
 * Sealing stops keys from being added or removed at run time.
 */
const names = [
  'onboardingScroll',
  'krLogo',
  'krTitle',
  'OBgetStartedButton',
  'OBstartButton',
  'OBpimoIcon',
  'TermsView',
  'TermsContent',
  'TermsTermsTitle',
  'TermsDescription',
  'TermsDescriptionTxt',
  'TermsToggle',
  'TermsToggleLabel',
  'TermsContinueButton',
  'OBcongratulationsTitle',
  'OBcongratulationsIcon',
  'OBreadyText',
  'OBgreetingIcon',
  'OBpageTitle',
  'OBdesc',
  'BackgroundViewContainer',
  'SafeViewContainer',
  'BackgroundViewOverlay',
  'ImageContainerView',
  'LogoContainerView',
  'CongratsIcon',
  'InnerContainer',
  'GreetingIconContainer',
  'TermsAndConditionsdescription',
  'TermsAndConditionsagreeContainer',
  'TermsDescriptionTextScrollView',
] as const;

/** The test ids of the package. */
export const OnBoardingTestIds = Object.seal({
  ...(Object.fromEntries(names.map((name) => [name, name])) as Record<
    (typeof names)[number],
    string
  >),
  OnBoardingEndContainer: 'onboarding_end_view',
  OnBoardingStartContainer: 'onboarding_start_view',
});
