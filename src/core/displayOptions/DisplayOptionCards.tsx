/*
 * Draws the display options as a row of cards that behave as one radio group. The list of options
 * is settled once, when the module loads, from the platform and its version. The cards hold no
 * state: the parent passes the selected option in and learns of a press through onPress, so a card
 * changes its look only when the parent renders again.
 */
import { Fragment } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { OptionsEnum, type DisplayOption } from './options';

/** Older Androids have no appearance of their own to follow. */
const isAutoMode = Platform.OS !== 'android' || Platform.Version >= 29;

/**
 * Keeps the order of the enum, which is the order of the cards. Android at API level 28 loses the
 * automatic card, level 29 and other platforms keep it.
 */
const options = Object.values(OptionsEnum).filter(
  (option) => isAutoMode || option !== OptionsEnum.auto,
);

interface DisplayOptionCardProps {
  /**
   * Serves both as the translation key of the text and as the testID, for example
   * display_options_mode_dark.
   */
  labelKey: string;
  selected: boolean;
  onPress: () => void;
}

/**
 * The one selected flag drives the checked state for screen readers, the background and the text
 * type, so these can't disagree.
 */
function DisplayOptionCard({ labelKey, selected, onPress }: DisplayOptionCardProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: selected ? colors.activeColor : colors.cardBackgroundColor },
      ]}
      testID={labelKey}
    >
      <KRText i18nKey={labelKey} type={selected ? 'secondary' : 'primary'} />
    </Touchable>
  );
}

interface DisplayOptionCardsProps {
  selected: DisplayOption;
  onPress: (option: DisplayOption) => void;
}

/** One card for each display option that this device offers. */
export function DisplayOptionCards({ selected, onPress }: DisplayOptionCardsProps) {
  const { colors } = useTheme();
  // A divider stands before each card but the first, so three cards have two dividers.
  const dividerStyle = [styles.divider, { backgroundColor: colors.divider }];
  return (
    <View accessibilityRole="radiogroup" style={styles.cards}>
      {options.map((option, index) => (
        <Fragment key={option}>
          {index > 0 && <View style={dividerStyle} />}
          <DisplayOptionCard
            labelKey={`display_options_mode_${option}`}
            selected={option === selected}
            onPress={() => onPress(option)}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', borderRadius: Metrics.cardRadius, overflow: 'hidden' },
  card: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  divider: { width: Metrics.horizontalLineHeight },
});
