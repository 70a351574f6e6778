/*
 * Lets the user choose one service, on top of CustomizedDropdown. The caller owns the choice: a
 * press reports the id through `setSelectedProduct`, and the closed card changes once the caller
 * passes that id back as `selectedProduct`. DropdownItem draws both the closed card and the rows,
 * so a change to it shows in both places.
 */
import { StyleSheet, View } from 'react-native';

import { useThemeImages, type PictureName } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { DividerLine } from '../DividerLine/DividerLine';
import { KRGText } from '../KRGText/KRGText';
import { CustomizedDropdown } from './CustomizedDropdown';

export interface ProductItem {
  /** The service number. */
  id: string;
  productName: string;
  productNumber: string;
  icon?: PictureName;
}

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

/** Chooses one of several services. */
export function ProductsDropdown({
  items,
  selectedProduct,
  setSelectedProduct,
}: ProductsDropdownProps) {
  // Undefined when no id matches, which brings up the placeholder and leaves every row unchecked.
  // Rows are compared with this very object, so if two items shared an id, only the first would be
  // marked.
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
            // Reported for a press on the row that is already chosen, too.
            setSelectedProduct(item.id);
            // The list does not close by itself after a choice.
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
 * Both the size of the icon and the width of its column, so a product without an icon has its
 * texts in line with the others.
 */
const ICON_SIZE = 32;

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  icon: { width: ICON_SIZE },
  texts: { flex: 1 },
});
