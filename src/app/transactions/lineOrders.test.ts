import { crossRoads, orderCases } from './testing/cases';
import {
  activation,
  cancellation,
  change,
  newCard,
  newESim,
  renewal,
  suspension,
  tvCancellation,
} from './testing/roads';

crossRoads(
  [renewal, change, suspension, cancellation, tvCancellation, newESim, newCard, activation],
  orderCases,
);
