/*
 * Sets up the stepped purchase with the tariff, delivery and recap steps of a new customer, in
 * that order.
 */
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { SteppedPurchaseScreen } from '../../shell/SteppedPurchaseScreen';
import { useGoToDashboard } from '../../shell/useGoToDashboard';
import { DeliveryMethods } from '../../steps/DeliveryMethods';
import { PickTariff } from '../../steps/PickTariff';
import { useNewCustomerShop } from '../../steps/useNewCustomerShop';
import { OrderRecap } from './OrderRecap';

/**
 * Defined outside the screen so that each step stays the same component between renders; created
 * inside, it would be remounted every time and lose its state. The shop is read only while a step
 * is mounted.
 */
const Tariff = () => <PickTariff offers={useNewCustomerShop().offers} />;
const Delivery = () => <DeliveryMethods shop={useNewCustomerShop()} />;

/** The purchase of a first mobile line. */
export default function TariffPurchaseForNewCustomerScreen() {
  useGoToDashboard();
  return (
    <SteppedPurchaseScreen
      type={PurchaseTypeEnum.PURCHASE_2_0_NEW}
      ContentComponentsMap={[Tariff, Delivery, OrderRecap]}
      KRScreenTitle="migration_header_new_user"
      KRScreenHeader="migration_header_main_title_new_user"
      KRScreenSubHeader="migration_header_main_sub_title_new_user"
    />
  );
}
