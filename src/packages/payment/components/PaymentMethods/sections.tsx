/*
 * Supplies the parts of the saved cards page: the add button, the preferred card and the list of
 * the others. Both card groups use the same heading and the same card component, but only cards in
 * the list get the button that makes them preferred. Each part draws a placeholder while
 * `isLoading` is set. None keeps state: a press in the list goes up with the card's id, and one on
 * the preferred card without it.
 */
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../../testIds';
import {
  PaymentMethodCard,
  type CardId,
  type MakePreferredProps,
  type MethodCard,
} from './PaymentMethodCard';

/** The heading of a group of cards. */
export function SectionTitle({ title }: { title: string }) {
  const color = useTheme().colors.sectionHeaderTextColor;
  return (
    <KRText
      role="heading"
      i18nKey={title}
      style={[styles.title, { color }]}
      testID={testIds.SectionTitle}
    />
  );
}

export const addNewCardLoadingConfig: ShimmerLoadingConfig = [{ main: bar('100%', 44) }];

/**
 * While loading there is no button at all, so `onPress` cannot be reached. Otherwise it is called
 * without arguments, whatever the button passes to its handler.
 */
export const AddNewCardButton = ({
  isLoading,
  onPress,
}: {
  isLoading?: boolean;
  onPress?: () => void;
}) =>
  isLoading ? (
    <Shimmer config={addNewCardLoadingConfig} />
  ) : (
    <KRButton
      title="payment_add_new_payment_method"
      onPress={() => onPress?.()}
      testID={testIds.AddNewCardBtn}
    />
  );

interface PreferredPaymentMethodProps {
  /**
   * Can be left out while loading. Without it at other times the heading and the divider are still
   * drawn with nothing between them, so the caller decides whether the section appears.
   */
  preferredCard?: MethodCard;
  onCardPress?: () => void;
  isLoading?: boolean;
}

/** The card that is charged unless the user says otherwise. */
export function PreferredPaymentMethod({
  preferredCard,
  onCardPress,
  isLoading,
}: PreferredPaymentMethodProps) {
  const backgroundColor = useTheme().colors.dividerThree;
  return (
    <View testID={testIds.PreferredPaymentCard}>
      <SectionTitle title="payment_preferred_payment_methods" />
      <PaymentMethodCard
        card={preferredCard}
        isLoading={isLoading}
        onCardPress={onCardPress}
        cardTestID={testIds.PreferedCardID}
      />
      <View
        style={[styles.divider, { backgroundColor }]}
        testID={testIds.PreferredPaymentMethodDivider}
      />
    </View>
  );
}

/**
 * The two inherited props are gathered in `button` and spread onto each card. The card's id serves
 * as the React key, so ids have to be unique within the list. While loading, one placeholder
 * stands for the whole list, however many cards are given.
 */
interface PaymentMethodsListProps<Id extends CardId> extends MakePreferredProps<Id> {
  cards?: MethodCard<Id>[];
  onCardPress?: (id: Id) => void;
  isLoading?: boolean;
}

/** The other cards, each of which can be made the preferred one. */
export const PaymentMethodsList = <Id extends CardId>({
  cards = [],
  onCardPress,
  isLoading,
  ...button
}: PaymentMethodsListProps<Id>) => (
  <View testID={testIds.PaymentMethodListOtherCards}>
    <SectionTitle title="payment_other_payment_methods" />
    {isLoading ? (
      <PaymentMethodCard isLoading />
    ) : (
      cards.map((card) => (
        <PaymentMethodCard
          key={card.id}
          {...button}
          card={card}
          showMakePreferred
          onCardPress={() => onCardPress?.(card.id)}
        />
      ))
    )}
  </View>
);

/**
 * The bold font is spread first, so the size of 24 holds even if the font brings a size of its
 * own.
 */
const styles = StyleSheet.create({
  title: { ...Fonts.type.bold, fontSize: 24, marginVertical: 20 },
  divider: { height: 1, marginTop: 14 },
});
