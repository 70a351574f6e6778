/*
 * Shows one way of delivery, either as a choice in a list or, when `confirmed`, as the choice
 * already made. `ChoiceCard` handles the frame and the press, and this component adds the texts.
 */
import { View } from 'react-native';

import type { DeliveryWay } from '@/core/store/slices/tariffPurchase';
import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { layout } from '../shell/layout';
import { ChoiceCard } from './ChoiceCard';

interface DeliveryMethodCardProps {
  data: DeliveryWay;
  /**
   * Sets the title in bold as well as marking the card.
   */
  selected: boolean;
  /**
   * Swaps the note on the right from free delivery to changing the method, and its colour from
   * positive to critical.
   */
  confirmed?: boolean;
  onPress?: () => void;
  /**
   * Also the prefix for the test keys of the three texts, so it should differ between cards in one
   * list.
   */
  testID?: string;
}

export function DeliveryMethodCard({
  data,
  testID = 'deliveryMethodCardContainer',
  ...card
}: DeliveryMethodCardProps) {
  const { alert } = useTheme().colors;
  return (
    <ChoiceCard {...card} testID={testID}>
      <View style={layout.row}>
        <KRGText
          i18nKey={data.title}
          biggerText
          bold={card.selected}
          style={layout.fill}
          testKey={`${testID}-deliveryTitle`}
        />
        <KRGText
          i18nKey={card.confirmed ? 'purchase_delivery_change_method' : 'delivery_method_for_free'}
          smaller
          bold
          color={card.confirmed ? alert.critical : alert.positive}
          testKey={`${testID}-deliveryRightText`}
        />
      </View>
      <KRGText i18nKey={data.description} smaller testKey={`${testID}-deliveryDesc`} />
    </ChoiceCard>
  );
}
