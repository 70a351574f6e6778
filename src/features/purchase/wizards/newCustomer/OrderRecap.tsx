/*
 * Sums up a new customer's order and leads on to payment. The cart supplies the rows, the prices
 * and the transfer date, and the offers supply the price alteration. The button does not place the
 * order itself: it opens the payment verification modal for the buyer's billing account.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { useBankCardQuery } from '@/graphql/payments/bankCard';
import { findAlteration } from '../../plans/choice';
import { OrderRecapView } from '../../recap/OrderRecapView';
import { useOrderRows } from '../../recap/orderRows';
import { PaymentBlock } from '../../recap/PaymentBlock';
import { eSimTexts, simTexts } from '../../recap/priceTexts';
import { useBuyer } from '../../shell/useBuyer';
import { toBeOrdered } from '../../shell/usePurchaseCart';
import { useNewCustomerShop } from '../../steps/useNewCustomerShop';
import { useTariffCart } from '../../steps/useTariffCart';
import { VoucherRows } from '../../voucher/VoucherRows';

export function OrderRecap() {
  const { openModal } = useModalOpener();
  const { baNumber } = useBuyer();
  const shop = useNewCustomerShop();
  const { offers } = shop;
  const { cart, saving } = useTariffCart(shop);
  // Used here only as a source of the recap view; which texts are shown does not depend on it.
  const savedCard = useBankCardQuery(baNumber);
  const { recap } = cart;
  const rows = useOrderRows(recap, 1);
  // Anything but TAKEAWAY counts as a physical SIM, a method not yet known included. It selects
  // the texts and the card verification together, so the two cannot disagree.
  const isPhysicalSimType = recap.chosenDeliveryMethod !== DeliveryMethodName.TAKEAWAY;

  return (
    <OrderRecapView
      sources={[toBeOrdered(cart), offers, savedCard, saving]}
      cartID={cart.id}
      orderDetails={[rows.tariff, rows.number, rows.delivery]}
      completeOrder={() =>
        openModal(ModalEnum.VERIFICATION_PAYMENT, { baNumber, isNewPurchase: true })
      }
    >
      <PaymentBlock
        prices={{ ...recap, alteration: findAlteration(offers.productOfferingList, recap) }}
        texts={isPhysicalSimType ? simTexts : eSimTexts}
        verifiesCard={isPhysicalSimType}
        numberTransferDate={recap.numberTransferDate}
        promotionSection={<VoucherRows cart={cart} />}
      />
    </OrderRecapView>
  );
}
