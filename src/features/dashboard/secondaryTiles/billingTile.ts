/*
 * Builds the billing tile of the dashboard, or decides that there is none. The hook finds the
 * post-paid line of the current account, works out which billing accounts pay, reads their bills
 * and the line's usage, and hands all this as one set of facts to mapCustomerBillConfig. That
 * function picks a status from the sorted bills and draws either a red tile for a bill to pay or a
 * plain one for the running spending. The billing accounts have to be read before the bills, since
 * the ids for the bills come from them. An undefined result means that the answer is still
 * awaited, an empty list that no tile applies.
 */
import { crowns, formatMoney } from '@/core/format/crowns';
import { today } from '@/core/language/clock';
import { getMonth, getShortDateWithFullYearUnified } from '@/core/language/dates';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectProductAssets } from '@/core/session/assetSelectors';
import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { isPostPaid, notEmpty } from '@/core/session/predicates';
import { EntityTypes, Roles, type UserAsset } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useThemeImages } from '@/core/theme';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { useGetCustomerBills } from '@/graphql/billing/customerBills';
import { mergeStates } from '@/graphql/client/mergeStates';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import type { Maybe, Quantity } from '@/graphql/generated/schema';
import { judgeBill } from '@/graphql/model/billState/billingCardState';
import { billingComparator } from '@/graphql/model/billState/billOrder';
import { TBillingState, type BillRecord } from '@/graphql/model/billState/billRecords';
import { getUnpaidBills, IsUserSipoBillType } from '@/graphql/model/billState/findBills';
import { getUserMoneyChargeBucketCounter } from '@/graphql/model/billState/moneyCharge';
import { getCycle, type BillingAccountRecord } from '@/graphql/model/billingAccount';
import { BillingAccountType } from '@/graphql/model/productTypes';
import { useSubscriberUsageConsumption } from '@/graphql/usage/usageConsumption';
import { Translator } from '@/packages/foundation/services/translator';
import { useSourceState } from '../primaryTiles/sources/useSourceState';
import {
  getAmountBody,
  baseTile,
  imagesOnRed,
  redLook,
  type SourceState,
  type Tile,
  type Tiles,
  type TileSource,
} from './tileParts';

/**
 * The due date may be null; the footer then asks for payment without naming a day.
 */
type Bill = BillRecord & { paymentDueDate: Maybe<string> };

interface Account {
  id?: string;
  entityType?: string;
}

const roles: Partial<Record<string, Roles>> = {
  [EntityTypes.OWNING_ACCOUNT]: Roles.OWNING_ACCOUNT,
  [EntityTypes.BILLING_ACCOUNT]: Roles.BILLING_ACCOUNT,
};

/**
 * An entity type with no entry in the table above counts as a subscriber, so a new kind of account
 * needs an entry there if it is to have a role of its own.
 */
const getUserRole = ({ entityType = '' }: Account) => roles[entityType] ?? Roles.SUBSCRIBER;

/**
 * The account may be the line itself or something related to it. With account id B1, a post-paid
 * asset S7 whose relatedAsset holds B1 is found as S7. The first match wins, and undefined means
 * that nothing post-paid belongs to the account.
 */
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
  // A billing account pays for itself, even before the list of accounts has arrived. Other
  // accounts take each POST account in that list, so they get no ids until it is there.
  const payers =
    account.entityType === EntityTypes.BILLING_ACCOUNT
      ? [account]
      : billingAccounts.filter(({ accountType }) => accountType === BillingAccountType.POST);
  return payers.map(({ id }) => id).filter(notEmpty);
}

/**
 * These are the looks of the tile. No look at all is expressed by undefined in mapBillingStatus,
 * not by a member here.
 */
enum IBillingType {
  CURRENT_SPEND = 'CURRENT_SPEND',
  UNPAID = 'UNPAID',
  UNPAID_SIPO = 'UNPAID_SIPO',
}

/** After a bill in one of these, the tile shows what has been spent since. */
const statesBeforeSpending = [
  TBillingState.SENT,
  TBillingState.SETTLED,
  TBillingState.ON_HOLD,
  TBillingState.PARTIALLY_PAID,
];

/**
 * The order of the bills is kept, so the first of a sorted list is still the first after
 * filtering.
 */
const filterCustomerBillsByState = (bills: readonly Bill[], states: readonly unknown[]) =>
  bills.filter(({ state }) => states.includes(state));

interface BillingFacts extends TileSource {
  /** The newest of each billing account. */
  bills: readonly Bill[];
  /**
   * A missing amount is drawn as zero crowns, not as an error.
   */
  spending?: Quantity | null;
  /** Of the running period, which goes by that month here as on the bills. */
  periodStart?: string | null;
  isEndUser: boolean;
}

/** The newest bill of either kind. */
interface NewestBills {
  /**
   * Set just for a bill that getUnpaidBills returns and that is in the SENT state.
   */
  unpaid?: Bill;
  /**
   * SENT is among the accepted states here too, so this can be the same bill as the unpaid one.
   */
  current?: Bill;
}

/**
 * An unpaid bill goes before everything else. Without one, a payer needs an earlier bill to see
 * the spending, while an end user sees it with no bills at all. A payer with neither gets
 * undefined, and so no tile.
 */
