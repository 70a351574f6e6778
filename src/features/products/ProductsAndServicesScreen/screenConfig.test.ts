/*
 * Checks that a tab's index still finds the right content once the add-ons tab is switched off.
 * Each row gives a product, the isQMA12 switch and the expected pairs of index and content.
 */
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { ProductTypes } from '@/graphql/model/productTypes';
import { loadProductAssetScreenConfig } from './screenConfig';

jest.mock('@/core/flags/isFeatureAllowed');

const productType = ProductTypes.DIGISUB;
const gsm = { subscriptionType: 'GsmSubscription' };
const tv = { subscriptionType: 'KrtvSubscription' };

test.each([
  [gsm, true, '0 MyPlanPayGo, 1 Usage, 3 Device'],
  [{ ...gsm, paymentType: 'Postpaid' }, true, '0 MyPlanPayM, 1 Usage, 3 Device'],
  [tv, true, '0 MyPlanKRTV, 1 Applications, 3 Device'],
  [{ subscriptionType: 'FbbSubscription' }, true, '0 MyPlanFBB, 2 Device'],
  [{ subscriptionType: 'SecSubscription' }, true, '0 MyPlanBastionix'],
  [{ subscriptionType: 'SohoSubscription' }, true, ''],
  [{ ...gsm, productType }, true, '0 Overview, 1 Usage, 2 History, 4 Offers'],
  [{ ...tv, productType }, true, '0 Overview, 1 History, 2 Device'],
  [{ ...tv, productType }, false, '0 Overview, 1 History'],
])('without the add-ons each tab of %j still leads to its content', (kind, isQMA12, expected) => {
  // Every flag except that of the add-ons is on, so the device tab of a mobile product keeps index
  // 3 and leaves a gap at 2.
  jest.mocked(isFeatureAllowed).mockImplementation((flag) => flag !== 'BPU_2196_ADDONS_TAB');
  const { tabs, screens } = loadProductAssetScreenConfig(kind, isQMA12);
  const pages = tabs.map(({ index }) => `${index} ${screens[index]?.name}`).join(', ');
  // Shortens the component names for the table: SubscriptionHistoryContent becomes History and
  // UsageTabContent becomes Usage.
  expect(pages.replace(/Subscription|(Tab)?Content/g, '')).toBe(expected);
});
