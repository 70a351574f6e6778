import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { SteppedPurchaseScreen } from '../../shell/SteppedPurchaseScreen';
import { useGoToDashboard } from '../../shell/useGoToDashboard';
import { DeliveryMethods } from '../../steps/DeliveryMethods';
import { PickTariff } from '../../steps/PickTariff';
import { useNewCustomerShop } from '../../steps/useNewCustomerShop';
import { OrderRecap } from './OrderRecap';

const Tariff = () => <PickTariff offers={useNewCustomerShop().offers} />;
const Delivery = () => <DeliveryMethods shop={useNewCustomerShop()} />;

/** The purchase of a first mobile line. */
export default function TariffPurchaseForNewCustomerScreen() {
  useGoToDashboard();
  return (
    <SteppedPurchaseScreen
      type={PurchaseTypeEnum.PURCHASE_2_0_NEW}
      steps={[Tariff, Delivery, OrderRecap]}
      title="migration_header_new_user"
      header="migration_header_main_title_new_user"
      subHeader="migration_header_main_sub_title_new_user"
    />
  );
}
