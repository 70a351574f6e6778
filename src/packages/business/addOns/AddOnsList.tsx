/*
 * Turns an array of add-ons into a heading followed by one card each, passing the shared look to
 * every card and the pressed add-on back to the caller.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { PlanCardHeader } from '../plans/PlanCardHeader';
import type { AddOn } from './addOnRecords';
import { AddOnsCard, type AddOnsCardProps } from './AddOnsCard';

interface AddOnsListProps extends Pick<
  AddOnsCardProps,
  'images' | 'isExpired' | 'withUsers' | 'isCurrencyFirst'
> {
  /**
   * When left out it counts as empty, so the heading stands without cards.
   */
  data?: AddOn[];
  /** Catalogue key. */
  title?: string;
  onAddOnPress?: (addOn: AddOn) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The cards of add-ons under their heading. */
export const AddOnsList = ({
  data = [],
  title,
  onAddOnPress,
  containerStyle,
  ...card
}: AddOnsListProps) => (
  <View style={containerStyle}>
    <PlanCardHeader subTitle={title} />
    {data.map((addOn, index) => (
      <AddOnsCard
        key={addOn.id ?? index}
        {...card}
        item={addOn}
        onPress={() => onAddOnPress?.(addOn)}
      />
    ))}
  </View>
);
