import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useAppSelector } from '@/core/store/hooks';
import { getSelectedTariffCardPriceAlteration } from '@/core/store/selectors/tariffPurchase';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { OrderRecapView } from '../../recap/OrderRecapView';
import { useOrderRows } from '../../recap/orderRows';
import { eSimTexts, simTexts } from '../../recap/priceTexts';
import { SummaryPrice } from '../../recap/SummaryPrice';
import { useBuyer } from '../../shell/useBuyer';
import { usePurchaseCart } from '../../shell/usePurchaseCart';
import { VoucherRows } from '../../voucher/VoucherRows';

export function OrderRecap() {
  const { openModal } = useModalOpener();
  const { baNumber } = useBuyer();
  const alteration = useAppSelector(getSelectedTariffCardPriceAlteration);
  const cart = usePurchaseCart('tariff');
  const { recap } = cart;
  const rows = useOrderRows(recap, 1);
  const isPhysical = recap.deliveryMethod !== DeliveryMethodName.TAKEAWAY;

  return (
    <OrderRecapView
      sources={[cart]}
      cartID={cart.id}
      orderDetails={[rows.tariff, rows.number, rows.delivery]}
      completeOrder={() =>
        openModal(ModalEnum.VERIFICATION_PAYMENT, { baNumber, isNewPurchase: true })
      }
    >
      <SummaryPrice
        prices={{ ...recap, alteration }}
        texts={isPhysical ? simTexts : eSimTexts}
        verifiesCard={isPhysical}
        portInDate={recap.portInDate}
      >
        <VoucherRows cart={cart} />
      </SummaryPrice>
    </OrderRecapView>
  );
}
