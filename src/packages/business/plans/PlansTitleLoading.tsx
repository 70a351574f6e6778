import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';

export const titleLoadingConfig = (withRightView?: boolean) => [
  {
    left: bar(174, 25),
    right: withRightView ? bar(80, 16) : null,
    containerStyle: { marginTop: 24, marginBottom: 24 },
  },
  ...(withRightView ? [] : [{ left: bar(80, 16, { marginBottom: 18 }) }]),
];

/** Stands for the title over plans, with a subtitle under it or a control beside it. */
export const PlansTitleLoading = ({ withRightView }: { withRightView?: boolean }) => (
  <Shimmer config={titleLoadingConfig(withRightView)} />
);
