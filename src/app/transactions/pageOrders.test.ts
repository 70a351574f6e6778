/*
 * Crosses the page cases with each purchase's `other` road, the TV repayment's too, plus
 * `renewalOnPage`.
 */
import { crossRoads, pageCases } from './testing/cases';
import { renewalOnPage, roadsOfPurchases, tvRepayment } from './testing/roads';

const withCards = [...Object.values(roadsOfPurchases), tvRepayment];
crossRoads([...withCards.map(({ other }) => other), renewalOnPage], pageCases);
