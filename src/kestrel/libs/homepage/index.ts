// All that the library offers. A screen that needs a few of them takes each from its own file.
export { ErrorCard } from '@/packages/homepage/ErrorCard/ErrorCard';
export { PercentageIndicator } from '@/packages/homepage/PercentageIndicator/PercentageIndicator';
export { PointsBadge } from '@/packages/homepage/PointsBadge/PointsBadge';
export { Highlights } from './highlights/Highlights';
export { Homepage } from './frame/Homepage';
export { ProductSelector } from './productSelector/ProductSelector';
export { ProductDetailType } from './productSelector/productSelectorItem';
