/*
 * Shows the product selector with mock data in its states: loaded, loading, failed and with
 * renaming. Selector supplies the defaults, and each sample overrides what it needs, since its
 * props are spread last.
 */
import { SampleProviders } from '@/core/ui/SampleProviders';
import type { Sample } from '@/packages/foundation/sample';
import { ProductSelector, type ProductSelectorProps } from './ProductSelector';
import {
  productSelectorDataMock as data,
  productSelectorFilterCategoriesMock as filterCategories,
} from './productSelectorDataMock';

const Selector = (props: Partial<ProductSelectorProps>) => (
  <SampleProviders>
    <ProductSelector
      data={data}
      filterCategories={filterCategories}
      productCount={data.length}
      isHorizontal
      {...props}
    />
  </SampleProviders>
);

export const Loaded: Sample = () => <Selector />;

export const Loading: Sample = () => <Selector isLoading />;

export const Failed: Sample = ({ report }) => (
  <Selector hasError onTryAgain={report('onTryAgain')} />
);

/**
 * Takes the second and third mock entries. The onEditPress in the header is what lets the pencil
 * appear, provided the nickname flag is on.
 */
export const WithRenaming: Sample = ({ report }) => (
  <Selector
    data={data.slice(1, 3).map((entry) => ({
      ...entry,
      header: { ...entry.header, connectedVia: 'eSIM', onEditPress: report('onEditPress') },
      action2: { title: 'Top up', onPress: report('action2') },
    }))}
  />
);
