/*
 * Lays options out as a horizontal radio group and keeps the selected index itself;
 * `initialSelectedIndex` only seeds it. Presses and keys both go through `select`, which stores
 * the index and then tells the caller, while keys move the focus as well. The first layout that
 * has a width may scroll the selected option towards the middle.
 */
import { cloneElement, useRef, useState, type ReactElement } from 'react';
import {
  ScrollView,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useFocusList } from '@/packages/foundation/hooks/useFocusList';
import { onKeys } from '@/packages/foundation/services/onKeys';
import { snapsTo } from '@/packages/foundation/services/snapping';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { CircularItem, type CircularItemProps } from './CircularItem';
import { DefaultItem } from './DefaultItem';
import { rowInset, selectionStyles } from './styles';

export { CircularItem, DefaultItem };

type SelectionOption = string | number | { title: string; subTitle?: string };

interface HorizontalSelectionListProps<Option extends SelectionOption> {
  title?: string;
  options: readonly Option[];
  /** Copied for each option in place of the box, such as `<CircularItem />`. */
  customItem?: ReactElement<CircularItemProps>;
  /**
   * The full step from one item to the next, margins included, which snapping and the initial
   * scroll both count in. The 49 for custom items is a circle of 42 with 3.5 on either side.
   */
  itemWidth?: number;
  /** An index of no option selects nothing. */
  initialSelectedIndex?: number;
  withInitialScrollToIndex?: boolean;
  scrollToIndexViewOffset?: number;
  onSelectOption?: (index: number, option: Option) => void;
  containerStyle?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  itemContainerStyle?: StyleProp<ViewStyle>;
  activeTitleStyle?: StyleProp<TextStyle>;
  inActiveTitleStyle?: StyleProp<TextStyle>;
}

/**
 * Brings options to one shape: a plain string or number becomes a title without a subtitle.
 */
const textsOf = (option: SelectionOption) =>
  typeof option === 'object' ? option : { title: option, subTitle: undefined };

/** A row of choices that scrolls sideways, of which one is selected. */
export function HorizontalSelectionList<Option extends SelectionOption>({
  title,
  options,
  customItem,
  itemWidth = customItem ? 49 : 106,
  initialSelectedIndex = -1,
  scrollToIndexViewOffset = 0,
  ...props
}: HorizontalSelectionListProps<Option>) {
  useCatalogueVersion();
  const styles = selectionStyles(useTheme());
  const [selected, setSelected] = useState(initialSelectedIndex);
  const list = useRef<ScrollView>(null);
  const items = useFocusList();
  const wasLaidOut = useRef(false);
  const snapping = snapsTo(itemWidth, 'x', rowInset);
  // The row is one stop of the tab key; the arrows move within it.
  const tabStop = selected in options ? selected : 0;

  // An index outside the options is ignored, so an arrow key at either end neither selects nor
  // reports. Selecting the current option again does report it again.
  function select(index: number) {
    const option = options[index];
    if (option === undefined) return;
    setSelected(index);
    props.onSelectOption?.(index, option);
  }

  // Selection follows the focus, so a key that reaches an option also reports it. With nothing
  // selected the count starts at 0, and the right arrow goes to index 1.
  const moveTo = (index: number) => () => {
    select(index);
    items.focus(index);
  };

  function showSelected({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A layout without a width must not use up the one chance to scroll, and later layouts must
    // not undo the user's own scrolling.
    if (wasLaidOut.current || layout.width === 0) return;
    wasLaidOut.current = true;
    if (!props.withInitialScrollToIndex) return;
    // Counts the whole items that fit to the left of a centred one: a width of 375 with items of
    // 49 gives floor(326 / 2 / 49) = 3. Rounding down keeps `x` a multiple of the item width,
    // unless a view offset is given.
    const itemsBefore = Math.floor((layout.width - itemWidth) / 2 / itemWidth);
    const x = (tabStop - itemsBefore) * itemWidth - scrollToIndexViewOffset;
    list.current?.scrollTo({ x: Math.max(0, x), animated: false });
  }

  function item(option: Option, index: number) {
    const texts = textsOf(option);
    const isActive = index === selected;
    // Both kinds of item get these, so a custom one has to pass `ref`, `tabIndex` and `onPress` on
    // to something that can be focused and pressed.
    const shared = {
      ref: items.refOf(index),
      isActive,
      tabIndex: index === tabStop ? (0 as const) : (-1 as const),
      onPress: () => select(index),
    };
    // Cloning lays the shared props over those of the given element: it can bring its own
    // `localize`, but its own `onPress` would be replaced. The item and title styles of the list
    // apply to boxes only.
    return customItem ? (
      cloneElement(customItem, { ...shared, option: texts.title, index })
    ) : (
      <DefaultItem
        {...shared}
        title={texts.title}
        subTitle={texts.subTitle}
        containerStyle={props.itemContainerStyle}
        titleTextStyle={isActive ? props.activeTitleStyle : props.inActiveTitleStyle}
      />
    );
  }

  // Items are keyed by index, so the same option may occur twice.
  return (
    <View style={props.containerStyle}>
      {!!title && <KRText i18nKey={title} style={styles.title} />}
      <ScrollView
        ref={list}
        horizontal
        role="radiogroup"
        accessibilityLabel={title && Translator.translate(title)}
        showsHorizontalScrollIndicator={false}
        onLayout={showSelected}
        {...snapping.props}
        {...onKeys({
          ArrowLeft: moveTo(tabStop - 1),
          ArrowRight: moveTo(tabStop + 1),
          Home: moveTo(0),
          End: moveTo(options.length - 1),
        })}
        style={[styles.list, snapping.listStyle, props.listStyle]}
        contentContainerStyle={[styles.row, props.contentContainerStyle]}
      >
        {options.map((option, index) => (
          <View key={index} style={[{ width: itemWidth }, snapping.itemStyle]}>
            {item(option, index)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
