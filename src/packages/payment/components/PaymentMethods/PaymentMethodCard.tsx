/*
 * Draws one saved card as a picture of a bank card, a shimmer while loading, or nothing when the
 * card has no id or no last four digits. Loading is tested first, so a placeholder needs no card.
 * The picture is one press target and the optional button to make the card preferred stands below
 * and outside it, so the two presses stay apart. Both are handed to the host through callbacks,
 * and no state is kept here.
 */
import {
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Images } from '@/packages/foundation/featureTheme/images';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../../testIds';

/**
 * The components are generic over this type, so a host that passes numeric ids gets numbers back
 * in its callbacks, not the wider union.
 */
export type CardId = string | number;

export interface MethodCard<Id extends CardId = CardId> {
  id: Id;
  cardName?: string;
  lastFourDigits: string;
  expiry: string;
  /**
   * Without a string here the brand picture is left out as well, even if `icon` is set, because
   * both are drawn in the same branch.
   */
  nameOnCard?: string;
  /** With one, the card shows its brand. */
  icon?: unknown;
}

export interface MakePreferredProps<Id extends CardId> {
  onPressMakePreferred?: (id: Id) => void;
  /**
   * `parent` styles the row around the button, `container` the button and `text` its label. Each
   * is laid over the built-in style, so it needs to hold only what differs.
   */
  makePreferredBtnStyle?: {
    parent?: StyleProp<ViewStyle>;
    container?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
  };
}

interface PaymentMethodCardProps<Id extends CardId> extends MakePreferredProps<Id> {
  card?: MethodCard<Id>;
  isLoading?: boolean;
  onCardPress?: () => void;
  showMakePreferred?: boolean;
  cardTestID?: string;
}

/**
 * The second bar has the height and corner radius of `styles.card`, so the placeholder takes about
 * the same room as the card that replaces it.
 */
export const paymentCardLoadingConfig: ShimmerLoadingConfig = [
  { main: bar('40%', 20) },
  { main: bar('100%', 240, { marginTop: 15, borderRadius: 10 }) },
];

/** A card can be shown if it can be told from the others, by the host and by the user. */
export const isValidPaymentMethodCard = <Id extends CardId>(
  card?: Partial<MethodCard<Id>>,
): card is MethodCard<Id> => card?.id !== undefined && !!card.lastFourDigits;

/** A saved card, drawn as the card itself. */
export function PaymentMethodCard<Id extends CardId>({
  card,
  makePreferredBtnStyle: own = {},
  ...props
}: PaymentMethodCardProps<Id>) {
  // Both hooks stand above the early returns, because React needs the same hooks to run in the
  // same order on every render, loading or not.
  const { colors } = useTheme();
  // Sets the size of the card number, capped at a width of 430: a window 390 wide gives 390 / 12 =
  // 32.5, and any window from 430 upwards gives about 35.8.
  const { width } = useWindowDimensions();

  if (props.isLoading) {
    return (
      <View style={styles.column} testID={testIds.PaymentMethodCardLoading}>
        <Shimmer config={paymentCardLoadingConfig} />
      </View>
    );
  }
  // Narrows `card` to a full `MethodCard` for the code below. The id is compared with undefined,
  // so an id of 0 still counts, while an empty `lastFourDigits` does not.
  if (!isValidPaymentMethodCard(card)) return null;

  // `cardName` is passed on as a text key, whereas the digits, the expiry and the holder's name
  // are set with `localize={false}` and so appear as they come.
  const { cardName, lastFourDigits, expiry, nameOnCard } = card;
  return (
    <View style={styles.column} testID={testIds.PaymentMethodCardContainer}>
      {typeof cardName === 'string' && (
        <KRText i18nKey={cardName} style={[styles.name, { color: colors.textColorTwo }]} />
      )}
      <Touchable
        role="button"
        aria-label={Translator.translate('payment_card_spoken', [lastFourDigits, expiry])}
        onPress={() => props.onCardPress?.()}
        style={styles.card}
        testID={props.cardTestID}
      >
        <Image
          source={Images.payment_method_card as ImageSourcePropType}
          resizeMode="cover"
          style={styles.ground}
        />
        <View style={styles.ends}>
          <Icon name={Images.payment_card_chip} style={styles.chip} />
          <Icon name={Images.payment_visa_pay} style={styles.wallet} />
        </View>
        <FittedText
          type="primaryWhite"
          localize={false}
          i18nKey={`****  ****  **** ${lastFourDigits}`}
          style={{ fontSize: Math.min(width, 430) / 12 }}
        />
        <View style={styles.expiry}>
          <KRText type="primaryWhite" i18nKey="payment_expiry_date" style={styles.expiryLabel} />
          <KRText type="primaryWhite" localize={false} i18nKey={expiry} style={styles.date} />
        </View>
        <View style={[styles.ends, styles.holderRow]}>
          {typeof nameOnCard === 'string' && (
            <>
              <KRText
                type="primaryWhite"
                localize={false}
                i18nKey={nameOnCard}
                numberOfLines={2}
                style={styles.holder}
              />
              {!!card.icon && <Icon name={Images.payment_visa} style={styles.brand} />}
            </>
          )}
        </View>
      </Touchable>
      {props.showMakePreferred && (
        <View style={[styles.action, own.parent]}>
          <KRButton
            type="quaternary"
            title="payment_make_payment_method_preferred"
            onPress={() => props.onPressMakePreferred?.(card.id)}
            slop={3}
            style={[styles.button, own.container]}
            textStyle={[styles.buttonText, own.text]}
            testID={testIds.MakePreferred}
          />
        </View>
      )}
    </View>
  );
}

/**
 * `ground` is placed absolutely, so it takes no part in the card's `space-between`, and as the
 * first child it lies under the rest. Its height of 240 and radius of 10 repeat those of `card`,
 * so the two have to change together. `holderRow` is as high as `brand`, which keeps the rows
 * above in place when there is no name or brand to show.
 */
const styles = StyleSheet.create({
  column: { marginVertical: 10 },
  name: { fontSize: 18, marginBottom: 15 },
  card: {
    height: 240,
    borderRadius: 10,
    padding: 13,
    justifyContent: 'space-between',
    boxShadow: `0 2px 8px ${Colors.linegrey}`,
  },
  ground: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    width: 'auto',
    height: 240,
    borderRadius: 10,
  },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chip: { width: 70, height: 60 },
  wallet: { width: 74, height: 31 },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  expiryLabel: { width: 42, fontSize: 7.5, textTransform: 'uppercase' },
  date: { fontSize: 15, textTransform: 'uppercase' },
  holderRow: { height: 45 },
  holder: { flexShrink: 1, fontSize: 16, textTransform: 'uppercase' },
  brand: { width: 95, height: 45 },
  action: { alignItems: 'flex-end', marginTop: 20 },
  button: { minWidth: 163, height: 39 },
  buttonText: { fontSize: 18, letterSpacing: 0.09 },
});
