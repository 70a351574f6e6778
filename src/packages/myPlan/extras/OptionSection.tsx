/*
 * Lays out a titled group of Option tiles, of which the one at the given position is marked. Up to
 * three tiles share the width of a row; more go into a horizontal list that scrolls to the chosen
 * one. The choice itself belongs to the parent, which gets the pressed index through onSelect and
 * passes back a position.
 */
import { useRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { Option } from './Option';
import type { ExtrasOption } from './records';

interface OptionSectionProps {
  /** Catalogue key. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  options: ExtrasOption[];
  /** Counted from 1. */
  position: number;
  onSelect?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  testIDs: Record<'section' | 'title' | 'row' | 'list', string>;
}

const sideSpace = 16;
/**
 * Tiles in the scrolling list stop growing beyond this window width.
 */
const widestSheet = 600;
/** By the number of tiles in a row; more of them scroll. */
const widths = { 1: '100%', 2: '47%', 3: '31%' } as const;

/** A title and the tiles of which one is chosen. */
export function OptionSection({
  title = '',
  options,
  position,
  testIDs,
  ...props
}: OptionSectionProps) {
  const color = useTheme().colors.headerTitleColor;
  const sheetWidth = Math.min(useWindowDimensions().width, widestSheet);
  const list = useRef<ScrollView>(null);
  const scrolls = options.length > 3;
  // In numbers, because the scroll offset is computed from them. A window of 400 gives tiles of
  // 106.8 and a gap of 6; one of 800 counts as 600 and gives 160.2 and 9.
  const [tileWidth, gap] = [0.267 * sheetWidth, 0.015 * sheetWidth];
  // Translated here because a screen reader reads the label out as it stands, and a bare key would
  // be heard.
  const group = { role: 'radiogroup', accessibilityLabel: Translator.translate(title) } as const;

  // A position of -1 matches no index and marks nothing. The lookup in widths is reached only with
  // one to three options, as longer lists take tileWidth.
  const tiles = options.map((option, index) => (
    <Option
      key={index}
      mainTitle={option.title}
      subTitle={option.subTitle}
      isActive={index + 1 === position}
      index={index}
      selectOption={props.onSelect}
      containerStyle={{
        width: scrolls ? tileWidth : widths[options.length as keyof typeof widths],
      }}
    />
  ));

  // A choice that was made earlier comes back in view.
  const showChosen = () =>
    list.current?.scrollTo({ x: Math.max(0, position - 1) * (tileWidth + gap), animated: false });

  // Scrolling waits for onContentSizeChange, since before layout there is nothing to scroll over.
  // Position 4 in a window of 400 scrolls to 3 * 112.8 = 338.4, and -1 to 0. With no options only
  // the title is drawn.
  return (
    <View style={props.style} testID={testIDs.section}>
      <KRText
        role="heading"
        i18nKey={title}
        style={[styles.title, { color }, props.titleStyle]}
        testID={testIDs.title}
      />
      {scrolls ? (
        <ScrollView
          ref={list}
          {...group}
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          onContentSizeChange={showChosen}
          contentContainerStyle={[styles.tiles, { gap }]}
          testID={testIDs.list}
        >
          {tiles}
        </ScrollView>
      ) : (
        options.length > 0 && (
          <View {...group} style={[styles.tiles, styles.spread]} testID={testIDs.row}>
            {tiles}
          </View>
        )
      )}
    </View>
  );
}

/**
 * The percentages in widths leave the gaps to space-between: three tiles take 93% and two take 94%
 * of the row.
 */
const styles = StyleSheet.create({
  title: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 24,
    lineHeight: 30,
    paddingHorizontal: sideSpace,
    marginTop: 24,
    marginBottom: 12,
  },
  tiles: { flexDirection: 'row', paddingHorizontal: sideSpace },
  spread: { justifyContent: 'space-between' },
});
