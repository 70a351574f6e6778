/*
 * Joins the English tables of the packages into one flat catalogue, in which a key no longer tells
 * its table.
 */
import { mergeTables } from '../../mergeTables';
import businessKit from './businessKit';
import device from './device';
import myPlan from './myPlan';
import others from './others';
import paymentKit from './paymentKit';

/**
 * `Object.assign` lets the later table win, so a key present in two of them would lose its earlier
 * text without an error.
 */
export const en = mergeTables(businessKit, device, myPlan, others, paymentKit);
