/*
 * Draws one badge for each entry of BadgeTypesList, so a kind added there shows up here too.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { Badge, BadgeTypesList } from './Badge';

export const Kinds: Sample = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
    {BadgeTypesList.map((type) => (
      <Badge key={type} type={type} text={type} />
    ))}
  </View>
);
