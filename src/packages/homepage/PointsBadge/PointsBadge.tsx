/*
 * Draws a small pill with an icon and a text, which is handed over as a catalogue key.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Colors } from '@/packages/foundation/themes';
import { HomepageIcons } from '../icons';

/** A pill that tells how many loyalty points an offer is worth. */
export const PointsBadge = ({ content }: { content: string }) => (
  <View style={styles.pill}>
    <Icon name={HomepageIcons.Joyful} size={24} />
    <KRText i18nKey={content} testID="pointsBadgeContent" style={styles.text} />
  </View>
);

/**
 * `alignSelf` keeps the pill as wide as its content instead of stretching across its parent. The
 * radius is more than half the height of 30, so the ends stay fully round.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    minWidth: 67,
    height: 30,
    paddingHorizontal: 10,
    gap: 4,
    borderRadius: 55,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.cardBackground,
  },
  text: { fontSize: 14, lineHeight: 18, color: Colors.krRed },
});
