import {
  Animated,
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { Fonts } from '@/packages/foundation/themes';

interface FieldOutlineProps {
  label?: string;
  /** true places the label on the outline, false into the field where the text will stand. */
  isRaised: boolean;
  color: ColorValue;
  labelColor: ColorValue;
  fontSize: number;
  labelFontSize: number;
  labelStyle?: StyleProp<TextStyle>;
  /** Where the resting label stands in the field. */
  left: number;
  right: number;
  top: number;
  allowFontScaling?: boolean;
}

/** Room that a line of the kit's font takes. */
export const lineHeightOf = (fontSize: number) => Math.round(fontSize * 1.25);

/** The frame of a field and the label that moves up into a gap in it. */
export function FieldOutline({
  label,
  isRaised,
  color,
  labelColor,
  fontSize,
  labelFontSize,
  labelStyle,
  left,
  right,
  top,
  allowFontScaling,
}: FieldOutlineProps) {
  const raise = useGlide(isRaised ? 1 : 0, 150, true);
  const line = { borderColor: color };
  if (!label) return <View style={[styles.cover, styles.frame, line]} />;

  const lineHeight = lineHeightOf(fontSize);
  const scale = labelFontSize / fontSize;
  const move = (from: number, to: number) =>
    raise.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  return (
    <View style={styles.cover} aria-hidden>
      <View style={[styles.frame, styles.start, line, { width: left - gapPadding }]} />
      <View style={[styles.gap, line, { maxWidth: `${scale * 100}%` }]}>
        <Animated.View
          style={[styles.lid, { backgroundColor: color, transform: [{ scaleX: move(1, 0) }] }]}
        />
        {/* Never seen: as wide as the raised label, it keeps the gap open. */}
        <Text
          style={[styles.label, styles.measure, { fontSize: labelFontSize }]}
          numberOfLines={1}
          allowFontScaling={allowFontScaling}
        >
          {label}
        </Text>
      </View>
      <View style={[styles.frame, styles.end, line]} />
      <Animated.View
        style={[
          styles.mover,
          { left, right, top, height: lineHeight },
          {
            transform: [{ translateY: move(0, -top - lineHeight / 2) }, { scale: move(1, scale) }],
          },
        ]}
      >
        <Text
          style={[
            styles.label,
            styles.whole,
            { fontSize, lineHeight },
            labelStyle,
            { color: labelColor },
          ]}
          numberOfLines={1}
          allowFontScaling={allowFontScaling}
        >
          {label}
        </Text>
      </Animated.View>
    </View>
  );
}

const lineWidth = 1;
const gapPadding = 4;

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    pointerEvents: 'none',
  },
  frame: { borderWidth: lineWidth, borderRadius: 6 },
  start: { borderRightWidth: 0, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  gap: { flexShrink: 1, paddingHorizontal: gapPadding, borderBottomWidth: lineWidth },
  end: {
    flexGrow: 1,
    minWidth: 10,
    borderLeftWidth: 0,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
  },
  lid: { position: 'absolute', top: 0, left: 0, right: 0, height: lineWidth },
  label: { fontFamily: Fonts.type.KRFont },
  // A single line is cut off at its own height, which the tails of some letters pass.
  whole: { flexShrink: 0, paddingBottom: 4 },
  measure: { opacity: 0 },
  mover: { position: 'absolute', transformOrigin: 'left center' },
});
