// All that a host may use. A screen that needs a few of them takes each from its own file.
export { ErrorCard } from './ErrorCard/ErrorCard';
export { homepageEn } from './homepageEn';
export { PercentageIndicator } from './PercentageIndicator/PercentageIndicator';
export { Pimo } from './Pimo/Pimo';
export { PimoAssets } from './Pimo/pimoAssets';
export { PointsBadge } from './PointsBadge/PointsBadge';
export {
  Assets as HomepageAssets,
  default as Homepage,
  Highlights,
  ProductDetailType,
  ProductSelector,
  QuickLinks,
  SeasonalOffersCard,
  Stories,
  Timer,
  WhatsNew,
} from './sections';
