/*
 * Wraps the shared AddonsCard for business add-ons, filling its body with a price and its footer
 * with a user count. The recommended variant gets a strip on top and square upper corners to meet
 * it, and the expired one gets another text colour. The remaining card props pass through.
 */
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { AddonsCard, type AddonsCardProps } from '@/packages/myPlan/AddOnsCards/AddonsCard';
import { priceText } from '../shared/price';
import { cardShadowStyle } from '../styles';
import type { AddOn } from './addOnRecords';

export interface AddOnsCardProps extends Omit<
  AddonsCardProps<AddOn>,
  'renderCardBody' | 'renderAddOnsCardFooter'
> {
  /** A recommended card stands under a strip, and never shows its users. */
  isRecommended?: boolean;
  isExpired?: boolean;
  /**
   * Has no default here: when it is left out, the card shows no user count.
   */
  withUsers?: boolean;
  isCurrencyFirst?: boolean;
}

/** An add-on with its price. */
export function AddOnsCard({
  isRecommended,
  isExpired,
  withUsers,
  isCurrencyFirst,
  style,
  ...card
}: AddOnsCardProps) {
  // The defaults let an add-on without a price or users still be drawn. The empty unit also keeps
  // the word undefined out of the joined price text.
  const { price: { value, currency, unitOfMeasure = '' } = {}, users = [] } = card.item;
  const { textColorNine } = useTheme().colors;
  const faded = isExpired && { color: textColorNine };
  // Card props cannot replace the two render functions, which follow the spread, but they can
  // replace topTextStyle, which precedes it. The count text uses one key for 0 and 1 and another
  // from 2 on, so 3 users take soho_addons_users_count_format with 3 filled in.
  return (
    <>
      {isRecommended && (
        <View style={styles.strip}>
          <KRText i18nKey="soho_addons_recommended_for_you" style={styles.stripText} />
        </View>
      )}
      <AddonsCard
        topTextStyle={[styles.name, faded]}
        {...card}
        style={[isRecommended ? styles.recommended : cardShadowStyle, style]}
        renderCardBody={() => (
          <KRText style={[styles.price, faded]}>
            {priceText(value, { currency, isCurrencyFirst }) + unitOfMeasure}
          </KRText>
        )}
        renderAddOnsCardFooter={() =>
          withUsers &&
          !isRecommended && (
            <KRText
              i18nKey={
                users.length > 1
                  ? 'soho_addons_users_count_format'
                  : 'soho_addons_user_count_format'
              }
              placeHolders={[users.length]}
              style={[styles.users, faded]}
            />
          )
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderTopLeftRadius: 6.2,
    borderTopRightRadius: 6.2,
    backgroundColor: Colors.ocean,
  },
  stripText: { ...Fonts.type.bold, fontSize: 16, lineHeight: 20, color: Colors.white },
  recommended: {
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderWidth: 1,
    borderColor: Colors.ocean,
  },
  name: { fontSize: 20, lineHeight: 28 },
  price: { fontSize: 18, lineHeight: 28 },
  users: { fontSize: 14, lineHeight: 18, marginVertical: 5, marginLeft: 52 },
});
