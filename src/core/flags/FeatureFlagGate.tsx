import type { ReactNode } from 'react';

import type { FeatureFlag } from './featureFlags';
import { useFeatureFlag } from './useFeatureFlag';

/** Shows its children only while the feature is on. */
export const FeatureFlagGate = ({
  feature,
  children,
}: {
  feature: FeatureFlag;
  children?: ReactNode;
}) => (useFeatureFlag(feature) ? children : null);
