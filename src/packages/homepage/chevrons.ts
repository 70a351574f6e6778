import { iconSources } from '@/packages/foundation/images/iconSources';

/** Apart from the other artwork, since the app's first screen shows them. */
export const chevrons = iconSources({
  chevronRight: 'ic_chevron_right_white',
  chevronRight_primary1: 'ic_chevron_right_red',
});
