/*
 * Shows what a plan costs, with a second price struck through beside it and a badge for the length
 * of a discount. The prices are picked by type from one list, and the first alteration of the
 * recurring price decides which of them is paid. A price that is not found is left out, while the
 * payment period is shown regardless.
 */
import { StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { Colors, Fonts, useTheme } from '@/core/theme';
import {
  getPriceValueFromTypeWithTax,
  type PurchaseListPrice,
} from '@/graphql/model/offeringPrices';
import { PriceType } from '@/graphql/model/productTypes';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';

/** What a plan costs a month, and for how long its discount lasts. */
export function PlanPrice({ planPrice }: { planPrice: readonly PurchaseListPrice[] }) {
  useCatalogueVersion();
  const { badge } = useTheme().colors;
  const recurring = getPriceValueFromTypeWithTax(planPrice, PriceType.RECURRING);
  const discounted = getPriceValueFromTypeWithTax(planPrice, PriceType.DISCOUNTED);
  const alteration = recurring?.priceAlteration?.[0];
  // With an alteration the discounted price is paid and the recurring one struck: 400 and 500 show
  // as 400 beside a struck 500. A plan with only a recurring price of 500 and no alteration shows
  // just 500.
  const [paid, struck] = alteration ? [discounted, recurring] : [recurring, discounted];
  const idEnd = alteration ? '-with-alternation' : '';
  // A missing or zero amount means no badge. The `!!` below matters for zero, since a bare 0 would
  // otherwise be rendered outside a text element.
  const months = alteration?.applicationDuration?.amount;

  return (
    <View>
      <View style={styles.row}>
        {paid && (
          <KRText style={styles.paid} testID={`recurring-price${idEnd}`}>
            {crowns(paid.value)}
          </KRText>
        )}
        {struck && (
          <KRText style={[styles.text, Fonts.type.lineThrough]} testID={`discount-price${idEnd}`}>
            {crowns(struck.value)}
          </KRText>
        )}
        <KRText i18nKey="krtv_listing_header_payment_period" style={styles.text} />
      </View>
      {!!months && (
        <View style={[styles.badge, { backgroundColor: badge }]}>
          <KRText
            i18nKey="promo_unit"
            translateOption={{ count: months }}
            style={styles.promotion}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  paid: { ...Fonts.type.bold, fontSize: 20.8 },
  text: { fontSize: 16.6 },
  badge: { alignSelf: 'flex-start', marginTop: 4, paddingHorizontal: 10, borderRadius: 11 },
  promotion: { fontSize: Fonts.size.medium, lineHeight: 22, color: Colors.white },
});
