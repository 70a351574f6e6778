/*
 * Draws one account as a radio button in a row: its initial in a circle, its name, what the user
 * is to it, and a tick when it is chosen. The row keeps no choice of its own; a press only calls
 * onPress, and the tick follows isSelected on the next render. An empty name puts a shimmer where
 * the circle and the name would be, while the row can still be pressed.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';

interface SwitchAccountItemProps {
  /** A text or a catalogue key; empty while it is not known yet. */
  name: string;
  /** Catalogue key of what the user is to the account. */
  level: string;
  isSelected?: boolean;
  onPress: () => void;
}

/**
 * The full width here is that of the name column, which takes what the level and the tick leave
 * free.
 */
const nameLoading: ShimmerLoadingConfig = [{ main: bar('100%', 20) }];

export function SwitchAccountItem({
  name,
  level,
  isSelected = false,
  onPress,
}: SwitchAccountItemProps) {
  const { colors } = useTheme();
  const { icCircleTickGreen } = useThemeImages();
  // Translated before the initial is taken, so that the circle shows the first letter of the text
  // beside it and not that of a catalogue key.
  const shownName = Translator.translate(name);

  // The test id holds the name as it was passed, not its translation, so it stays the same in
  // every language. It changes once a name that was empty becomes known.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      testID={`SwitchAccountItem-${name}`}
      style={[styles.row, { borderBottomColor: colors.divider }]}
    >
      {name ? (
        <>
          <View style={[styles.circle, { borderColor: colors.borderColorFive }]}>
            <KRGText smaller bold aria-hidden>
              {shownName.charAt(0)}
            </KRGText>
          </View>
          <KRGText regular numberOfLines={2} style={styles.name}>
            {shownName}
          </KRGText>
        </>
      ) : (
        <View style={styles.name}>
          <Shimmer config={nameLoading} />
        </View>
      )}
      <KRGText smaller i18nKey={level} color={colors.textColorLight} />
      <View style={styles.tick}>{isSelected && <Icon name={icCircleTickGreen} size={TICK} />}</View>
    </Touchable>
  );
}

/**
 * The tick's column has this width also in rows without a tick, so the level texts end at the same
 * place whichever row is chosen.
 */
const TICK = Metrics.icons.small;
const CIRCLE = 32;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    minHeight: 56,
    borderBottomWidth: 1,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { flex: 1 },
  tick: { width: TICK },
});
