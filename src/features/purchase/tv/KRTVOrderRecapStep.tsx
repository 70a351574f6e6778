/*
 * Shows the last look at a TV order before payment: the chosen plan, the residence, the prices and
 * the voucher rows. Everything is read from the recap of the TV cart, and the offer list is needed
 * only to find a price alteration and to know whether there is another plan to choose. Pressing a
 * row moves the purchase back to an earlier step through the store, while completing the order
 * opens the payment modal with the billing account number.
 */
import { crowns } from '@/core/format/crowns';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useAppDispatch } from '@/core/store/hooks';
import { setKRTVStep } from '@/core/store/slices/krtvPurchase';
import { Images, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { useProductOfferingQualificationForKRTVQuery } from '@/graphql/offers/productOfferingQualification';
import { Translator } from '@/packages/foundation/services/translator';
import { findAlteration } from '../plans/choice';
import { OrderRecapView } from '../recap/OrderRecapView';
import { MonthlyPrice } from '../recap/orderRows';
import { PaymentBlock } from '../recap/PaymentBlock';
import { monthlyTestKeys, SummaryPriceCard } from '../recap/SummaryPriceCard';
import { tvTexts } from '../recap/priceTexts';
import { useBuyer } from '../shell/useBuyer';
import { toBeOrdered } from '../shell/usePurchaseCart';
import { VoucherRows } from '../voucher/VoucherRows';
import { useTvCart } from './useTvCart';

export function KRTVOrderRecapStep() {
  const dispatch = useAppDispatch();
  const { openModal } = useModalOpener();
  const { icLocationSystem } = useThemeImages();
  const offers = useProductOfferingQualificationForKRTVQuery();
  const { baNumber } = useBuyer();
  const { cart, saving } = useTvCart();
  const { recap } = cart;
  // The list is missing until the offers arrive. An empty array then gives no alteration search
  // results and a plan row that cannot be pressed.
  const plans = offers.productOfferingList ?? [];
  const alteration = findAlteration(plans, recap);
  // The plan can be changed only if there is a choice: with two plans the row leads to step 0,
  // with one plan onPress stays undefined. The subtitle shows the original price, before any
  // discount.
  const row = {
    title: recap.chosenProductName,
    subTitle: (
      <MonthlyPrice
        price={recap.chosenProductOriginalPrice}
        period="krtv_order_recap_price_monthly"
        testKey="product"
      />
    ),
    icon: Images.ic_krtv,
    onPress: plans.length > 1 ? () => dispatch(setKRTVStep({ KRTVStep: 0 })) : undefined,
  };
  const residence = {
    title: Translator.translate('residence_address_form_title'),
    subTitle: <KRGText regular>{recap.address}</KRGText>,
    icon: icLocationSystem,
    // Step 1 is the residence form, the second component in the list of KRTVPurchase3Screen.
    onPress: () => dispatch(setKRTVStep({ KRTVStep: 1 })),
  };

  // The residence row is left out when the recap has no address. The extra price card below is
  // hidden in just one case, an alteration without a promotion; with a promotion, or without an
  // alteration, it shows the price currently charged.
  return (
    <OrderRecapView
      sources={[toBeOrdered(cart), offers, saving]}
      cartID={cart.id}
      title="krtv_order_recap_header_headline"
      subTitle="krtv_order_recap_header_sub_headline"
      pdfTitle="krtv_order_recap_header_sub_pdf"
      titleTestKey="KRTVorderSummaryTitle"
      orderDetails={[row, ...(recap.address ? [residence] : [])]}
      completeOrder={() => openModal(ModalEnum.KRTV_ORDER_PAYMENT, { baNumber })}
    >
      <PaymentBlock
        prices={{ ...recap, alteration }}
        texts={tvTexts}
        numberTransferDate={recap.numberTransferDate}
        promotionSection={<VoucherRows cart={cart} />}
      />
      {(!!recap.promotionId || !alteration) && (
        <>
          <DividerLine />
          <SummaryPriceCard
            title={Translator.translate('intro_screen_order_price_modal_tariff_price_title')}
            sub_title={crowns(recap.chosenProductPrice)}
            testKeys={monthlyTestKeys}
          />
        </>
      )}
    </OrderRecapView>
  );
}
