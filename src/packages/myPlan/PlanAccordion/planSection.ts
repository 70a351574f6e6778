import type { ReactNode } from 'react';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';

interface PlanFeature {
  /** A catalogue key. */
  name: string;
  /** A picture, or its name among the accordion's `images`. */
  icon?: PictureSource | string;
}

/** One plan; a host may add fields of its own and gets them back with every press. */
export interface PlanSectionData {
  name?: string;
  price?: number | string;
  currency?: string;
  renderCustomPrice?: () => ReactNode;
  leftIcon?: PictureSource | string;
  isRecommended?: boolean;
  withWhyThisPlan?: boolean;
  features?: readonly PlanFeature[];
  /** Icons of what comes with the plan for free. */
  subscriptions?: readonly (PictureSource | string)[];
}
