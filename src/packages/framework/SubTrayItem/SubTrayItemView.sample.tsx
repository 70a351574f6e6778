import { View } from 'react-native';

import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { SubTrayItemView } from './SubTrayItemView';

const line = { itemTitle: 'Jana', itemSubTitle: '777 123 456', image: Images.ic_warning_red };

export const Tiles: Sample = ({ report }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
    <SubTrayItemView {...line} notification={2} onPress={report('onPress')} />
    <SubTrayItemView {...line} withLock />
    <SubTrayItemView {...line} isRecommended badgeText="For you" />
  </View>
);
