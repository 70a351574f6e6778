import { crossRoads, pageCases } from './testing/cases';
import { bill, cardChange, repayment, topUp } from './testing/roads';

crossRoads([bill, topUp, cardChange, repayment], pageCases);
