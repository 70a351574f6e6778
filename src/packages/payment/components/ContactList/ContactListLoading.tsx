import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme, type Theme } from '@/packages/foundation/themes';
import { block, circle, line } from '../../shapes';
import { testIds } from '../../testIds';

const separator = { main: block('100%', 1) };
const contact = {
  left: circle(25, { marginLeft: 6, marginRight: 23 }),
  main: [line('82%', 12, { marginBottom: 8 }), line('82%', 12)],
  containerStyle: { marginTop: 17, marginBottom: 14 },
};

export const loadingConfig = ({ colors }: Theme): ShimmerLoadingConfig => [
  {
    main: line('47.2%', 12),
    containerStyle: {
      marginTop: 12,
      borderWidth: 1,
      borderColor: colors.shimmerBorder,
      borderRadius: 6,
      paddingVertical: 18,
      paddingHorizontal: 12,
    },
  },
  { main: line('26.6%', 12), containerStyle: { marginTop: 30, marginBottom: 20 } },
  separator,
  ...[1, 2, 3].flatMap(() => [contact, separator]),
];

export const ContactListLoading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-busy style={style} testID={testIds.ContactsListLoadingContainer}>
    <Shimmer config={loadingConfig(useTheme())} />
  </View>
);
