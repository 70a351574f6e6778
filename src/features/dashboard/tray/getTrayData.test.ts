/*
 * Checks how getTrayData turns products into cards and category groups, looking at the products'
 * sub-tray alone.
 */
import { getTrayData, type TrayProduct } from './getTrayData';
import { product, sevenProducts } from './sampleProducts';

const subTrayOf = (productsDetails?: TrayProduct[]) =>
  getTrayData({ subtrayAccountJson: { items: [], isLoading: false }, productsDetails }).products
    .subTray;

// The second product has no name and so falls back to the title key of its kind. The last two, one
// of an unknown kind and one without characteristics, yield no card.
it('names and numbers the products, and leaves out unknown kinds', () => {
  const { subTrayItems } = subTrayOf([
    product('GsmSubscription', '+420 777 123 456', 'Mine'),
    product('FixSubscription', '222 333 444'),
    product('Unheard'),
    { productCharacteristic: null, relatedParty: null },
  ]);
  expect(subTrayItems.map(({ itemTitle, itemSubTitle }) => [itemTitle, itemSubTitle])).toEqual([
    ['Mine', '777 123 456'],
    ['dashboard_fix_voice_title', '222333444'],
  ]);
});

it('orders the categories, and expands from seven products on', () => {
  const { expandedTrayItems, isExpandedTrayEnabled } = subTrayOf(sevenProducts);
  // The ids follow the categories table, and id 1 is absent because its group is empty.
  expect(expandedTrayItems.map(({ id, products }) => [id, products.length])).toEqual([
    [2, 3],
    [3, 2],
    [4, 1],
    [5, 1],
  ]);
  expect(isExpandedTrayEnabled).toBe(true);
  // Six products are still within one row.
  expect(subTrayOf(sevenProducts.slice(1)).isExpandedTrayEnabled).toBe(false);
  expect(subTrayOf()).toMatchObject({ subTrayItems: [], expandedTrayItems: [] });
});
