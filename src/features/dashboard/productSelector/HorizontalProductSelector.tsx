import { memo } from 'react';

import { AccountProductSelector } from './AccountProductSelector';

/** The home is drawn again with each swipe of its tiles, which is nothing to these cards. */
export const HorizontalProductSelector = memo(() => <AccountProductSelector isHorizontal />);
HorizontalProductSelector.displayName = 'HorizontalProductSelector';
