import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { useAppSelector } from '@/core/store/hooks';
import { getSelectedTariffCardPriceAlteration } from '@/core/store/selectors/tariffPurchase';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import {
  productOrderPreviewMapper,
  useGetPreviewProductOrderQuery,
} from '@/graphql/orders/orderPreview';
import { useGetResource } from '@/graphql/resources/simResource';
import { TMF639SIMType } from '@/graphql/schema/enumerations';
import { useCompletion } from '../../checkout/useCompletion';
import { OrderRecapView } from '../../recap/OrderRecapView';
import { useOrderRows } from '../../recap/orderRows';
import { eSimTexts, simTexts } from '../../recap/priceTexts';
import { SummaryPrice } from '../../recap/SummaryPrice';
import { usePurchaseCart } from '../../shell/usePurchaseCart';
import { useMigration } from './useMigration';

export function OrderRecap() {
  const { serviceNumber, baNumber } = useMigration();
  const alteration = useAppSelector(getSelectedTariffCardPriceAlteration);
  const cart = usePurchaseCart('tariff');
  const preview = useGetPreviewProductOrderQuery(cart.id, baNumber);
  const sim = useGetResource({ msisdn: serviceNumber });
  const { complete, hasCard, sources } = useCompletion(cart.id, baNumber);

  const {
    currentPrice: price,
    originalPrice,
    remaining,
  } = productOrderPreviewMapper(preview.data?.previewProductOrder);
  const rows = useOrderRows({ ...cart.recap, price }, 1);
  const isPhysical =
    sim.data?.resource?.[0]?.technology === TMF639SIMType.SIM &&
    cart.recap.deliveryMethod !== DeliveryMethodName.TAKEAWAY;
  const verifiesCard = isPhysical && !hasCard;
  const { firstPayment } = isPhysical ? simTexts : eSimTexts;
  const number = {
    title: krPhoneNumberFormatter(serviceNumber),
    subTitle: <KRGText i18nKey="purchase_summary_Card" regular />,
    icon: rows.number.icon,
  };

  return (
    <OrderRecapView
      sources={[cart, preview, sim, ...sources]}
      cartID={cart.id}
      orderDetails={serviceNumber ? [rows.tariff, number] : [rows.tariff]}
      completeOrder={complete}
    >
      <SummaryPrice
        prices={{ price, originalPrice, alteration }}
        texts={verifiesCard ? simTexts : { ...eSimTexts, firstPayment }}
        verifiesCard={verifiesCard}
        portInDate={cart.recap.portInDate}
        remainingCredit={remaining}
      />
    </OrderRecapView>
  );
}
