/*
 * Shows the time left until a date and tells its owner when it has run out. The time comes from
 * useCountDown; this component formats it and turns the hook's finished flag into a call of
 * onCountDownFinished.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Colors } from '@/packages/foundation/themes';
import type { Moment } from './story';
import { useCountDown } from './useCountDown';

interface CountDownProps {
  expireDate: Moment;
  withUnit?: boolean;
  timerLabelStyle?: StyleProp<TextStyle>;
  onCountDownFinished?: () => void;
}

/**
 * The fixed locale keeps Latin digits whatever the device's language: 5 becomes "05".
 */
const twoDigits = new Intl.NumberFormat('en-US', { minimumIntegerDigits: 2 });

/** The running time that an offer has left. */
export function CountDown({
  expireDate,
  withUnit,
  timerLabelStyle,
  onCountDownFinished,
}: CountDownProps) {
  const { remainingTime, isTimerFinished } = useCountDown(expireDate);
  const { hours, minutes, seconds } = remainingTime;
  const style = [styles.text, timerLabelStyle];

  // Lets the effect call the newest callback without depending on it. As a dependency, an inline
  // callback would be called again on each render after the end.
  const finish = useEffectEvent(() => onCountDownFinished?.());
  // Also runs on mount, so a timer that is already finished then is reported at once.
  useEffect(() => {
    if (isTimerFinished) finish();
  }, [isTimerFinished]);

  // Hours are left out at zero, and the unit follows: 3545 seconds give 59:05 with the minute
  // unit, 3600 give 01:00:00 with the hour unit.
  return (
    <View role="timer" style={styles.row} testID="countDown">
      {hours > 0 && (
        <KRText style={style} testID="countDown-h">{`${twoDigits.format(hours)}:`}</KRText>
      )}
      <KRText style={style} testID="countDown-m">{`${twoDigits.format(minutes)}:`}</KRText>
      <KRText style={style} testID="countDown-s">
        {twoDigits.format(seconds)}
      </KRText>
      {withUnit && (
        <KRText
          i18nKey={hours > 0 ? 'story_countdown_hour' : 'story_countdown_minute'}
          style={[style, styles.unit]}
          testID="countDown-unit"
        />
      )}
    </View>
  );
}

/**
 * Tabular digits share one width, so the text does not shift as the seconds change.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 5 },
  text: { fontSize: 14, lineHeight: 18, color: Colors.dark_grey, fontVariant: ['tabular-nums'] },
  unit: { marginLeft: 3 },
});
