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
import { getCharacteristics } from '../../number/portIn';
import { OrderRecapView } from '../../recap/OrderRecapView';
import { useOrderRows } from '../../recap/orderRows';
import { PaymentBlock } from '../../recap/PaymentBlock';
import { eSimTexts, simTexts } from '../../recap/priceTexts';
import { usePurchaseCart } from '../../shell/usePurchaseCart';
import { useMigratedLine } from './useMigration';

export function OrderRecap() {
  const { serviceNumber, baNumber } = useMigratedLine();
  const alteration = useAppSelector(getSelectedTariffCardPriceAlteration);
  const cart = usePurchaseCart('tariff');
  const preview = useGetPreviewProductOrderQuery(cart.id, baNumber);
  const sim = useGetResource({ msisdn: serviceNumber });
  const { complete, hasCard, sources } = useCompletion(cart, baNumber);

  const {
    currentPrice: chosenProductPrice,
    originalPrice: chosenProductOriginalPrice,
    remaining,
  } = productOrderPreviewMapper(preview.data?.previewProductOrder);
  const rows = useOrderRows({ ...cart.recap, chosenProductPrice }, 1);
  const isPhysicalSimType =
    sim.data?.resource?.[0]?.technology === TMF639SIMType.SIM &&
    cart.recap.chosenDeliveryMethod !== DeliveryMethodName.TAKEAWAY;
  const verifiesCard = isPhysicalSimType && !hasCard;
  const { firstPayment } = isPhysicalSimType ? simTexts : eSimTexts;
  const broughtNumber = getCharacteristics(cart.items.root?.characteristic).phoneNumber;
  const numberKind = broughtNumber ? 'migration_transferred_number' : 'purchase_summary_Card';
  const number = {
    title: krPhoneNumberFormatter(broughtNumber || serviceNumber),
    subTitle: <KRGText i18nKey={numberKind} regular />,
    icon: rows.number.icon,
  };

  return (
    <OrderRecapView
      sources={[cart, preview, sim, ...sources]}
      cartID={cart.id}
      orderDetails={broughtNumber || serviceNumber ? [rows.tariff, number] : [rows.tariff]}
      completeOrder={complete}
    >
      <PaymentBlock
        prices={{ chosenProductPrice, chosenProductOriginalPrice, alteration }}
        texts={verifiesCard ? simTexts : { ...eSimTexts, firstPayment }}
        verifiesCard={verifiesCard}
        numberTransferDate={cart.recap.numberTransferDate}
        remainingCredit={remaining}
      />
    </OrderRecapView>
  );
}
