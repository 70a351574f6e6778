import type { Maybe } from '../generated/schema';
import {
  AccountCharacteristicsName,
  getProductCharacteristicByName,
  type Characteristics,
} from './characteristics';
import { BillingAccountType, ProductTypes } from './productTypes';

export interface BillingAccountRecord {
  id: Maybe<string>;
  accountType: Maybe<string>;
  accountCharacteristics: Maybe<Characteristics>;
}

export const findBillingAccountById = <Account extends BillingAccountRecord>(
  accounts: readonly Account[] | null | undefined,
  wanted: string,
) => accounts?.find(({ id }) => id === wanted);

/** Whether the account pays for a digital subscription. */
export const isDigisubBillingAccount = (account?: BillingAccountRecord | null) =>
  Boolean(
    getProductCharacteristicByName(
      account?.accountCharacteristics,
      AccountCharacteristicsName.IS_DIGISUB,
    )?.value,
  );

export const hasDigiSub = (
  accounts?: BillingAccountRecord | readonly BillingAccountRecord[] | null,
) => [accounts].flat().some(isDigisubBillingAccount);

export function getProductTypeByBillingAccount(account?: BillingAccountRecord | null) {
  if (account?.accountType !== BillingAccountType.PRE) return ProductTypes.POSTPAID;
  return isDigisubBillingAccount(account) ? ProductTypes.DIGISUB : ProductTypes.PREPAID;
}

export const mapProductType = ({
  billingAccount,
}: {
  billingAccount?: BillingAccountRecord | null;
}) => ({ productType: getProductTypeByBillingAccount(billingAccount) });

interface WithPlans {
  financialPlan: Maybe<
    readonly { id: Maybe<string>; name: Maybe<string>; description: Maybe<string> }[]
  >;
}

/** The plan that lets the customer put off a payment; its description is the number of days. */
export const findPTPEligiblePlan = (account?: WithPlans | null) =>
  account?.financialPlan?.find(
    ({ id, name, description }) =>
      id === 'PTP' && name === 'ptp-eligible' && Number(description) > 0,
  );

/** Whether the customer has put off the present payment already. */
export const hasPutOffPayment = (account?: WithPlans | null) =>
  Boolean(account?.financialPlan?.some(({ id, name }) => id === 'PTP' && name === 'ptp-requested'));

export interface WithCycle {
  billStructure: Maybe<{
    cycleSpecification: Maybe<{
      validFor: Maybe<{ startDateTime: Maybe<string>; endDateTime: Maybe<string> }>;
    }>;
  }>;
}

/** The period of a billing account that has not been billed yet. */
export const getCycle = (payer?: WithCycle) => payer?.billStructure?.cycleSpecification?.validFor;
