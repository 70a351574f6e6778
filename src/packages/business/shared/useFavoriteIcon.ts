import { useState } from 'react';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';

/** A card's favourite mark, which lasts as long as the card, and the heart that shows it. */
export function useFavoriteIcon(
  images: Record<'ic_active_heart' | 'ic_inactive_heart', PictureSource>,
) {
  const [isCardFav, setIsCardFav] = useState(false);
  return {
    isCardFav,
    setIsCardFav,
    favoriteIcon: isCardFav ? images.ic_active_heart : images.ic_inactive_heart,
  };
}
