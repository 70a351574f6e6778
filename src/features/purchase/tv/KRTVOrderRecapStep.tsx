import { crowns } from '@/core/format/crowns';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { krtvPurchaseSelector } from '@/core/store/selectors/krtvPurchase';
import { setKRTVStep } from '@/core/store/slices/krtvPurchase';
import { Images } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { useProductOfferingQualificationForKRTVQuery } from '@/graphql/offers/productOfferingQualification';
import { Translator } from '@/packages/foundation/services/translator';
import { OrderRecapView } from '../recap/OrderRecapView';
import { MonthlyPrice } from '../recap/orderRows';
import { PriceRow } from '../recap/PriceRow';
import { tvTexts } from '../recap/priceTexts';
import { SummaryPrice } from '../recap/SummaryPrice';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import { VoucherRows } from '../voucher/VoucherRows';

export function KRTVOrderRecapStep() {
  const dispatch = useAppDispatch();
  const { openModal } = useModalOpener();
  const { KRTVCardPriceAlteration: alteration } = useAppSelector(krtvPurchaseSelector);
  const offers = useProductOfferingQualificationForKRTVQuery().productOfferingList ?? [];
  const cart = usePurchaseCart('tv');
  const { recap } = cart;
  const row = {
    title: recap.name,
    subTitle: <MonthlyPrice price={recap.originalPrice} />,
    icon: Images.ic_krtv,
    onPress: offers.length > 1 ? () => dispatch(setKRTVStep({ KRTVStep: 0 })) : undefined,
  };

  return (
    <OrderRecapView
      sources={[cart]}
      cartID={cart.id}
      title="krtv_order_recap_header_headline"
      subTitle="krtv_order_recap_header_sub_headline"
      pdfTitle="krtv_order_recap_header_sub_pdf"
      orderDetails={[row]}
      completeOrder={() => openModal(ModalEnum.KRTV_ORDER_PAYMENT)}
    >
      <SummaryPrice prices={{ ...recap, alteration }} texts={tvTexts}>
        <VoucherRows cart={cart} />
        {(!!recap.promotionId || !alteration) && (
          <>
            <PriceRow
              label={Translator.translate('intro_screen_order_price_modal_tariff_price_title')}
              value={crowns(recap.price)}
            />
            <DividerLine />
          </>
        )}
      </SummaryPrice>
    </OrderRecapView>
  );
}
