import { iconSources } from '@/packages/foundation/images/iconSources';

/** The assistant's face, and the cross that closes its notification. */
export const PimoAssets = iconSources({ pimo: 'ic_pimo', close: 'ic_close_black' });
