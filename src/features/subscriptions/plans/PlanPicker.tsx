/*
 * Draws the tariffs as a row of radio cards with the price of the selected one below. The
 * selection belongs to the parent: a press goes up through onSelect and returns as selectedId,
 * from which the prices are worked out anew on each render. With no plans the cards are missing
 * and a notice appears at the bottom.
 */
import { StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { Metrics, useThemeColors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ProductSpecificationCharacteristicValueUseIdsEnum as Ids } from '@/graphql/model/offeringCharacteristics';
import {
  readOfferingValues,
  selectPriceAfterDiscount,
  selectProductOfferingItem,
  selectProductOfferingPrice,
} from '@/graphql/model/offerings';
import { findCurrentTariffPrice } from '@/graphql/model/product';
import type { useProductOfferingQualification } from '@/graphql/offers/productOfferingQualification';
import { Translator } from '@/packages/foundation/services/translator';
import type { Line } from '../orders/useLine';
import { PickDataCard } from './PickDataCard';

interface PlanPickerProps {
  /** Catalogue key of the question. */
  title: string;
  plans: ReturnType<typeof useProductOfferingQualification>['productOfferingList'];
  /**
   * May match none of the plans, for instance while they are still loading; then no card is
   * selected.
   */
  selectedId: string;
  /** The tariff that the customer has, for which they may pay less than it costs others. */
  present?: Line['activeTariff'];
  onSelect: (id: string) => void;
}

/** The tariffs of the subscription, which differ in their speed, and the price of the chosen one. */
export function PlanPicker({ title, plans, selectedId, present, onSelect }: PlanPickerProps) {
  const { alert } = useThemeColors();
  const plan = selectProductOfferingItem(plans, selectedId);
  // The customer's own price applies only while their present tariff is the selected one. Without
  // a present tariff the comparison is between a string and undefined, so it fails and the
  // catalogue price is used.
  const ownPrice =
    selectedId === present?.productOffering?.id ? findCurrentTariffPrice(present) : undefined;
  // If someone pays 399 for a tariff listed at 449, their own card shows 399 and another customer
  // sees 449. Nullish coalescing matters here, since an own price of 0 must not fall back to the
  // list.
  const price = ownPrice ?? selectProductOfferingPrice(plan)?.value;
  // Read from the offering even when the own price is shown. The line about it appears only if it
  // differs from the price above, so equal amounts are not repeated.
  const laterPrice = selectPriceAfterDiscount(plan);
  return (
    <View style={styles.picker}>
      <KRGText i18nKey={title} biggerText bold />
      <View role="radiogroup" aria-label={Translator.translate(title)} style={styles.cards}>
        {plans?.map(({ productOffering: plan }) => (
          <PickDataCard
            key={plan?.id}
            id={plan?.id ?? ''}
            title={readOfferingValues(plan, Ids.DT_SPEEDCAP__DOWNLOAD_SPEED_DESCRIPTION)[0] ?? ''}
            selected={plan?.id === selectedId}
            onPress={onSelect}
          />
        ))}
      </View>
      <View>
        <View style={styles.price}>
          <KRGText i18nKey="tariff_purchase_channel" biggerText bold />
          {price !== undefined && (
            <KRGText biggerText bold color={alert.positive}>
              {crowns(price)}
            </KRGText>
          )}
        </View>
        <KRGText i18nKey="tariff_pay_by_card" regular />
        {laterPrice !== undefined && laterPrice !== price && (
          <KRGText
            i18nKey="purchase_price_after_discount"
            translateOption={{ amount: crowns(laterPrice) }}
            regular
          />
        )}
      </View>
      {!plans?.length && (
        <KRGText i18nKey="tariff_no_option_available" regular color={alert.critical} />
      )}
    </View>
  );
}

/**
 * The negative margin of the row cancels the margin of 3 around a selected card, which lines its
 * outer edge up with the rest of the picker.
 */
const styles = StyleSheet.create({
  picker: { marginTop: Metrics.section, gap: Metrics.QMA12.verticalMargin },
  cards: { flexDirection: 'row', marginHorizontal: -3 },
  price: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 },
});
