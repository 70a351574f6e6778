/*
 * Lays out the add button, the preferred card and the other cards in one scrolling page. While
 * loading, both groups appear as placeholders whatever cards are given, and the page takes no
 * touches. After that a group appears only if it has a card, and the host's empty content only if
 * neither group does. Presses on cards travel up as card ids.
 */
import { useEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PaymentMethodsTrackingManager } from '@/packages/framework/analytics/trackingManagers';
import { testIds } from '../../testIds';
import type { CardId, MakePreferredProps, MethodCard } from './PaymentMethodCard';
import { AddNewCardButton, PaymentMethodsList, PreferredPaymentMethod } from './sections';

export interface PaymentMethodsProps<Id extends CardId = CardId> extends MakePreferredProps<Id> {
  isLoading?: boolean;
  preferredCard?: MethodCard<Id>;
  /** Shown as they come: leaving out the preferred card is up to the host. */
  cards?: MethodCard<Id>[];
  handleCardPress?: (id: Id) => void;
  onAddNewPaymentMethodPress?: () => void;
  renderEmptyCardsContent?: () => ReactNode;
  /** Leaves room for the tray below the cards. */
  withTray?: boolean;
}

/** A customer's saved cards. It keeps none of them: its host handles every press. */
export function PaymentMethods<Id extends CardId>(props: PaymentMethodsProps<Id>) {
  const { isLoading = false, preferredCard, cards = [], handleCardPress } = props;
  // Loading makes this and `showsOthers` true, which also keeps the empty content from appearing
  // before the cards have arrived.
  const showsPreferred = isLoading || !!preferredCard;
  const showsOthers = isLoading || cards.length > 0;

  // The empty dependency list ties the report to mounting, so later renders, such as the one that
  // ends loading, do not send it again.
  useEffect(() => PaymentMethodsTrackingManager.trackView(), []);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={isLoading && styles.untouchable}
      testID={testIds.PaymentMethodsView}
    >
      <View aria-busy={isLoading} style={[styles.page, props.withTray && styles.aboveTray]}>
        <View style={styles.add} testID={testIds.PaymentMethodsAddCardContainer}>
          <AddNewCardButton isLoading={isLoading} onPress={props.onAddNewPaymentMethodPress} />
        </View>
        {!showsPreferred && !showsOthers && props.renderEmptyCardsContent?.()}
        {showsPreferred && (
          <PreferredPaymentMethod
            preferredCard={preferredCard}
            isLoading={isLoading}
            onCardPress={() => preferredCard && handleCardPress?.(preferredCard.id)}
          />
        )}
        {showsOthers && (
          <PaymentMethodsList
            cards={cards}
            isLoading={isLoading}
            onCardPress={handleCardPress}
            onPressMakePreferred={props.onPressMakePreferred}
            makePreferredBtnStyle={props.makePreferredBtnStyle}
          />
        )}
      </View>
    </ScrollView>
  );
}

/**
 * `aboveTray` follows `page` in the style list, so its 145 replaces the bottom padding of 40 and
 * is not added to it.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 12, paddingTop: 24, paddingBottom: 40 },
  aboveTray: { paddingBottom: 145 },
  untouchable: { pointerEvents: 'none' },
  add: { marginBottom: 20 },
});
