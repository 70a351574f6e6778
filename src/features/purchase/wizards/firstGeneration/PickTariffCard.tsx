/*
 * Draws one tariff as a selectable card: a header with name and price, a divider, then a list of
 * ticked features. The name, the price and the features are each mapped from the same offering, so
 * the parts need nothing from one another. No state is held here: whether the card is selected and
 * what a press does come from the parent and go straight to ChoiceCard.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { SubscriptionType } from '@/core/store/slices/tariffPurchase';
import { Images, Metrics, useTheme } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { getPriceValueFromTypeWithTax } from '@/graphql/model/offeringPrices';
import type { Offering } from '@/graphql/model/offerings';
import { PriceType } from '@/graphql/model/productTypes';
import {
  mapProductPurchaseLisFeature,
  mapProductPurchaseListPrice,
} from '@/graphql/model/purchaseList';
import { mapProductPurchaseListName } from '@/graphql/model/tariffName';
import { Badge } from '@/packages/foundation/components/Badge/Badge';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Translator } from '@/packages/foundation/services/translator';
import { ChoiceCard } from '../../delivery/ChoiceCard';
import { layout } from '../../shell/layout';

interface Offer {
  /**
   * Passed on unchecked to the mappers, null and undefined included.
   */
  data?: Offering | null;
  /**
   * Stem of the test identifiers in the header and the feature rows, so cards shown side by side
   * need different ones.
   */
  testID: string;
}

/**
 * The subtitle follows a bold part on the same line, so its first letter is lowered: "Unlimited
 * data" becomes "unlimited data". An empty subtitle stays empty.
 */
function Name({ data, testID }: Offer) {
  const { alert, textColorTwo } = useTheme().colors;
  const { titleBold, titleUpIndex, subTitleBold, subTitle, tariffColorType } =
    mapProductPurchaseListName(data);
  // Lists just the tiers with a colour of their own. Partial makes the type of a lookup include
  // undefined, which the fallback below then covers.
  const tiers: Partial<Record<string, string>> = {
    [SubscriptionType.SUPER]: alert.warning,
    [SubscriptionType.PREMIUM]: alert.positive,
  };
  const color = tiers[tariffColorType] ?? textColorTwo;
  return (
    <View style={layout.fill}>
      <View style={styles.title} testID={`${testID}-PickTariffCardHeader_Title`}>
        <KRGText h3 bold color={color}>
          {titleBold}
        </KRGText>
        {!!titleUpIndex && <KRGText i18nKey={titleUpIndex} small bold color={color} />}
      </View>
      <View style={layout.price} testID={`${testID}-PickTariffCardHeader_SubTitle`}>
        {!!subTitleBold && <KRGText i18nKey={subTitleBold} smaller bold color={color} />}
        <KRGText smaller>{subTitle.charAt(0).toLowerCase() + subTitle.slice(1)}</KRGText>
      </View>
    </View>
  );
}

function Price({ data, testID }: Offer) {
  const { alert, textColorTwo } = useTheme().colors;
  const prices = mapProductPurchaseListPrice(data);
  const regular = getPriceValueFromTypeWithTax(prices, PriceType.RECURRING);
  const discounted = getPriceValueFromTypeWithTax(prices, PriceType.DISCOUNTED);
  // The discounted price takes the headline when there is one. With a regular price of 500 and a
  // discounted one of 400, 400 is the headline and 500 stands below it; with the regular price
  // alone, 500 is the headline and the lower line is left out.
  const paid = discounted ?? regular;
  // Just the first alteration counts. It marks a discount that ends, so the regular price is then
  // introduced as the one to pay after the promotion instead of being struck through.
  const alteration = regular?.priceAlteration?.[0];
  // Missing or zero means no badge. The double negation where it is used keeps a bare 0 from being
  // rendered outside a text element, which React Native does not allow.
  const count = alteration?.applicationDuration?.amount;
  return (
    <View style={styles.price} testID={`${testID}-PickTariffCardHeader_Price`}>
      {paid && (
        <KRGText
          h3
          bold
          color={alert.positive}
          testID={`${testID}-PickTariffCardHeader_${alteration ? 'PriceAlteration' : 'Amount'}`}
        >
          {crowns(paid.value)}
        </KRGText>
      )}
      {!!count && <Badge type="positive" text="promo_unit" translateOption={{ count }} />}
      {regular && discounted && (
        <KRGText smaller lineThrough={!alteration} color={textColorTwo}>
          {`${alteration ? `${Translator.translate('msg_to_pay_after_promo_end')} ` : ''}${crowns(regular.value)}`}
        </KRGText>
      )}
    </View>
  );
}

const PickTariffCardHeader = (offer: Offer) => (
  <View style={styles.header}>
    <Name {...offer} />
    <Price {...offer} />
  </View>
);

const CheckAndText = ({ children, testID }: PropsWithChildren<{ testID: string }>) => (
  <View style={layout.row} testID={testID}>
    <Icon name={Images.icTickGreen} size={Metrics.icons.small} />
    <KRGText regular lineHeight={24} style={layout.fill}>
      {children}
    </KRGText>
  </View>
);

interface PickTariffCardFeaturesProps {
  items: ReturnType<typeof mapProductPurchaseLisFeature>;
  testID: string;
}

/**
 * The position serves as key because two features may have the same text; the rows hold no state
 * that a changed order could mix up.
 */
const PickTariffCardFeatures = ({ items, testID }: PickTariffCardFeaturesProps) =>
  items.map(({ value }, position) => (
    <CheckAndText key={position} testID={`${testID}-check-and-text-${position}`}>
      {value}
    </CheckAndText>
  ));

/**
 * Takes data and testID out of the props so that the rest, selected and onPress, can be spread
 * onto the pressable card.
 */
export const PickTariffCard = ({
  data,
  testID,
  ...card
}: Offer & { selected: boolean; onPress: () => void }) => (
  <ChoiceCard {...card} testID={`onPressCardArea-${testID}`}>
    <PickTariffCardHeader data={data} testID={testID} />
    <DividerLine style={styles.line} />
    <PickTariffCardFeatures items={mapProductPurchaseLisFeature(data)} testID={testID} />
  </ChoiceCard>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 8 },
  title: { flexDirection: 'row', gap: 2 },
  price: { alignItems: 'flex-end', gap: 2 },
  line: { marginVertical: 8 },
});
