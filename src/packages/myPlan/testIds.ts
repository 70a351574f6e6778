/** Test ids of the my-plan package, sorted by component. */
export const testIds = {
  MyPlanInfoItemContainer: 'plan-info',
  MyPlanInfoItemValueView: 'plan-info-value',

  spinnerOverlayModal: 'spinner-overlay',
  spinnerTestId: 'spinner-overlay-animation',
} as const;
