/*
 * Draws the card that sums up a tariff: status and name, a separator, whatever the caller passes
 * as children, and the price row. summaryOf reads the tariff's props out of the consumption data
 * under the names the card expects, so its result can be spread onto the card. The card takes out
 * the texts, the price and the children and hands what is left to TariffStatusLine. No state is
 * kept here; everything follows from the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { Metrics, useThemeColors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { ProductConsumptionData } from '../data/productAssetInfo';
import { ProductCard } from '../ProductCard';
import { ServiceCardHeader } from '../ServiceCardHeader';
import { LineSeparator } from './LineSeparator';

interface TariffStatus {
  tariffName?: string;
  isActive?: boolean;
  remainingDays?: number;
}

interface TariffPrice {
  tariffPrice?: number;
  /** Catalogue key. */
  tariffRenewTimeText?: string;
}

interface TariffSummaryCardProps extends TariffStatus, TariffPrice {
  /** Catalogue keys. */
  title?: string;
  subtitle?: string;
  children?: ReactNode;
}

/**
 * Each field is read through optional chaining, so without a product all four come out undefined
 * instead of throwing. The card still renders then, just without the active label and the days.
 */
export const summaryOf = (product?: ProductConsumptionData) => ({
  tariffName: product?.productDetails.name,
  isActive: product?.productDetails.isProductActive,
  remainingDays: product?.remainingDays,
  tariffPrice: product?.productPrice,
});

/**
 * Status and days are independent of each other: a tariff that isn't active can still show its
 * remaining days. The double negation before the days matters, because a bare 0 would be rendered
 * as text straight inside a View, which React Native refuses. So 0 days and unknown days both
 * leave that part out.
 */
function TariffStatusLine({ tariffName, isActive, remainingDays }: TariffStatus) {
  const { activeGreen } = useThemeColors().customText;
  return (
    <View style={styles.status}>
      {isActive && (
        <KRGText
          i18nKey="product_and_services_subscription_status_active"
          billingBigger
          bold
          color={activeGreen}
          testKey="product_and_services_subscription_status_active"
        />
      )}
      <KRGText i18nKey={tariffName} billingBigger light />
      {!!remainingDays && (
        <KRGText regular>
          <KRGText
            i18nKey="day_to_end_of_period"
            translateOption={{ count: remainingDays }}
            regular
            bold
            testKey="day_to_end_of_period"
          />
          <KRGText
            i18nKey="day_to_end_of_period_sub_text"
            regular
            light
            testKey="day_to_end_of_period_sub_text"
          />
        </KRGText>
      )}
    </View>
  );
}

/**
 * The period is a catalogue key for KRGText to translate, while the price is already formatted and
 * goes in as a child.
 */
const TariffPriceRow = ({ tariffPrice, tariffRenewTimeText }: TariffPrice) => (
  <View style={styles.price}>
    <KRGText i18nKey={tariffRenewTimeText} regular bold />
    <KRGText h1>{crowns(tariffPrice)}</KRGText>
  </View>
);

/** The frame of an overview: its heading, the tariff, what that includes, and the price. */
export const TariffSummaryCard = ({
  title = 'product_and_services_overview_title',
  subtitle = 'product_and_services_overview_subtitle',
  tariffRenewTimeText = 'product_and_services_monthly',
  tariffPrice,
  children,
  ...status
}: TariffSummaryCardProps) => (
  <>
    <ServiceCardHeader title={title} subtitle={subtitle} testID="overview-tab" />
    <ProductCard>
      <TariffStatusLine {...status} />
      <LineSeparator />
      {children}
      <TariffPriceRow tariffPrice={tariffPrice} tariffRenewTimeText={tariffRenewTimeText} />
    </ProductCard>
  </>
);

/**
 * Wrapping lets a long price drop below its label on a narrow screen instead of being squeezed.
 */
const styles = StyleSheet.create({
  status: { gap: Metrics.textSpace },
  price: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginTop: Metrics.smallMargin,
  },
});
