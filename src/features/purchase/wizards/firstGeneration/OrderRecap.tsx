import { useEffect } from 'react';

import { FB_EVENTS } from '@/core/analytics/facebookEvents';
import { useTrackView } from '@/core/analytics/useTrackView';
import { crowns } from '@/core/format/crowns';
import { formatDate } from '@/core/language/clock';
import { useAppSelector } from '@/core/store/hooks';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import { useThemeImages } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { selectReservationPayments } from '@/graphql/model/payments';
import { useAllPaymentsQuery } from '@/graphql/payments/payments';
import { Translator } from '@/packages/foundation/services/translator';
import { logAppEvent } from '@/platform/appEvents';
import { useCompletion } from '../../checkout/useCompletion';
import { segmentOf } from '../../contact/SelfEmployedToggle';
import { OrderRecapView } from '../../recap/OrderRecapView';
import { useOrderRows } from '../../recap/orderRows';
import { PriceRow } from '../../recap/PriceRow';
import { promotionLength } from '../../recap/priceTexts';
import { useBuyer } from '../../shell/useBuyer';
import { usePurchaseCart } from '../../shell/usePurchaseCart';
import { VoucherRows } from '../../voucher/VoucherRows';

const translate = (key: string) => Translator.translate(key);

function useWasCardCheckedToday(baNumber: string) {
  const payments = useAllPaymentsQuery(baNumber, ['Completed']).data?.payments;
  return selectReservationPayments(payments)?.some(
    ({ paymentDate }) => formatDate(paymentDate ?? undefined) === formatDate(new Date()),
  );
}

export function OrderRecap() {
  const { icSim, icPayG } = useThemeImages();
  const { isSelfEmployed, priceAlteration } = useAppSelector(tariffPurchaseSelector);
  const { baNumber } = useBuyer();
  const cart = usePurchaseCart('tariff');
  const { price, originalPrice, promotionId } = cart.recap;
  const rows = useOrderRows(cart.recap, 2);
  const { complete, hasCard, sources } = useCompletion(cart.id, baNumber);
  const isRefunded = useWasCardCheckedToday(baNumber) && !hasCard;

  useTrackView('Onboarding', {
    visitorCustomerSegment: segmentOf(isSelfEmployed),
    pageVirtual: 'form:Step4:Order summary',
    eventName: 'event25, event26',
  });
  useEffect(() => void logAppEvent(FB_EVENTS.REACH_ORDER_RECAP), []);

  return (
    <OrderRecapView
      sources={[cart, ...sources]}
      cartID={cart.id}
      title="intro_screen_order_recap_title"
      subTitle="intro_screen_order_recap_sub_title"
      orderDetails={[
        { ...rows.tariff, icon: icSim, subTitle: undefined },
        rows.delivery,
        { ...rows.number, icon: icPayG },
      ]}
      completeOrder={complete}
    >
      <KRGText i18nKey="intro_screen_order_price_modal_tile" h4 bold role="heading" />
      {promotionId || !priceAlteration ? (
        <PriceRow
          label={translate('intro_screen_order_price_modal_tariff_price_title')}
          value={crowns(price)}
        />
      ) : (
        <>
          <PriceRow
            label={`${translate('intro_screen_order_price_modal_tariff_price_alteration_title')} ${promotionLength(priceAlteration)}`}
            value={crowns(price)}
          />
          <PriceRow
            label={translate('intro_screen_order_price_modal_tariff_price_after_alteration_title')}
            value={crowns(originalPrice)}
          />
        </>
      )}
      {isRefunded && (
        <PriceRow
          label={translate('intro_screen_order_price_modal_refunded_price_title')}
          value={crowns(1)}
          testID="refundPayment"
        />
      )}
      <DividerLine />
      <VoucherRows cart={cart} />
      <KRGText i18nKey="intro_screen_order_price_modal_footer_text" smaller />
    </OrderRecapView>
  );
}
