/** Test ids of the my-plan package, sorted by component. */
export const testIds = {
  MyPlanInfoItemContainer: 'plan-info',
  MyPlanInfoItemValueView: 'plan-info-value',
} as const;
