import type { ViewStyle } from 'react-native';

import type { AppTheme } from '@/core/theme';
import { HEADER_OVERLAP } from '@/kestrel/libs/homepage/frame/Header';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

export const dashboardHomeStyles = themedStyles(({ colors }: AppTheme) => ({
  /** The sheet with a home's sections, laid over the bottom of its header. */
  container: {
    marginTop: -HEADER_OVERLAP,
    paddingTop: 20,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.QMA12.dashboardMainBackground,
  } satisfies ViewStyle,
}));
