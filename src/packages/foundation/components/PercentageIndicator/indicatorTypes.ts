/** Which way a bar lies. */
export const TypeEnum = { VERTICAL: 'vertical', HORIZONTAL: 'horizontal' } as const;

/** Whether a bar grows to its value from nothing or shrinks to it from the whole. */
export const AnimationTypeEnum = { SCALEUP: 'scaleUp', SCALEDOWN: 'scaleDown' } as const;

export type IndicatorType = (typeof TypeEnum)[keyof typeof TypeEnum];
export type IndicatorAnimation = (typeof AnimationTypeEnum)[keyof typeof AnimationTypeEnum];

/** Any value as a share from 0 to 100; what is no number counts as 0. */
export const toShare = (value: number | string | undefined) =>
  Math.min(100, Math.max(0, Number(value) || 0));
