/*
 * Sums up the migration before it is ordered: the tariff, the number, the delivery if there is an
 * address, and the payment. The cart says what was chosen, the order preview says what it costs,
 * and the SIM resource with the saved card settles whether a card must be verified. What is read
 * here is also handed to the recap view as its sources, while useCompletion supplies the call that
 * places the order.
 */
import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { termsOf } from '@/graphql/cart/cartTerms';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import {
  productOrderPreviewMapper,
  useGetPreviewProductOrderQuery,
} from '@/graphql/orders/orderPreview';
import { useGetResource } from '@/graphql/resources/simResource';
import { TMF639SIMType } from '@/graphql/schema/enumerations';
import { useCompletion } from '../../checkout/useCompletion';
import { getCharacteristics } from '../../number/portIn';
import { findAlteration } from '../../plans/choice';
import type { OrderRow } from '../../recap/OrderDetail';
import { OrderRecapView } from '../../recap/OrderRecapView';
import { useOrderRows } from '../../recap/orderRows';
import { PaymentBlock } from '../../recap/PaymentBlock';
import { eSimTexts, simTexts } from '../../recap/priceTexts';
import { useTariffCart } from '../../steps/useTariffCart';
import { useGetProductOfferingForMigration } from './useMigration';

export function OrderRecap() {
  const shop = useGetProductOfferingForMigration();
  const { serviceNumber, baNumber, offers } = shop;
  const { cart, saving } = useTariffCart(shop);
  const preview = useGetPreviewProductOrderQuery(cart.id, baNumber, termsOf(cart.content));
  // It also fails for a cart that has expired, which only a new reading of the cart tells.
  const previewOfCart = {
    ...preview,
    // Replaces just the retry; the loading and error flags are still those of the preview. Both
    // readings start together.
    refetch: () => Promise.all([cart.refetch(), preview.refetch()]),
  };
  // Looked up by the line's present number, not by one being brought over.
  const sim = useGetResource({ msisdn: serviceNumber });
  const { complete, hasCard, hasChanged, sources } = useCompletion(cart, baNumber);

  const {
    currentPrice: chosenProductPrice,
    originalPrice: chosenProductOriginalPrice,
    remaining,
  } = productOrderPreviewMapper(preview.data?.previewProductOrder);
  // The price from the preview overrides the one in the cart recap, so the tariff row and the
  // payment block show the same amount.
  const rows = useOrderRows({ ...cart.recap, chosenProductPrice }, 1);
  // Both must hold: the line has a plain SIM now, and the delivery is not TAKEAWAY. Until the SIM
  // has been read this is false.
  const isPhysicalSimType =
    sim.data?.resource?.[0]?.technology === TMF639SIMType.SIM &&
    cart.recap.chosenDeliveryMethod !== DeliveryMethodName.TAKEAWAY;
  // Three cases follow. Physical SIM without a saved card: the card is verified and all texts are
  // the SIM ones. Physical SIM with a card: no verification and eSIM texts, except for the first
  // payment, which keeps the SIM wording. Otherwise all texts are the eSIM ones.
  const verifiesCard = isPhysicalSimType && !hasCard;
  const { firstPayment } = isPhysicalSimType ? simTexts : eSimTexts;
  // A number being transferred takes the place of the line's own in the summary. An empty one
  // counts as absent, and with neither number the row is left out.
  const broughtNumber = getCharacteristics(cart.items.root?.characteristic).phoneNumber;
  const numberKind = broughtNumber ? 'migration_transferred_number' : 'purchase_summary_Card';
  const number: OrderRow = {
    title: krPhoneNumberFormatter(broughtNumber || serviceNumber),
    subTitle: <KRGText i18nKey={numberKind} regular />,
    icon: rows.number.icon,
  };

  return (
    <OrderRecapView
      sources={[cart, previewOfCart, offers, saving, sim, ...sources]}
      cartID={cart.id}
      orderDetails={[
        rows.tariff,
        ...(broughtNumber || serviceNumber ? [number] : []),
        ...(cart.recap.address ? [rows.delivery] : []),
      ]}
      completeOrder={complete}
      hasChanged={hasChanged}
    >
      <PaymentBlock
        prices={{
          chosenProductPrice,
          chosenProductOriginalPrice,
          alteration: findAlteration(offers.productOfferingList, cart.recap),
        }}
        texts={verifiesCard ? simTexts : { ...eSimTexts, firstPayment }}
        verifiesCard={verifiesCard}
        numberTransferDate={cart.recap.numberTransferDate}
        remainingCredit={remaining}
      />
    </OrderRecapView>
  );
}
