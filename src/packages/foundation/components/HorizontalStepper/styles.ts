/*
 * Styles for a row of steps, each a dot on a line with a title beneath, rebuilt from the theme's
 * colours. The red and grey entries carry a colour alone, so they have to come after the base
 * style they recolour.
 */
import { StyleSheet } from 'react-native';

import { Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * The ring is as high as the track: 18 of dot, 4 of padding and 2 of border make 24.
 */
export const stepperStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    stepper: { flexDirection: 'row' },
    step: { flex: 1, gap: 8 },
    track: { flexDirection: 'row', alignItems: 'center', height: 24 },
    lineStyle: { flex: 1, height: 2, backgroundColor: colors.horizontalLineColor },
    redLineStyle: { backgroundColor: colors.activeTabColorTwo },
    invisibleLineStyle: { height: 0 },
    ring: { padding: 2, borderRadius: 12, borderWidth: 1, borderColor: colors.activeTabColorTwo },
    dot: { width: 18, height: 18, borderRadius: 9, backgroundColor: colors.activeTabColorTwo },
    greyDot: { backgroundColor: colors.borderColorThree },
    titleBox: { alignItems: 'center', paddingHorizontal: 2 },
    centred: { textAlign: 'center' },
    currentTitle: { ...Fonts.type.bold, fontSize: 16.6, left: -1, color: colors.headerTitleColor },
    doneTitle: { fontSize: 16.6, color: colors.headerTitleColor },
    laterTitle: { fontSize: 16.6, color: colors.textColorTwo },
  }),
);
