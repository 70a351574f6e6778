/*
 * Finds the place of a charge on a bill from its category codes, which arrive as name and value
 * pairs for the levels lev1 to lev4. The levels are first reduced to one code, and the position of
 * that code in a single table is the place.
 */
import type { Characteristic } from '@/graphql/model/characteristics';

/** The categories of charges in the order in which a bill lists them. */
const Category = {
  RECURRING: '100002',
  VOICE: '10001',
  ROAMING_VOICE: '430000031',
  CALLING_ABROAD: 'TBD',
  SMS: '50001',
  ROAMING_SMS: '430001031',
  MMS: '60001',
  ROAMING_MMS: '430004031',
  DATA: '20001',
  ROAMING_DATA: '430002031',
  INSTALMENT: 'INSTALMENT',
  HARDWARE_RENTAL: '460027431',
  TRANSFERRED: 'transferredAmount',
  THIRD_PARTIES: '100001',
  OTHER: 'OTHER_PAYMENTS',
  BILLING_ACCOUNT: 'ALL_BA_PAYMENTS',
  USAGE: '100011',
} as const;

type Code = (typeof Category)[keyof typeof Category];
type Categories = readonly Characteristic[] | null | undefined;

/**
 * Places follow the order of the entries above, so RECURRING is 1, VOICE 2 and OTHER 15. Inserting
 * or moving an entry shifts those after it.
 */
export const priorityMap = Object.fromEntries(
  Object.values(Category).map((code, index) => [code, { priority: index + 1 }]),
) as Record<Code, { priority: number }>;

const domestic = [Category.VOICE, Category.SMS, Category.MMS, Category.DATA];
const roaming = [
  Category.ROAMING_VOICE,
  Category.ROAMING_SMS,
  Category.ROAMING_MMS,
  Category.ROAMING_DATA,
];

const atLevel = (categories: Categories, level: number) =>
  categories?.find(({ name }) => name === `lev${level}`)?.value;

export const isTransferred = (categories: Categories) =>
  atLevel(categories, 3) === Category.TRANSFERRED;

/**
 * The order of the tests is the precedence. A recurring charge wins at once; a usage needs both
 * its lev3 code and a known kind, domestic at lev1 before roaming at lev2. A usage of unknown kind
 * falls through to the later tests and may end as OTHER.
 */
function getCode(categories: Categories): Code {
  const [first, second, third, fourth] = [1, 2, 3, 4].map((level) => atLevel(categories, level));
  if (third === Category.RECURRING) return third;
  const usage = domestic.find((code) => code === first) ?? roaming.find((code) => code === second);
  if (third === Category.USAGE && usage) return usage;
  if (fourth === Category.HARDWARE_RENTAL) return fourth;
  if (third === Category.TRANSFERRED) return third;
  return first === Category.THIRD_PARTIES ? first : Category.OTHER;
}

/** The place of a charge on the bill, counted from 1. */
export const getPriority = (categories: Categories, isBillingAccountLevel = false) =>
  priorityMap[isBillingAccountLevel ? Category.BILLING_ACCOUNT : getCode(categories)].priority;
