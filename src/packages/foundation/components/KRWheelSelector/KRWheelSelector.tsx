/*
 * Lays out a column of pressable rows beside a currency and connects the ways of turning it to
 * `useWheel`. That hook owns the selected index: swipes reach it through the scroll props, while
 * presses, keys and screen reader actions call `turnTo`. The index comes back to style the rows
 * and to fill the spoken value, and a settled index is turned into its value for the caller. What
 * a screen reader meets is the outer view on phones and the scroll view in a browser.
 */
import type { ReactNode } from 'react';
import { Platform, Pressable, ScrollView, View, type ViewProps } from 'react-native';

import type { PictureOrKey } from '@/packages/foundation/images/toPicture';
import { onKeys } from '@/packages/foundation/services/onKeys';
import { snapsTo } from '@/packages/foundation/services/snapping';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { itemHeight, wheelStyles } from './styles';
import { useWheel } from './useWheel';
import { WheelRow, type WheelRowProps, type WheelValue } from './WheelRow';

export type { WheelValue };

interface KRWheelSelectorProps<Value extends WheelValue = WheelValue> {
  wheelValues: readonly Value[];
  /**
   * Read as the starting state only; a later change does not turn the wheel.
   */
  defaultSelectedIndex?: number;
  /** Makes the wheel one row high. */
  singleValue?: boolean;
  /**
   * Translated both where it is drawn and where it is spoken.
   */
  currency?: string;
  isCurrencyFirst?: boolean;
  /** Told each value that the wheel settles on, but not the one it starts at. */
  onValueChange?: (value: Value) => void;
  /**
   * Replaces what is inside a row; the press and the row's height stay with the wheel.
   */
  renderItem?: (row: WheelRowProps<Value>) => ReactNode;
  giftIcon?: PictureOrKey;
  currencyAccessibilityLabel?: string;
  /** What a screen reader calls the wheel: a catalogue key or a finished text. */
  accessibilityLabel?: string;
}

const isWeb = Platform.OS === 'web';
const adjustments = [{ name: 'increment' }, { name: 'decrement' }];

/** A browser needs the focus on what scrolls; to TalkBack each row would be a stop of its own. */
const listProps = (spoken: object): object =>
  Platform.select({
    web: { ...spoken, role: 'spinbutton', tabIndex: 0 },
    android: { importantForAccessibility: 'no-hide-descendants' },
    default: {},
  });

/** A wheel of amounts beside their currency. It turns by a swipe, a press on a row and the arrow keys. */
export function KRWheelSelector<Value extends WheelValue>({
  wheelValues,
  defaultSelectedIndex = 0,
  singleValue = false,
  currency = '',
  isCurrencyFirst = false,
  onValueChange,
  renderItem = (row) => <WheelRow {...row} />,
  giftIcon,
  currencyAccessibilityLabel,
  accessibilityLabel = 'spoken_amount',
}: KRWheelSelectorProps<Value>) {
  useCatalogueVersion();
  const styles = wheelStyles(useTheme());
  // The hook works with indexes alone and holds them within the number of rows.
  const { selected, turnTo, wheel, scrollProps } = useWheel(
    wheelValues.length,
    defaultSelectedIndex,
    (index) => {
      const value = wheelValues[index];
      // The index can lack a value: if the list becomes empty while row 2 is selected, the wheel
      // settles on 0, where there is nothing to tell.
      if (value) onValueChange?.(value);
    },
  );
  // Two empty rows above and below let the first and last amounts reach the middle, which makes
  // the wheel 50 + 2 * 100 = 250 high. It also puts row n in the middle at offset n * 50, the sum
  // that `useWheel` relies on.
  const margin = singleValue ? 0 : 2 * itemHeight;
  const snapping = snapsTo(itemHeight, 'y', margin);
  // May point past either end, as `turnTo` brings the index back into range.
  const turnBy = (rows: number) => () => turnTo(selected + rows);
  const spoken = {
    'aria-label': Translator.translate(accessibilityLabel),
    'aria-valuetext': `${wheelValues[selected]?.value ?? ''} ${Translator.translate(currency)}`,
  };
  const adjustable: ViewProps = {
    ...spoken,
    accessible: true,
    // As a role, "slider" would not let VoiceOver turn it.
    accessibilityRole: 'adjustable',
    accessibilityActions: adjustments,
    // An increment moves to the next row down the list; any other action counts as a decrement.
    onAccessibilityAction: ({ nativeEvent }) =>
      turnTo(selected + (nativeEvent.actionName === 'increment' ? 1 : -1)),
  };

  // The rows are neither accessible nor reachable by the tab key, so that the wheel is one stop
  // instead of one for each amount. `scrollProps` comes after the snapping props and wins where
  // both set the same name.
  return (
    <View
      style={[styles.container, isCurrencyFirst && styles.currencyFirst]}
      {...(!isWeb && adjustable)}
    >
      <ScrollView
        ref={wheel}
        {...listProps(spoken)}
        {...onKeys({
          ArrowUp: turnBy(-1),
          ArrowDown: turnBy(1),
          Home: () => turnTo(0),
          // Gives -1 for an empty wheel, which `turnTo` raises to 0.
          End: () => turnTo(wheelValues.length - 1),
        })}
        {...snapping.props}
        {...scrollProps}
        nestedScrollEnabled
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={[styles.values, snapping.listStyle, { height: itemHeight + 2 * margin }]}
        contentContainerStyle={{ paddingVertical: margin }}
        testID={testIds.wheel}
      >
        {wheelValues.map((data, index) => (
          <Pressable
            key={index}
            accessible={false}
            tabIndex={-1}
            onPress={() => turnTo(index)}
            style={[styles.row, snapping.itemStyle]}
          >
            {renderItem({ data, index, selectedIndex: selected, singleValue, giftIcon })}
          </Pressable>
        ))}
      </ScrollView>
      <View
        style={[styles.currencyBox, (!singleValue || isCurrencyFirst) && styles.wideCurrencyBox]}
      >
        <KRText
          i18nKey={currency}
          accessibilityLabel={currencyAccessibilityLabel}
          style={[styles.currency, isCurrencyFirst && styles.leadingCurrency]}
        />
      </View>
    </View>
  );
}
