/*
 * Crosses the page cases with the payment roads, their groups flattened one level.
 */
import { crossRoads, pageCases } from './testing/cases';
import { roadsOfPayments } from './testing/roads';

crossRoads(Object.values(roadsOfPayments).flat(), pageCases);
