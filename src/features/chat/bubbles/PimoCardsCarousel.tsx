/*
 * Shows cards in a sideways scrolling row that snaps card by card, with a row of dots below. The
 * scroll offset divided by the page width gives the active index, which is the one piece of state
 * and colours the dots. Each card stacks an optional picture, its titles and its buttons, and
 * passes the surroundings of the chat on to those that can be pressed.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { Colors, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { snapsTo } from '@/packages/foundation/services/snapping';
import type { BubbleCard } from '../conversation/bubbleItems';
import { GtpButton } from './GtpButton';
import { bubbleStyles, useChatWidth } from './styles';
import type { ChatSurroundings } from './surroundings';
import { useChatAction } from './usePimoLink';

const PimoCardTitle = ({ title, subtitle }: BubbleCard) => (
  <View style={styles.titles} testID="pimo-carousel-card">
    <KRGText biggerText>{title}</KRGText>
    {!!subtitle && <KRGText pimoMessage>{subtitle}</KRGText>}
  </View>
);

/**
 * The title labels the picture for a screen reader. Without a tap value there is nothing to open
 * or post, so the press is disabled while the picture still shows.
 */
function PimoCardImageAction({ card, hidePimoModal }: ChatSurroundings & { card: BubbleCard }) {
  const { picture } = bubbleStyles(useTheme());
  const press = useChatAction(card.tap, hidePimoModal);
  return (
    <Touchable
      role="button"
      aria-label={card.title}
      disabled={!card.tap.value}
      onPress={press}
      testID="pimo-carousel-card-image-action"
    >
      <Image
        source={{ uri: card.imageUrl }}
        resizeMode="contain"
        style={[picture, styles.picture]}
      />
    </Touchable>
  );
}

/**
 * Takes the colour of the inactive dots from the theme and marks the active one in red. An index
 * outside the range simply leaves no dot active.
 */
function PimoCarouselDots(props: { dotsLength: number; activeDotIndex: number }) {
  const { selectionColor } = useTheme().colors.textInput.default;
  return (
    <View style={styles.dots}>
      {Array.from({ length: props.dotsLength }, (_, index) => {
        const isActive = index === props.activeDotIndex;
        return (
          <View
            key={index}
            style={[styles.dot, { backgroundColor: isActive ? Colors.krRed : selectionColor }]}
            testID={isActive ? 'pimo-carousel-active-dot' : `pimo-carousel-inactive-dot-${index}`}
          />
        );
      })}
    </View>
  );
}

/** Cards side by side, all as high as the highest. */
export function PimoCardsCarousel({ cards, ...chat }: ChatSurroundings & { cards: BubbleCard[] }) {
  const { raised } = bubbleStyles(useTheme());
  const [active, setActive] = useState(0);
  const width = useChatWidth();
  // Narrower than the chat, so that the neighbouring cards peek in at the sides. For a chat width
  // of 400 a page is 340, the inset 30 and the card itself 320.
  const page = 0.85 * width;
  // The same space before the first and after the last page lets both of them rest in the middle.
  const inset = (width - page) / 2;
  const snapping = snapsTo(page, 'x', inset);

  // Rounding moves the dot at the halfway point: with pages of 340, an offset of 169 gives index 0
  // and 170 gives index 1. The throttle limits scroll events to about one in 50 ms, and an
  // unchanged index causes no new render of the cards.
  return (
    <View>
      <ScrollView
        horizontal
        {...snapping.props}
        style={snapping.listStyle}
        contentContainerStyle={[styles.row, { paddingHorizontal: inset }]}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / page))}
        testID="pimo-carousel"
      >
        {cards.map((card, index) => (
          <View key={index} style={[styles.page, snapping.itemStyle, { width: page }]}>
            <View style={[raised, styles.card, { width: 0.8 * width }]}>
              {!!card.imageUrl && <PimoCardImageAction card={card} {...chat} />}
              <PimoCardTitle {...card} />
              {card.buttons.map((button, position) => (
                <GtpButton key={position} button={button} {...chat} />
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      <PimoCarouselDots dotsLength={cards.length} activeDotIndex={active} />
    </View>
  );
}

/**
 * Equal heights come from the default stretching: the row stretches its pages, and each page,
 * being a row as well, stretches its card. The titles then grow into the spare height, which lines
 * the buttons up along the lower edge.
 */
const styles = StyleSheet.create({
  // Room for the shadows, which a scroll view cuts off.
  row: { paddingVertical: 6 },
  page: { flexDirection: 'row', justifyContent: 'center' },
  card: { padding: 12, gap: 8, borderRadius: 10 },
  picture: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  titles: { flexGrow: 1, marginBottom: 8 },
  dots: { flexDirection: 'row', justifyContent: 'center', paddingTop: 6 },
  dot: { width: 7, height: 7, borderRadius: 3.5, marginHorizontal: 2 },
});
