/*
 * Lets the user pick one product from a dropdown that shows picture, name and number.
 * CustomizedDropdown does the opening and closing, while this code supplies the chosen item and
 * the rows. A press sends the id up, and the choice comes back through selectedProduct.
 */
import { StyleSheet, View } from 'react-native';

import { useThemeImages } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { CustomizedDropdown } from './CustomizedDropdown';
import type { ProductItem } from './useChosenProduct';

/**
 * Serves both as the chosen item and as a row of the list. The icon column keeps its width without
 * an icon, so the texts of all rows line up.
 */
function DropdownItem({ item, isSelected }: { item: ProductItem; isSelected: boolean }) {
  const images = useThemeImages();
  return (
    <View style={styles.item}>
      <View style={styles.icon} testID={item.id}>
        {item.icon && <Icon name={images[item.icon]} size={ICON_SIZE} />}
      </View>
      <View style={styles.texts}>
        <KRGText QMA12InputTitle>{item.productName}</KRGText>
        <KRGText QMA12CardSectionTitle QMA12BoldSectionTitle={isSelected}>
          {item.productNumber}
        </KRGText>
      </View>
    </View>
  );
}

interface ProductsDropdownProps {
  items: ProductItem[];
  selectedProduct?: string;
  setSelectedProduct: (serviceNumber: string) => void;
}

export function ProductsDropdown({
  items,
  selectedProduct,
  setSelectedProduct,
}: ProductsDropdownProps) {
  // Stays undefined when nothing is selected or the id is not among the items; then no row is
  // checked. Rows are compared with it by identity, which works because it comes from the same
  // array. If two items shared an id, only the first would be checked.
  const chosen = items.find(({ id }) => id === selectedProduct);
  return (
    <CustomizedDropdown
      dropdownItems={items}
      keyExtractor={({ id }) => id}
      selectedItemComponent={chosen && <DropdownItem item={chosen} isSelected />}
      renderItemSeparatorComponent={DividerLine}
      renderDropdownItem={({ item }, toggleDropdown) => (
        <Touchable
          role="radio"
          aria-checked={item === chosen}
          onPress={() => {
            // The id goes up as the service number, so the two must be the same value in the
            // items.
            setSelectedProduct(item.id);
            // This flips the state of the dropdown, and as a row can only be pressed while the
            // list is open, it closes it.
            toggleDropdown();
          }}
          style={styles.row}
          testID={`${item.id}-touchable`}
        >
          <DropdownItem item={item} isSelected={item === chosen} />
        </Touchable>
      )}
      testID="products-dropdown"
    />
  );
}

/**
 * DropdownItem reads this only when it renders, but the styles below read it at once, so it has to
 * stay above them.
 */
const ICON_SIZE = 32;

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  icon: { width: ICON_SIZE },
  texts: { flex: 1 },
});
