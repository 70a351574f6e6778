/*
 * Shows three tiles side by side: one with a count, one locked and one recommended.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { SubTrayItemView } from './SubTrayItemView';

/**
 * Shared by the three tiles. The last two add no onPress, so they are drawn disabled.
 */
const line = {
  itemTitle: 'Jana',
  itemSubTitle: '777 123 456',
  image: require('@/assets/images/Dark/Tray/ic_tray_phone.png'),
};

export const Tiles: Sample = ({ report }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 }}>
    <SubTrayItemView
      {...line}
      notification={2}
      itemSubtitleWithBadge="2 new messages"
      onPress={report('onPress')}
    />
    <SubTrayItemView {...line} withLock />
    <SubTrayItemView {...line} isRecommended badgeText="For you" />
  </View>
);
