import { crossRoads, pageCases } from './testing/cases';
import { roadsOfPurchases, tvRepayment } from './testing/roads';

crossRoads(
  [...Object.values(roadsOfPurchases), tvRepayment].map(({ other }) => other),
  pageCases,
);
