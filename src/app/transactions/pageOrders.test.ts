import { crossRoads, pageCases } from './testing/cases';
import { pack, tariff, tv, tvRepayment } from './testing/roads';

crossRoads([pack.other, tvRepayment.other, tv.other, tariff.other], pageCases);
