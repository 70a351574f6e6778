/*
 * Shows the credit of a prepaid product: a banner when it runs low, then a card with the tariff,
 * the credit table and a top-up button. One CreditTableConfig, worked out from the payment type
 * and buckets, feeds both the banner's test and the table, so the two cannot disagree.
 */
import { StyleSheet } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { GradientBanner } from '@/core/ui/GradientBanner/GradientBanner';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { getCreditTableConfig } from '../data/creditTableConfig';
import type { ProductTabProps } from '../data/productAssetInfo';
import { ProductCard } from '../ProductCard';
import { ServiceCardHeader } from '../ServiceCardHeader';
import { CreditTable } from './CreditTable';
import { LineSeparator } from './LineSeparator';

export function MyPlanPayGo({ productAssetInfo }: ProductTabProps) {
  // Before the data arrives all three are undefined, and getCreditTableConfig is still called with
  // that.
  const { paymentType, consumptionBuckets, productDetails } =
    productAssetInfo.productConsumptionData ?? {};
  const credit = getCreditTableConfig(paymentType, consumptionBuckets);
  // The limit itself does not count as low: with a limit of 50, a total of 49 shows the banner and
  // 50 does not.
  const lowCredit = useAppSelector(({ developerSettings }) => developerSettings.lowCreditLimits);
  const { openModal } = useModalOpener();
  // Shared by the banner and the button, so both open the same modal.
  const topUp = () => openModal(ModalEnum.TOP_UP);

  return (
    <>
      {credit.totalRemaining < lowCredit && (
        <GradientBanner
          title="low_credit_title"
          subTitle="low_credit_text"
          buttonTitle="low_credit_btn"
          buttonOnClick={topUp}
          containerStyle={styles.banner}
        />
      )}
      <ServiceCardHeader
        title="product_and_services_credit_title"
        subtitle="product_and_services_credit_subtitle"
        testID="credit-tab"
      />
      <ProductCard>
        <KRGText h6 bold testKey="tariff_name">
          {productDetails?.name}
        </KRGText>
        <LineSeparator />
        {!!productDetails?.description && (
          <KRGText regular lineHeight={Metrics.lineHeight.description}>
            {productDetails.description}
          </KRGText>
        )}
        <CreditTable {...credit} />
        <ModalPrimaryButton
          title="product_and_services_credit_top_up"
          onPress={topUp}
          style={styles.button}
          testKey="top-up-button"
        />
      </ProductCard>
    </>
  );
}

const styles = StyleSheet.create({
  banner: { marginBottom: Metrics.mainContentPadding },
  button: { marginTop: 0 },
});
