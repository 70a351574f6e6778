/*
 * Turns an array of add-ons into a column of cards, passing the same card settings to each and
 * binding the press handler to its own item.
 */
import { View } from 'react-native';

import { AddonsCard, type AddonsCardItem, type AddonsCardProps } from './AddonsCard';

/**
 * `item` and `onPress` are left out because the list sets both for each card.
 */
interface AddOnsListProps<Item> extends Omit<AddonsCardProps<Item>, 'item' | 'onPress'> {
  data?: readonly Item[];
  onItemPress?: (item: Item) => void;
}

/** A card for each add-on. */
export const AddOnsList = <Item extends AddonsCardItem>({
  data = [],
  onItemPress,
  ...card
}: AddOnsListProps<Item>) => (
  <View>
    {data.map((item, index) => (
      <AddonsCard
        key={item.id ?? index}
        {...card}
        item={item}
        onPress={onItemPress && (() => onItemPress(item))}
      />
    ))}
  </View>
);
