/*
 * Shows a row of boxes and turns what is typed, pasted or copied into one hyphenated code. The
 * boxes keep their own text; the component reads and sets it through the handles in boxes, and
 * activeBox remembers where the user is. Both are refs, so typing causes no render here. A whole
 * code, from a box or the clipboard, goes through fillWith; single digits and deletions are left
 * to handleChange, which moves the focus and reports after the last box.
 */
import { Fragment, useEffect, useEffectEvent, useRef } from 'react';
import { AppState, StyleSheet, Text, View, type ColorValue } from 'react-native';

import { Fonts, useTheme } from '@/core/theme';
import type { FieldHandle } from '@/packages/foundation/components/KRInput/KRInput';
import { inputStyles } from '@/packages/foundation/components/KRInput/styles';
import { useAnnouncement } from '@/packages/foundation/hooks/useAnnouncement';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Translator } from '@/packages/foundation/services/translator';
import { readClipboard } from '@/platform/clipboard';
import { getErrorInputProps, getOKInputProps } from './inputColors';
import { KRInput } from './KRInput';

interface InputOTPCodeProps {
  /** Number of digits. */
  length?: number;
  testID?: string;
  accessibilityLabel?: string;
  /** Told a complete code, its digits joined by hyphens, or an empty text. */
  onChange?: (code: string) => void;
  error?: { message?: string };
}

const digitsOf = (text: string) => text.replaceAll('-', '');
/**
 * Refuses a text as a whole instead of filtering it: '12-34' stays as it is, '1a' becomes empty.
 */
const keepDigits = (text: string) => (/^\d+$/.test(digitsOf(text)) ? text : '');

export const getHelperTextStyle = (color: ColorValue) =>
  StyleSheet.flatten([inputStyles.helperTextStyle, { marginRight: 0, paddingTop: 5, color }]);

/** One box for each digit of a one-time code, which may also be pasted, autofilled or copied. */
export function InputOTPCode({
  length = 4,
  testID = 'OTPInputID',
  accessibilityLabel = 'OTPInput',
  onChange,
  error,
}: InputOTPCodeProps) {
  const theme = useTheme();
  // Indexed from 0, unlike activeBox. React puts null here when a box unmounts.
  const boxes = useRef<(FieldHandle | null)[]>([]);
  /** Counts from 1. */
  const activeBox = useRef(1);

  // Takes a text only if it is a whole code, and says whether it did. With four boxes '12-34'
  // fills them, focuses the last and reports '1-2-3-4'; '123' changes nothing and gives false.
  function fillWith(text: string) {
    const digits = digitsOf(text);
    if (digits.length !== length || !/^\d+$/.test(digits)) return false;
    [...digits].forEach((digit, index) => boxes.current[index]?.setValue(digit));
    boxes.current[length - 1]?.focus();
    onChange?.([...digits].join('-'));
    return true;
  }

  function handleChange(text: string) {
    const digits = digitsOf(text);
    // This must precede the test for several digits, which a whole pasted code would also meet.
    if (fillWith(digits)) return;
    // Only the first box accepts more than one character, so that a pasted or autofilled code
    // arrives in one piece. A partial one, such as '12' of four, is wiped from it without a
    // report.
    if (digits.length > 1) {
      boxes.current[0]?.setValue('');
      return;
    }
    // Clearing any box withdraws the code reported before.
    if (digits === '') onChange?.('');

    // A digit in box 2 leads to box 3, a deletion there to box 1. A deletion in box 1 gives 0, and
    // the focus stays.
    const target = activeBox.current + (digits ? 1 : -1);
    if (target > length) {
      // The last digit comes from the argument, the others from their boxes; filter drops the
      // empty ones.
      const earlier = boxes.current.slice(0, length - 1).map((box) => box?.getValue());
      onChange?.([...earlier, digits].filter(Boolean).join('-'));
    } else if (target > 0) {
      activeBox.current = target;
      boxes.current[target - 1]?.focus();
    }
  }

  // An effect event sees the current length and onChange, though the effect below runs only on
  // mount.
  const fillFromClipboard = useEffectEvent(async () => {
    const copied = await readClipboard();
    // The component may have unmounted during the read; its first handle is then null and the text
    // is dropped.
    if (boxes.current[0]) fillWith(copied);
  });
  useEffect(() => {
    void fillFromClipboard();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void fillFromClipboard();
    });
    return () => subscription.remove();
  }, []);

  useAnnouncement(error?.message && Translator.translate(error.message));

  const errorProps = getErrorInputProps(theme);
  // The message stands once below the row, so the boxes don't show helper texts of their own.
  const boxProps = error ? { ...errorProps, showHelperText: false } : getOKInputProps(theme);

  return (
    <View style={styles.container}>
      <View style={styles.boxes}>
        {Array.from({ length }, (_, index) => {
          // The first box keeps the plain testID and label; the second gets '-1'.
          const suffix = index === 0 ? '' : `-${index}`;
          return (
            <Fragment key={index}>
              {index > 0 && <Text style={[styles.hyphen, { color: boxProps.baseColor }]}>-</Text>}
              <KRInput
                {...boxProps}
                ref={(box) => {
                  boxes.current[index] = box;
                }}
                error={!!error}
                errorColor={errorProps.baseColor}
                formatText={keepDigits}
                onChangeText={handleChange}
                onFocus={() => {
                  activeBox.current = index + 1;
                }}
                keyboardType="numeric"
                autoComplete={index === 0 ? 'one-time-code' : 'off'}
                autoFocus={index === 0}
                maxLength={index === 0 ? 100 : 1}
                testID={testID + suffix}
                accessibilityLabel={accessibilityLabel + suffix}
                containerStyle={styles.box}
                style={styles.digit}
              />
            </Fragment>
          );
        })}
      </View>
      <View accessibilityLiveRegion="polite" style={inputStyles.helperTextContainerStyle}>
        {error && (
          <KRText
            i18nKey={error.message}
            style={getHelperTextStyle(errorProps.helperTextColor)}
            testID="OTPErrorText"
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginBottom: 10 },
  boxes: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  hyphen: { fontFamily: Fonts.type.KorimoLt, fontSize: 40 },
  // Six boxes are too many for a small phone.
  box: { width: 45, flexShrink: 1 },
  digit: { textAlign: 'center', paddingLeft: 0, paddingRight: 0 },
});
