/*
 * Shows a shimmer in the shape of the contact list until the contacts are there. The parent passes
 * the list's size through `style`, so nothing jumps when the real list takes over.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme, type Theme } from '@/packages/foundation/themes';
import { testIds } from '../../testIds';

const separator = { main: bar('100%', 1) };
/**
 * A circle for the avatar and two bars for name and number.
 */
const contact = {
  left: circle(25, { marginLeft: 6, marginRight: 23 }),
  main: [bar('82%', 12, { marginBottom: 8 }), bar('82%', 12)],
  containerStyle: { marginTop: 17, marginBottom: 14 },
};

/**
 * A function, because the search bar's border needs a theme colour. The numbers in the array only
 * count: three contacts, each with a separator after it, make six entries.
 */
export const loadingConfig = ({ colors }: Theme): ShimmerLoadingConfig => [
  {
    main: bar('47.2%', 12),
    containerStyle: {
      marginTop: 12,
      borderWidth: 1,
      borderColor: colors.shimmerBorder,
      borderRadius: 6,
      paddingVertical: 18,
      paddingHorizontal: 12,
    },
  },
  { main: bar('26.6%', 12), containerStyle: { marginTop: 30, marginBottom: 20 } },
  separator,
  ...[1, 2, 3].flatMap(() => [contact, separator]),
];

/**
 * `aria-busy` tells assistive technology that the content is still loading.
 */
export const ContactListLoading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-busy style={style} testID={testIds.ContactsListLoadingContainer}>
    <Shimmer config={loadingConfig(useTheme())} />
  </View>
);
