import { selectSIMProductId } from '../orders/productTree';
import type { Line } from '../orders/useLine';
import { ifComplete } from '../orders/useLineOrder';

/** What the order of a new card or eSIM refers to. */
export const selectSwapIds = ({ root, caNumber, tree }: Line) =>
  ifComplete({ ...root, caNumber, level2ProductInstanceID: selectSIMProductId(tree) });
