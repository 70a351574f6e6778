import { loadLater } from '@/packages/foundation/services/loadLater';

// The first screen of a visitor loads all of this, so nothing here may read a customer's products.
export { CvmBannersSection } from './sections/banners/CvmBannersSection';
export { NeedHelpSection } from './sections/NeedHelpSection';
export { dashboardHomeStyles } from './shell/dashboardHomeStyles';
export { ScreenWrapper } from './shell/ScreenWrapper';

export const BlockQMAUsers = loadLater(() => import('./guards/BlockQMAUsers'));
