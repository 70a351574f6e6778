/*
 * Shows the add-ons shop filled, loading and failed, with presses and closing passed to the
 * sample's report function.
 */
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { useFailedLoad, useSampleImages } from '../sampleData';
import { AddOnsShop, type AddOnsShopProps } from './AddOnsShop';

const price = { value: 99, currency: 'Kč', unitOfMeasure: '/month' };
/**
 * Two add-ons have a category each and the third has an empty list, so the filter also meets an
 * add-on without a category.
 */
const addOns = [
  { id: '1', name: 'Extra 5 GB', icon: 'data', price, category: [{ id: 'data', name: 'Data' }] },
  {
    id: '2',
    name: 'Calls abroad',
    icon: 'calls',
    price,
    category: [{ id: 'calls', name: 'Calls' }],
  },
  { id: '3', name: 'Secure Net', icon: 'app', price, category: [] },
];

/**
 * The props are spread last, so a sample can replace the values set here.
 */
const Host = ({ report, ...props }: SampleProps & AddOnsShopProps) => (
  <AddOnsShop
    addOns={addOns}
    images={useSampleImages()}
    onItemPress={report('onItemPress')}
    krScreenProps={{ onClose: report('onClose') }}
    {...props}
  />
);

export const Full: Sample = (props) => <Host {...props} />;
export const Loading: Sample = (props) => <Host {...props} isLoading />;
export const Failed: Sample = (props) => <Host {...props} {...useFailedLoad()} />;

for (const sample of [Full, Loading, Failed]) sample.fillsScreen = true;
