import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Colors, Fonts } from '@/packages/foundation/themes';

const units = [
  ['days', 'dashboard_seasonal_offers_countdown_days'],
  ['hours', 'dashboard_seasonal_offers_countdown_hours'],
  ['minutes', 'dashboard_seasonal_offers_countdown_minutes'],
  ['seconds', 'dashboard_seasonal_offers_countdown_seconds'],
] as const;

interface TimerProps {
  /** As a date library gives it: the days, and the remainders below them. */
  duration: Record<(typeof units)[number][0], () => number>;
}

const twoDigits = (value: number) => (value >= 0 && value <= 9 ? `0${value}` : String(value));

/** The time that an offer has left, for use over its picture. It does not tick by itself. */
export const Timer = ({ duration }: TimerProps) => (
  <View role="timer" style={styles.row}>
    {units.map(([unit, label]) => (
      <View key={unit} style={[styles.cell, unit !== 'seconds' && styles.divided]}>
        <KRText style={styles.value}>{twoDigits(duration[unit]())}</KRText>
        <KRText i18nKey={label} style={styles.label} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { alignItems: 'center', paddingHorizontal: 10 },
  divided: { borderRightWidth: 2, borderRightColor: Colors.whiteRGBA(0.4) },
  value: {
    ...Fonts.type.bold,
    fontSize: 35,
    lineHeight: 42,
    color: Colors.white,
    fontVariant: ['tabular-nums'],
  },
  label: { fontFamily: Fonts.type.KorimoLt, fontSize: 20, lineHeight: 26, color: Colors.white },
});
