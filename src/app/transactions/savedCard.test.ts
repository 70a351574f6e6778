import { crossRoads, orderCases } from './testing/cases';
import { atOnce, pack, tariff, tv, tvRepayment } from './testing/roads';

crossRoads([pack.saved, tvRepayment.saved, tv.saved, tariff.saved, atOnce], orderCases);
