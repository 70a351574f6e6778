import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { amountFormatter, simpleFormat } from '@/core/format/money';
import { now } from '@/core/language/clock';
import { getMonth, getShortDateWithFullYearUnified } from '@/core/language/dates';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectProductAssets } from '@/core/session/assetSelectors';
import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { isPostPaid, notEmpty } from '@/core/session/predicates';
import { EntityTypes, Roles, type UserAsset } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useThemeImages, type ThemeImages } from '@/core/theme';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { useGetCustomerBills } from '@/graphql/billing/customerBills';
import type { Quantity, TMF678CustomerBill } from '@/graphql/generated/schema';
import { billingComparator } from '@/graphql/model/billState/billOrder';
import { TBillingState, type BillRecord } from '@/graphql/model/billState/billRecords';
import { getUnpaidBills, IsUserSipoBillType } from '@/graphql/model/billState/findBills';
import { getUserMoneyChargeBucketCounter } from '@/graphql/model/billState/moneyCharge';
import type { BillingAccountRecord } from '@/graphql/model/billingAccount';
import { BillingAccountType } from '@/graphql/model/productTypes';
import { useSubscriberUsageConsumption } from '@/graphql/usage/usageConsumption';
import { Translator } from '@/packages/foundation/services/translator';
import { amountBody, baseTile, imagesOnRed, redLook, type Tile } from './tileParts';

type Bill = BillRecord & Pick<TMF678CustomerBill, 'paymentDueDate'>;

interface Account {
  id?: string;
  entityType?: string;
}

const roles: Partial<Record<string, Roles>> = {
  [EntityTypes.OWNING_ACCOUNT]: Roles.OWNING_ACCOUNT,
  [EntityTypes.BILLING_ACCOUNT]: Roles.BILLING_ACCOUNT,
};

const getUserRole = ({ entityType = '' }: Account) => roles[entityType] ?? Roles.SUBSCRIBER;

const getPostPaidAsset = (account: Account, assets: UserAsset[]) =>
  assets.find(
    (asset) =>
      isPostPaid(asset.paymentType) &&
      [asset, ...(asset.relatedAsset ?? [])].some(({ id }) => id === account.id),
  );

/** Whose bills the tile speaks of; an end user sees none. */
export function getBillingAccountsIds(
  account: Account,
  billingAccounts: readonly BillingAccountRecord[],
  assets: UserAsset[],
) {
  if (account.entityType === EntityTypes.PRODUCT || !getPostPaidAsset(account, assets)) return [];
  const payers =
    account.entityType === EntityTypes.BILLING_ACCOUNT
      ? [account]
      : billingAccounts.filter(({ accountType }) => accountType === BillingAccountType.POST);
  return payers.map(({ id }) => id).filter(notEmpty);
}

const needsNoPayment: unknown[] = [
  TBillingState.SETTLED,
  TBillingState.ON_HOLD,
  TBillingState.PARTIALLY_PAID,
];

/** What is being spent belongs to a bill's period only while that still runs. */
function getSpendingMonth(bill?: Bill) {
  const { startDateTime, endDateTime } = bill?.billingPeriod ?? {};
  const hasEnded = !!endDateTime && now().isAfter(endDateTime);
  return getMonth(startDateTime && !hasEnded ? startDateTime : now());
}

interface BillingFacts {
  /** The newest of each billing account. */
  bills: readonly Bill[];
  spending?: Quantity | null;
  isEndUser: boolean;
  images: ThemeImages;
}

/** The newest unpaid bill, or else what has been spent since the last one. */
export function mapCustomerBillConfig({
  bills,
  spending,
  isEndUser,
  images,
}: BillingFacts): Tile[] {
  const sorted = [...bills].sort(billingComparator);
  const unpaid = sorted.find(({ state }) => state === TBillingState.SENT);
  const current = sorted.find(({ state }) => needsNoPayment.includes(state));
  const tile = {
    ...baseTile(2),
    onPress: () => navigationAdapter.navigateWithCounter('BillingScreenSecond'),
  };

  if (unpaid) {
    const date = getShortDateWithFullYearUnified(unpaid.paymentDueDate ?? '');
    const [header, footer] = IsUserSipoBillType(getUnpaidBills(bills))
      ? ['secondary_tile_SIPO_payment_header', 'secondary_tile_SIPO_payment_due_date']
      : ['secondary_tile_billing_header', 'secondary_tile_billing_pay_by'];
    return [
      {
        ...tile,
        ...redLook,
        header: { iconName: imagesOnRed.icSystemBilling, text: header },
        Body: amountBody(simpleFormat(unpaid.amountDue ?? {}), { inverted: true }),
        footer: { text: Translator.translate(footer, [], { date }) },
      },
    ];
  }
  if (!current && !isEndUser) return [];
  return [
    {
      ...tile,
      header: { iconName: images.icSystemBilling, text: 'secondary_tile_billing_header' },
      Body: amountBody(amountFormatter(spending ?? { units: DEFAULT_MONEY_UNIT }, Math.floor)),
      footer: { text: getSpendingMonth(current) },
    },
  ];
}

/** Follows the current account, not the card in front. Left out while any of its data is missing. */
export function useBillingConfig() {
  const images = useThemeImages();
  const account: Account = useAppSelector(selectCurrentAccount) ?? {};
  const assets = useAppSelector(selectProductAssets);
  const isEndUser = account.entityType === EntityTypes.PRODUCT;
  const line = getPostPaidAsset(account, assets);

  const accounts = useBillingAccounts();
  const ids = getBillingAccountsIds(account, accounts.data?.billingAccounts ?? [], assets);
  const bills = useGetCustomerBills(ids, 1);
  const usage = useSubscriberUsageConsumption(line?.id);
  if ([accounts, bills, usage].some(({ isLoading, isError }) => isLoading || isError)) return [];

  const consumptions = usage.data?.subscriberUsageConsumption?.[0]?.usageConsumption;
  return mapCustomerBillConfig({
    bills: bills.data?.customerBills ?? [],
    spending: getUserMoneyChargeBucketCounter(consumptions, isEndUser, getUserRole(account))?.value,
    isEndUser,
    images,
  });
}
