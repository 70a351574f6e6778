/*
 * Runs the shared order cases over the roads of all lines, joined into one list.
 */
import { crossRoads, orderCases } from './testing/cases';
import { roadsOfLines } from './testing/roads';

crossRoads(Object.values(roadsOfLines).flat(), orderCases);
