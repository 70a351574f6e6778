/*
 * Shows the summary of a first generation tariff order and lets the customer complete it. The cart
 * recap supplies the rows and prices, the offers supply a possible price alteration, and
 * useCompletion supplies the action and what it depends on. Vouchers come from useVoucher, with
 * the saving above the prices and the entry row below them. A refund line is added when a card was
 * checked today but none is held.
 */
import { FB_EVENTS } from '@/core/analytics/facebookEvents';
import { useFBEventLog } from '@/core/analytics/useFBEventLog';
import { useTrackView } from '@/core/analytics/useTrackView';
import { crowns } from '@/core/format/crowns';
import { formatDate, today } from '@/core/language/clock';
import { useAppSelector } from '@/core/store/hooks';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import type { PriceAlteration } from '@/core/store/slices/tariffPurchase';
import { useThemeImages } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { selectReservationPayments } from '@/graphql/model/payments';
import { useAllPaymentsQuery } from '@/graphql/payments/payments';
import { Translator } from '@/packages/foundation/services/translator';
import { useCompletion } from '../../checkout/useCompletion';
import { segmentOf } from '../../contact/SelfEmployedToggle';
import { PortInCalendarShimmer } from '../../number/PortInDateCalendar';
import { findAlteration } from '../../plans/choice';
import { OrderRecapView } from '../../recap/OrderRecapView';
import { useOrderRows } from '../../recap/orderRows';
import { SummaryPriceCard } from '../../recap/SummaryPriceCard';
import { isReduced, promotionLength } from '../../recap/priceTexts';
import { useBuyer } from '../../shell/useBuyer';
import { toBeOrdered } from '../../shell/usePurchaseCart';
import { useNewCustomerShop } from '../../steps/useNewCustomerShop';
import { useTariffCart } from '../../steps/useTariffCart';
import { DiscountVoucher, OrderVoucher, useVoucher } from '../../voucher/VoucherRows';

const translate = (key: string) => Translator.translate(key);

/**
 * Builds a title with the length of the alteration. Without a duration amount, or with 0, the
 * title is empty.
 */
const alteredPriceTitle = (alteration: PriceAlteration) =>
  alteration.applicationDuration?.amount
    ? `${translate('intro_screen_order_price_modal_tariff_price_alteration_title')} ${promotionLength(alteration)}`
    : '';

/**
 * Looks for a reservation payment among the completed payments of the account. The result is
 * undefined until payments are loaded, which the caller treats like false.
 */
function useWasCardCheckedToday(baNumber: string) {
  const payments = useAllPaymentsQuery(baNumber, ['Completed']).data?.payments;
  // Both dates go through formatDate before they are compared, so what counts is the formatted
  // text and not the exact moment. One matching payment is enough.
  return selectReservationPayments(payments)?.some(
    ({ paymentDate }) => formatDate(paymentDate ?? undefined) === formatDate(today()),
  );
}

export function OrderRecap() {
  const { icSim, icPayG } = useThemeImages();
  const { isSelfEmployed } = useAppSelector(tariffPurchaseSelector);
  const { baNumber } = useBuyer();
  const shop = useNewCustomerShop();
  const { offers } = shop;
  const { cart, saving } = useTariffCart(shop);
  // Used only to choose the title of the first price card; the amounts come from the recap.
  const priceAlteration = findAlteration(offers.productOfferingList, cart.recap);
  const { voucher, takesCodes, open } = useVoucher(cart);
  const rows = useOrderRows(cart.recap, 2);
  const { complete, hasCard, hasChanged, sources } = useCompletion(cart, baNumber);
  // The hook has to stay on the left of the &&. Behind !hasCard it would be skipped whenever a
  // card exists, and the number of hooks would change between renders.
  const isRefunded = useWasCardCheckedToday(baNumber) && !hasCard;

  // The view is tracked with the customer segment, which is derived from the self-employed choice
  // in the store.
  useTrackView('Onboarding', {
    visitorCustomerSegment: segmentOf(isSelfEmployed),
    pageVirtual: 'form:Step4:Order summary',
    eventName: 'event25, event26',
  });
  useFBEventLog(FB_EVENTS.REACH_ORDER_RECAP);

  // The view waits on the cart, offers and saving as well as the sources of useCompletion. The
  // tariff row drops its subtitle, and the tariff and number rows get icons of their own. Of the
  // prices, the current one is always shown, and the original one is added as the price after the
  // alteration when isReduced holds: with 400 now and 500 originally, the cards read 400 and then
  // 500. The refund card shows a fixed amount of one crown.
  return (
    <OrderRecapView
      sources={[toBeOrdered(cart), offers, saving, ...sources]}
      loader={<PortInCalendarShimmer />}
      cartID={cart.id}
      title="intro_screen_order_recap_title"
      subTitle="intro_screen_order_recap_sub_title"
      orderDetails={[
        { ...rows.tariff, icon: icSim, subTitle: undefined },
        rows.delivery,
        { ...rows.number, icon: icPayG },
      ]}
      completeOrder={complete}
      hasChanged={hasChanged}
    >
      <KRGText i18nKey="intro_screen_order_price_modal_tile" h4 bold role="heading" />
      {voucher !== undefined && (
        <OrderVoucher voucher={voucher} onPress={open} testID="Order_Vocher_Price" />
      )}
      <SummaryPriceCard
        title={
          priceAlteration
            ? alteredPriceTitle(priceAlteration)
            : translate('intro_screen_order_price_modal_tariff_price_title')
        }
        sub_title={crowns(cart.recap.chosenProductPrice)}
      />
      {isReduced(cart.recap) && (
        <SummaryPriceCard
          title={translate('intro_screen_order_price_modal_tariff_price_after_alteration_title')}
          sub_title={crowns(cart.recap.chosenProductOriginalPrice)}
        />
      )}
      {isRefunded && (
        <SummaryPriceCard
          title={translate('intro_screen_order_price_modal_refunded_price_title')}
          sub_title={crowns(1)}
          testKeys={['refundPayment', 'refundPaymentAmount']}
        />
      )}
      <DividerLine />
      {takesCodes && <DiscountVoucher onPress={open} testID="discountVocherArea" />}
      <KRGText i18nKey="intro_screen_order_price_modal_footer_text" smaller />
    </OrderRecapView>
  );
}
