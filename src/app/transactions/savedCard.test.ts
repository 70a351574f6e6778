/*
 * Crosses the order cases with each purchase's `saved` road, the TV repayment's too, plus
 * `atOnce`.
 */
import { crossRoads, orderCases } from './testing/cases';
import { atOnce, roadsOfPurchases, tvRepayment } from './testing/roads';

const withCards = [...Object.values(roadsOfPurchases), tvRepayment];
crossRoads([...withCards.map(({ saved }) => saved), atOnce], orderCases);
