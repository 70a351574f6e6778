import { crossRoads, orderCases } from './testing/cases';
import {
  activation,
  cancellation,
  change,
  newESim,
  renewal,
  suspension,
  tvCancellation,
} from './testing/roads';

crossRoads(
  [renewal, change, suspension, cancellation, tvCancellation, newESim, activation],
  orderCases,
);
