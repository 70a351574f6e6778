/*
 * Groups pictures by component type and derives the dark table from the light one, so that both
 * keep the same shape.
 */
import { bitmaps } from './bitmaps';
import { iconSource } from './iconSource';

const logos = bitmaps({
  primary: require('@/packages/foundation/assets/Logo/red.png'),
  secondary: require('@/packages/foundation/assets/Logo/white.png'),
});

const chevrons = bitmaps({
  primary: require('@/packages/foundation/assets/Icons/ic_chevron_down.png'),
  secondary: require('@/packages/foundation/assets/Icons/ic_chevron_down_white.png'),
});

const background = bitmaps({
  tertiary: require('@/packages/foundation/assets/Background/brandBackground.png'),
});

/** Pictures by the type of the component that shows them; the secondary type has dark ground. */
export const TImages = {
  KRLogo: logos,
  ic_close: { primary: iconSource('ic_close_black'), secondary: iconSource('ic_close_white') },
  ic_chevron_down: chevrons,
  background,
};

/**
 * The primary type takes the secondary close and chevron here, so `ic_close.primary` gives
 * `ic_close_white`. The inner spreads keep the `secondary` entries, and `KRLogo` and `background`
 * are shared unchanged.
 */
export const darkTImages: typeof TImages = {
  ...TImages,
  ic_close: { ...TImages.ic_close, primary: TImages.ic_close.secondary },
  ic_chevron_down: { ...chevrons, primary: chevrons.secondary },
};
