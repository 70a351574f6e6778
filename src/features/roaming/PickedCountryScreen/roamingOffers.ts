import { selectPackPrice, type OfferedItem, type Offering } from '@/graphql/model/offerings';
import { AddonFacts } from '../addons/addonFacts';

interface OfferFeature {
  label?: string;
  /** Addresses of pictures, for the light and the dark theme. */
  icon?: string;
  darkIcon?: string;
}

export interface RoamingOffer extends Omit<OfferFeature, 'label'> {
  id: string;
  name: string;
  /** Of one piece. */
  price: { value?: number | null; unit?: string | null };
  paymentPeriod?: string;
  region?: string;
  description?: string;
  /** The most, the least and the usual number of pieces. */
  offerUpperLimit?: string;
  offerLowerLimit?: string;
  offerDefault?: string;
  isDASPackage: boolean;
  /** Data, calls and texts, as far as the offer names them. */
  features: OfferFeature[];
}

const PERIOD =
  'technicalParameters:technicalParameters:DT_COMPONENT_TECHNICAL_PARAMS.periodDuration.periodDurationUnitOfMeasure';
const CARDINALITY =
  'productOfferingCardinality:productOfferingCardinality:DT_PRODUCT_OFFERING_CARDINALITY.instance';

function mapRoamingOffer(offering: Offering): RoamingOffer {
  const read = (wanted: string) =>
    offering.prodSpecCharValueUse?.find(({ id }) => id === wanted)
      ?.productSpecCharacteristicValue?.[0]?.value ?? undefined;
  const readFeature = (feature: string): OfferFeature => {
    const id = `contentFeatures:${feature}:DT_CONTENT_FEATURES_DATA`;
    return {
      label: read(`${id}.label`),
      icon: read(`${id}.icon`),
      darkIcon: read(`${id}.darkIcon`),
    };
  };
  const { icon, darkIcon } = readFeature('LISTING');
  const id = offering.id ?? '';
  return {
    id,
    name: offering.name ?? '',
    price: selectPackPrice(offering) ?? {},
    paymentPeriod: read(PERIOD),
    region: read(AddonFacts.ZONE),
    icon,
    darkIcon,
    description: read(AddonFacts.DESCRIPTION),
    offerUpperLimit: read(`${CARDINALITY}.numberRelOfferUpperLimit`),
    offerLowerLimit: read(`${CARDINALITY}.numberRelOfferLowerLimit`),
    offerDefault: read(`${CARDINALITY}.numberRelOfferDefault`),
    isDASPackage: id.toLowerCase().includes('das'),
    features: ['DATA', 'VOICE', 'SMS'].map(readFeature).filter(({ label }) => label),
  };
}

interface Qualification {
  productOfferingQualificationItem?: readonly Pick<OfferedItem, 'productOffering'>[] | null;
}

/** What a subscription can buy for a country, which is what has a price, and the day pass that is recommended of it. */
export function mapPickedCountryRoamingData(qualification?: Qualification) {
  const addons = (qualification?.productOfferingQualificationItem ?? [])
    .flatMap(({ productOffering }) => (productOffering ? [mapRoamingOffer(productOffering)] : []))
    .filter(({ id, price }) => id && typeof price.value === 'number');
  return { addons, dayPass: addons.find(({ isDASPackage }) => isDASPackage) };
}
