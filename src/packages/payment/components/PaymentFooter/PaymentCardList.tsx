/*
 * Lays out a sideways-scrolling row: the tile for adding a card, then the saved cards as a radio
 * group. The chosen card is worked out from `defaultPayment` on each render, and a press gives the
 * full record back to the host, which has to pass a new `defaultPayment` for the mark to move.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Translator } from '@/packages/foundation/services/translator';
import type { SavedCard } from '../../records';
import { sideMargin } from '../../styles';
import { testIds } from '../../testIds';
import { AddCard } from './AddCard';
import { PaymentCard } from './PaymentCard';

interface PaymentCardListProps<Card extends SavedCard> {
  cards?: Card[];
  defaultPayment?: SavedCard;
  onSelectDefaultCard?: (card: Card) => void;
  onAddCard?: () => void;
}

/**
 * A card counts as the chosen one when all four of these match; its id is not compared.
 */
const marks = ['lastFourDigits', 'expiry', 'brand', 'cardName'] as const;

/** All cards side by side, after the tile for a new one. */
export function PaymentCardList<Card extends SavedCard>({
  cards = [],
  defaultPayment,
  onSelectDefaultCard,
  onAddCard,
}: PaymentCardListProps<Card>) {
  // Takes the first match, so of two identical cards one is marked; with no match it is -1 and
  // none is.
  const chosen = cards.findIndex((card) =>
    marks.every((mark) => card[mark] === defaultPayment?.[mark]),
  );
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      testID={testIds.PaymentCardList}
    >
      <AddCard onPress={onAddCard} containerStyle={styles.add} />
      <View
        role="radiogroup"
        aria-label={Translator.translate('top_up_quick_action_payment_method_title')}
        style={styles.cards}
      >
        {cards.map((card, index) => (
          <PaymentCard
            {...card}
            key={index}
            isDefault={false}
            isSelected={index === chosen}
            onPress={() => onSelectDefaultCard?.(card)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The last card brings a right margin of 10, so the row's padding is 10 less and the end gap
 * equals `sideMargin`.
 */
const styles = StyleSheet.create({
  row: { paddingLeft: sideMargin, paddingRight: sideMargin - 10 },
  cards: { flexDirection: 'row' },
  add: { width: 112, height: 'auto', minHeight: 90, marginRight: 10, marginBottom: 17 },
});
