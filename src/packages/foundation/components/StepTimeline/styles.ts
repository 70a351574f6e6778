/*
 * Builds the timeline's styles from a theme's colours. The line is no view of its own: it is the
 * start border of the sections, recoloured as steps are opened or completed.
 */
import { Platform, StyleSheet } from 'react-native';

import { Colors, Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * The marker is centred on the line: it starts 10 - 19.5 = -9.5 from the border's inner edge, and
 * half its width of 18 brings its middle to -0.5, the middle of a border 1 wide. The ring reaches
 * 3 beyond each side, 24 across, so a radius of 12 makes it round. The last section's border is
 * transparent, not missing, which ends the line without shifting the content.
 */
export const timelineStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    timeline: { flexGrow: 1 },
    sections: { paddingBottom: 10 },
    section: {
      borderStartWidth: 1,
      marginStart: 22,
      paddingHorizontal: 10,
      paddingBottom: 40,
      borderColor: colors.inactiveSeparator,
    },
    completedSection: { borderColor: colors.secondryColor },
    openSection: { borderColor: colors.secondryColor, paddingBottom: 0 },
    lastSection: { borderColor: Colors.transparent, paddingBottom: 0 },

    header: { flexDirection: 'row', alignItems: 'flex-start' },
    marker: {
      width: 18,
      height: 18,
      marginStart: -19.5,
      alignItems: 'center',
      justifyContent: 'center',
    },
    ring: {
      position: 'absolute',
      inset: -3,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.activeStep,
      backgroundColor: colors.backgroundColor,
    },
    circle: { width: 18, height: 18, borderRadius: 9, backgroundColor: colors.nonCompletedCircle },
    reachedCircle: { backgroundColor: colors.activeStep },
    titleBox: { flex: 1, marginStart: 15, marginEnd: 5 },
    // Lines a little higher than the letters leave room for Czech accents.
    title: { fontSize: 18, lineHeight: 22, marginVertical: -2 },
    openTitle: { ...Fonts.type.bold, paddingTop: Platform.OS === 'ios' ? 2 : 0 },
  }),
);
