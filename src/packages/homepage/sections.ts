// The kit's inner list: its sections, with the types of stories and the scaffold as the default.
export { HomepageAssets as Assets } from './assets';
export { Highlights } from './Highlights/Highlights';
export { Homepage as default } from './Homepage/Homepage';
export { ProductDetailType } from './ProductDetail/ProductDetail';
export { ProductSelector } from './ProductSelector/ProductSelector';
export { QuickLinks } from './QuickLinks/QuickLinks';
export { SeasonalOffersCard } from './SeasonalOffersCard/SeasonalOffersCard';
export { Stories } from './Stories/Stories';
export { StoryType as StoryEnum } from './Stories/story';
export { Timer } from './Timer/Timer';
export { WhatsNew } from './WhatsNew/WhatsNew';
