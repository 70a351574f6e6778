/*
 * Looks a bill status up in two tables, one for the catalogue key and one for the badge type, and
 * hands both to Badge.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Badge } from '@/packages/foundation/components/Badge/Badge';
import { Bill_Status, billStatusKeys } from '../../core/billStatus';
import { billingTestIds as ids } from '../../testIds';

interface TagProps {
  status?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * "onHold" and "validated" have no entry, so like an unknown status they get an empty type. A new
 * status needs an entry here and in billStatusKeys.
 */
const badgeTypes: Partial<Record<string, 'processing' | 'neutral' | 'positive' | 'critical'>> = {
  [Bill_Status.SENT]: 'processing',
  [Bill_Status.NEW]: 'neutral',
  [Bill_Status.PARTIALLY_PAID]: 'neutral',
  [Bill_Status.SETTLED]: 'positive',
  [Bill_Status.OVERDUE]: 'critical',
};

/** The state of a bill as a badge; empty for a state that has no name. */
export const Tag = ({ status = '', containerStyle, textStyle }: TagProps) => (
  <Badge
    text={billStatusKeys[status] ?? ''}
    type={badgeTypes[status] ?? ''}
    style={containerStyle}
    textStyle={textStyle}
    testID={ids.TagBadge}
  />
);
