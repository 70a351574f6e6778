import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { SteppedPurchaseScreen } from '../../shell/SteppedPurchaseScreen';
import { DeliveryMethods } from '../../steps/DeliveryMethods';
import { PickTariff } from '../../steps/PickTariff';
import { ExistingProductCard } from './ExistingProductCard';
import { OrderRecap } from './OrderRecap';
import { useMigration } from './useMigration';

function Tariff() {
  const { offers, productName, remaining } = useMigration();
  return (
    <PickTariff offers={offers}>
      {!!productName && <ExistingProductCard productName={productName} remaining={remaining} />}
    </PickTariff>
  );
}

const Delivery = () => <DeliveryMethods shop={useMigration()} goesOnWithESim />;

/** Moves a prepaid or postpaid line to the digital subscription. */
export default function TariffPurchaseForMigration2Screen() {
  return (
    <SteppedPurchaseScreen
      type={PurchaseTypeEnum.PURCHASE_2_0_LEGACY}
      steps={[Tariff, Delivery, OrderRecap]}
      title="migration_header_existing_user"
      header="migration_header_main_title_existing_user"
      subHeader="migration_header_main_sub_title_existing_user"
    />
  );
}
