/*
 * Shows how a payment will be made, in one of three states derived from the props. An open list
 * gives the row of all cards; a closed one gives the wide card with an edit button, or the tile
 * for a first card when there are none. Pressing edit asks the host to open the list, and choosing
 * a card reports it; the view changes once the host passes new props. `PaymentFooter` embeds this
 * section and passes its own props through.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import type { SavedCard } from '../../records';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import { AddCard } from './AddCard';
import { PaymentCard } from './PaymentCard';
import { PaymentCardList } from './PaymentCardList';

/**
 * Generic over the card type, so `onSelectDefaultCard` gives the host back its own record with any
 * extra fields, such as an id.
 */
export interface PaymentMethodProps<Card extends SavedCard = SavedCard> {
  title?: string;
  /** The picture beside "Edit". */
  icon?: PictureOrKey;
  /** The card that will be charged. */
  defaultPayment?: SavedCard;
  /**
   * Absent and empty are treated alike.
   */
  paymentCards?: Card[];
  /**
   * Owned by the host. When it is true the list is drawn even with no cards, and then holds just
   * the tile for adding one.
   */
  isCardListOpend?: boolean;
  onOpenCardList?: () => void;
  onSelectDefaultCard?: (card: Card) => void;
  /**
   * Shared by the tile inside the open list and the one shown when there are no cards.
   */
  onAddCard?: () => void;
  /** Another way to pay, offered below the open or the empty list. */
  renderExtraCard?: (list: { isCardListOpend: boolean; isEmptyCardsList: boolean }) => ReactNode;
  /** Test ids of the title, the picture beside "Edit" and the card. */
  paymentMethodAccessibilityLabel?: string;
  paymentEditIconAccessibilityLabel?: string;
  paymentVisaInfoAccessibilityLabel?: string;
  footerStyle?: StyleProp<ViewStyle>;
  titleAndIconContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Styles the picture beside the edit text, not the card's logo.
   */
  iconStyle?: StyleProp<ViewStyle>;
}

/** The card that will be charged, the list to choose another from, or the way to a first one. */
export function PaymentMethod<Card extends SavedCard>(props: PaymentMethodProps<Card>) {
  const {
    paymentCards = [],
    defaultPayment,
    isCardListOpend = false,
    onAddCard,
    icon = 'edit_pen',
  } = props;
  const common = useCommonStyles();
  const { name, colors } = useTheme();
  const isEmptyCardsList = paymentCards.length === 0;
  // True in the one state with something to edit: closed with cards. It also decides the extra way
  // to pay, which shows in the other states, so the edit button and `renderExtraCard` do not
  // appear together. For example, two cards and a closed list give the button; opening the list
  // swaps it for the extra content.
  const showsCard = !isCardListOpend && !isEmptyCardsList;

  // The header and the single card sit inside the common inset, but the open list does not, so
  // that its cards can scroll to the screen's edges; it brings its own side padding.
  return (
    <View style={[styles.section, props.footerStyle]}>
      <View style={[common.inset, common.row, styles.header, props.titleAndIconContainerStyle]}>
        <KRText
          role="heading"
          i18nKey={props.title ?? 'top_up_quick_action_payment_method_title'}
          style={[common.heading, common.grow, props.titleStyle]}
          testID={props.paymentMethodAccessibilityLabel}
        />
        {showsCard && (
          <Touchable
            role="button"
            slop={11}
            onPress={() => props.onOpenCardList?.()}
            style={[common.row, styles.edit]}
            testID={testIds.PaymentMethodEdit}
          >
            <KRText
              i18nKey="top_up_quick_action_edit"
              style={[common.text, { color: colors.editText }]}
            />
            <Icon
              name={toPicture(icon, getThemeImages(name))}
              size={18}
              style={props.iconStyle}
              testID={props.paymentEditIconAccessibilityLabel}
            />
          </Touchable>
        )}
      </View>
      {isCardListOpend ? (
        <PaymentCardList
          cards={paymentCards}
          defaultPayment={defaultPayment}
          onAddCard={onAddCard}
          onSelectDefaultCard={props.onSelectDefaultCard}
        />
      ) : (
        <View style={common.inset}>
          {isEmptyCardsList ? (
            <AddCard onPress={onAddCard} containerStyle={styles.spaced} />
          ) : (
            <PaymentCard
              {...defaultPayment}
              isDefault
              testID={props.paymentVisaInfoAccessibilityLabel}
            />
          )}
        </View>
      )}
      {!showsCard && props.renderExtraCard && (
        <View style={[common.inset, styles.spaced]}>
          {props.renderExtraCard({ isCardListOpend, isEmptyCardsList })}
        </View>
      )}
      <View style={[common.inset, common.divider]} />
    </View>
  );
}

/**
 * `spaced` repeats the bottom margin of 17 that a payment card has, so the gap below stays the
 * same whether the tile or the card is drawn.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 20 },
  header: { marginBottom: 14 },
  edit: { gap: 6 },
  spaced: { marginBottom: 17 },
});
