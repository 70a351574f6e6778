/*
 * Renders the same data once in each layout, showing which fields each of them uses.
 */
import type { Sample } from '@/packages/foundation/sample';
import { ProductDetail, ProductDetailType } from './ProductDetail';

const data = { iconName: 'edit', title: 'usage_type_data', detail: '/ 10 GB', balance: '4 GB' };

export const Layouts: Sample = () =>
  Object.values(ProductDetailType).map((type) => (
    <ProductDetail key={type} type={type} {...data} usage={40} />
  ));
