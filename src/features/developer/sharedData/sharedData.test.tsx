/*
 * Checks the shared data screen, the group calculation and the product mock, each against what a
 * user or the model would read from them.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { Product } from '@/graphql/products/products';
import { getGroupCharacteristics } from '@/graphql/model/product';
import { getBoxData } from '@/graphql/model/shelfSelectors';
import { answer } from '@/graphql/testing/answer';
import { renderWithProviders } from '@/testing/render';
import {
  productsAndServicesBoxKey,
  productsAndServicesMockState,
} from '../mocks/productsAndServices';
import { getGroupSharedData } from './buckets';
import GDPServiceManagement from './GDPServiceManagement';

it('shows the group, and moves the share of one number', () => {
  renderWithProviders(<GDPServiceManagement />, { language: 'en' });
  expect(screen.getByText('4 members')).toBeTruthy();
  expect(screen.getByText('left of 20 GB')).toBeTruthy();
  fireEvent(screen.getAllByTestId('Slider')[1]!, 'valueChange', 12.5);
  expect(screen.getByText('Your data allocation: 0 GB')).toBeTruthy();
  expect(screen.getAllByText('Data allocation: 13 GB')).toHaveLength(1);
});

// The first bucket has no group counter and must be passed over. In the second, the product's own
// 1024 comes first and must not be taken for the total: 4096 less 1024 MB is 3 GB.
it("counts the group's figures from its own counters alone", () => {
  const counter = (level: string, counterType: string, amount: number) => ({
    level,
    counterType,
    value: { amount, units: 'MB' },
  });
  const own = counter('product', 'total', 1024);
  const ofGroup = [counter('group', 'total', 4096), counter('group', 'used', 1024)];
  expect(
    getGroupSharedData(answer([{ bucketCounter: [own] }, { bucketCounter: [own, ...ofGroup] }])),
  ).toMatchObject({ total: { value: '4' }, remaining: { value: '3' } });
});

// Ties the mock to the model: renaming a characteristic there would break this reading without a
// type error.
it('has mock products that the model reads as those of an administrator', () => {
  const products = getBoxData(productsAndServicesMockState.details, productsAndServicesBoxKey);
  expect(getGroupCharacteristics((products as Product[])[0]!)).toMatchObject({
    isAdmin: true,
    membersCount: '3',
  });
});
