import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { SteppedPurchaseScreen } from '../../shell/SteppedPurchaseScreen';
import { DeliveryMethods } from '../../steps/DeliveryMethods';
import { PickTariff } from '../../steps/PickTariff';
import { ExistingProductCard } from './ExistingProductCard';
import { OrderRecap } from './OrderRecap';
import { useGetProductOfferingForMigration } from './useMigration';

function Tariff() {
  const { offers, productName, remaining } = useGetProductOfferingForMigration();
  return (
    <PickTariff offers={offers}>
      {!!productName && <ExistingProductCard productName={productName} remaining={remaining} />}
    </PickTariff>
  );
}

function Delivery() {
  const shop = useGetProductOfferingForMigration();
  return <DeliveryMethods shop={shop} goesOnWithESim hasOwnNumber={Boolean(shop.serviceNumber)} />;
}

/** Moves a prepaid or postpaid line to the digital subscription. */
export default function TariffPurchaseForMigration2Screen() {
  return (
    <SteppedPurchaseScreen
      type={PurchaseTypeEnum.PURCHASE_2_0_LEGACY}
      ContentComponentsMap={[Tariff, Delivery, OrderRecap]}
      KRScreenTitle="migration_header_existing_user"
      KRScreenHeader="migration_header_main_title_existing_user"
      KRScreenSubHeader="migration_header_main_sub_title_existing_user"
    />
  );
}
