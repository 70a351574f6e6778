import type { StyleProp, ViewStyle } from 'react-native';

import { Plan, type PlanOptions } from './Plan';
import type { PlanEntry } from './planRecords';

export interface PlanWithExtrasOptions extends Omit<PlanOptions, 'containerStyle'> {
  planContainerStyle?: StyleProp<ViewStyle>;
}

/** A plan as the tab and the screen show it. The sheet for adding usage is not connected yet. */
export const PlanWithExtrasModal = ({
  planContainerStyle,
  ...plan
}: PlanEntry & PlanWithExtrasOptions) => <Plan {...plan} containerStyle={planContainerStyle} />;