function mapBillingStatus({ unpaid, current }: NewestBills, { bills, isEndUser }: BillingFacts) {
  if (!unpaid) return current || isEndUser ? IBillingType.CURRENT_SPEND : undefined;
  // The question is put to the whole set of unpaid bills, not to the single bill that was picked.
  return IsUserSipoBillType(getUnpaidBills(bills)) ? IBillingType.UNPAID_SIPO : IBillingType.UNPAID;
}

function getBillingTileProps(
  status: IBillingType,
  unpaid: Bill | undefined,
  { spending, periodStart, images }: BillingFacts,
): Partial<Tile> {
  // The unpaid bill is not looked at here. Math.floor makes a spending of 199.90 count as 199, so
  // the tile does not run ahead of what was spent. When the start of the period is not known, the
  // month is that of today.
  if (status === IBillingType.CURRENT_SPEND) {
    return {
      header: { iconName: images.icSystemBilling, text: 'secondary_tile_billing_header' },
      Body: getAmountBody(crowns(spending ? spending.amount : 0, Math.floor)),
      footer: { text: getMonth(periodStart || today()) },
    };
  }
  // The footer tests this formatted date, so an empty result leads to the general request to pay
  // instead of a sentence with a gap.
  const date = getShortDateWithFullYearUnified(unpaid?.paymentDueDate ?? '');
  const [header, footer] =
    status === IBillingType.UNPAID_SIPO
      ? ['secondary_tile_SIPO_payment_header', 'secondary_tile_SIPO_payment_due_date']
      : ['secondary_tile_billing_header', 'secondary_tile_billing_pay_by'];
  // The red look comes first so that the header and body below can replace its parts. The amount
  // is the one judgeBill works out, not a field read straight from the bill.
  return {
    ...redLook,
    header: { iconName: imagesOnRed.icSystemBilling, text: header },
    Body: getAmountBody(formatMoney(judgeBill(unpaid).amount), { inverted: true }),
    footer: { text: date ? Translator.translate(footer, [], { date }) : 'secondary_tile_to_pay' },
  };
}

/**
 * The look overrides the base, and onPress comes last so that no look can replace it. An empty
 * look leaves the base tile with its state, which is how a failure is drawn.
 */
const prepareBillingConfigTile = (look?: Partial<Tile>, state?: SourceState): Tile => ({
  ...baseTile(2, state),
  ...look,
  onPress: () => navigationAdapter.navigateWithCounter('BillingScreenSecond'),
});

/**
 * The newest unpaid bill, or else what has been spent since the last one. The state among the facts
 * is that of the spending, for which a bill to be paid does not wait.
 */
export function mapCustomerBillConfig(facts: BillingFacts): Tile[] {
  // Sorting works in place, so it is done on a copy; the bills belong to the query result.
  const sorted = [...facts.bills].sort(billingComparator);
  const unpaid = getUnpaidBills(sorted)?.find(({ state }) => state === TBillingState.SENT);
  const [current] = filterCustomerBillsByState(sorted, statesBeforeSpending);
  const status = mapBillingStatus({ unpaid, current }, facts);
  if (!status) return [];
  const look = getBillingTileProps(status, unpaid, facts);
  // With an unpaid bill the tile gets no state, so usage that is loading or has failed cannot hide
  // the amount due.
  return [prepareBillingConfigTile(look, unpaid ? undefined : facts)];
}

/** Follows the current account, not the card in front. */
export function useBillingConfig(): Tiles {
  const images = useThemeImages();
  const account: Account = useAppSelector(selectCurrentAccount) ?? {};
  const assets = useAppSelector(selectProductAssets);
  const isEndUser = account.entityType === EntityTypes.PRODUCT;
  const line = getPostPaidAsset(account, assets);

  const accounts = useBillingAccounts();
  const ids = getBillingAccountsIds(account, accounts.data?.billingAccounts ?? [], assets);
  // The ids are empty until the accounts allow otherwise, and the bills follow once they are
  // filled.
  const bills = useGetCustomerBills(ids, 1);
  const usage = useSubscriberUsageConsumption(line?.id);

  // Without its tile, a payer whose bills are not known would think that there is nothing to pay.
  const { isLoading } = mergeStates(accounts, bills);
  const state = useSourceState(accounts, bills);
  // Just a payer with a post-paid line waits here or gets the failure tile. End users, and
  // accounts without such a line, have no ids to ask bills for, so they go straight on.
  if (line && !isEndUser) {
    if (state.isLoading) return undefined;
    if (state.isError) {
      const failure = { isLoading, isError: true, refetch: retryFailedQueries };
      return [prepareBillingConfigTile({}, failure)];
    }
  }

  const payers = accounts.data?.billingAccounts?.filter(({ id }) => id && ids.includes(id));
  // The period is taken from the payer related to the line, and from the first payer if none is
  // related. With payers B1 and B2 and a line related to B2, the month is that of B2.
  const payer = payers?.find(({ id }) => line?.relatedAsset?.some((asset) => asset.id === id));
  const consumptions = usage.data?.subscriberUsageConsumption?.[0]?.usageConsumption;
  return mapCustomerBillConfig({
    bills: bills.data?.customerBills ?? [],
    spending: getUserMoneyChargeBucketCounter(consumptions, isEndUser, getUserRole(account))?.value,
    periodStart: getCycle(payer ?? payers?.[0])?.startDateTime,
    isEndUser,
    images,
    isLoading: usage.isLoading,
    isError: usage.isError,
    refetch: usage.refetch,
  });
}
