/*
 * Builds the inputs with which the operator is asked what can be offered. They share one shape of
 * two levels: the outer item is the subscription, and the single item nested in it is what should
 * be added or replaced. Details that hold for the whole request, such as the paying account or the
 * country, stand beside the items at the top. The functions only build objects; sending them is
 * left to the caller.
 */
import { randomUuid } from '@/platform/randomUuid';
import type { TMF679ProductOfferingQualification_CreateInput } from '../generated/schema';

type Input = TMF679ProductOfferingQualification_CreateInput;
type Item = NonNullable<Input['productOfferingQualificationItem']>[number];

/** The offering of a mobile subscription, below which tariffs and add-ons stand. */
const SUBSCRIPTION = { atType: 'ProductOfferingRef', id: 'PRGSMSUB' };
export const SUBSCRIPTION_CATEGORY = 'CAT_DIGITAL_SUBSCRIPTION';

/**
 * The nested item is written after the spread of the outer one, so a list already present in item
 * would be overwritten. A type given in item or offered wins over the default.
 */
const createInput = (item: Item, offered: Item, rest: Omit<Input, 'atType'> = {}): Input => ({
  atType: 'ProductOfferingQualification_Create',
  productOfferingQualificationItem: [
    {
      atType: 'ProductOfferingQualificationItemExtended',
      ...item,
      productOfferingQualificationItem: [
        { atType: 'ProductOfferingQualificationItemExtended', ...offered },
      ],
    },
  ],
  ...rest,
});

const categories = (ids: string[]) => ids.map((id) => ({ atType: 'Category', id }));

/**
 * Asks by category instead of by a fixed offering, which leaves it to the answer to name the
 * offerings.
 */
const offeringOf = (categoryIds: string[]) => ({
  atType: 'ProductOfferingRefOrValue',
  category: categories(categoryIds),
});

const party = (role: string, id: string) => ({ atType: 'RelatedParty', role, id });

/** What anybody may buy, customer or not. */
export const createCatalogueInput = (offeringId: string, categoryIds: string[]) =>
  createInput(
    { action: 'add', productOffering: { ...SUBSCRIPTION, id: offeringId } },
    { action: 'add', productOffering: offeringOf(categoryIds) },
  );

/**
 * The two parties stand at different levels: the subscriber belongs to the nested item, the
 * billing account to the whole request.
 */
export const createSubscriberInput = (billingAccountId: string, serviceNumber: string) =>
  createInput(
    { action: 'add', productOffering: SUBSCRIPTION },
    {
      action: 'add',
      productOffering: offeringOf([SUBSCRIPTION_CATEGORY]),
      relatedParty: [party('subscriber', serviceNumber)],
    },
    { relatedParty: [party('billingAccount', billingAccountId)] },
  );

interface Migration {
  /** The offering of the tariff in force. */
  tariffId: string;
  billingAccountId: string;
  serviceNumber: string;
  /**
   * The product that stays, sent as the outer item with "noChange".
   */
  rootProductId: string;
  /**
   * The product of the present tariff, sent as the nested item with "delete"; tariffId names its
   * offering.
   */
  tariffProductId: string;
}

/**
 * Each call draws two new ids, so equal arguments do not give equal inputs. Call it when the
 * request is sent, and do not use its result to recognise a request.
 */
export const createMigrationInput = (migration: Migration) =>
  createInput(
    {
      id: randomUuid(),
      action: 'noChange',
      product: {
        atType: 'ProductRefOrValue',
        id: migration.rootProductId,
        productOffering: SUBSCRIPTION,
        relatedParty: [party('subscriber', migration.serviceNumber)],
      },
    },
    {
      id: randomUuid(),
      action: 'delete',
      product: {
        atType: 'ProductRefOrValueExtended',
        id: migration.tariffProductId,
        productOffering: {
          atType: 'ProductOfferingRef',
          id: migration.tariffId,
          category: categories([SUBSCRIPTION_CATEGORY]),
        },
      },
    },
    { relatedParty: [party('billingAccount', migration.billingAccountId)] },
  );

/**
 * The ids are fixed here, as they only have to differ within one request. The country applies to
 * the whole request: "CH" becomes a place with the id "CH" beside the items.
 */
export const createRoamingInput = (
  serviceNumber: string,
  rootProductId: string,
  countryCode: string,
) =>
  createInput(
    {
      id: 'l1',
      action: 'noChange',
      product: {
        id: rootProductId,
        productOffering: SUBSCRIPTION,
        relatedParty: [{ ...party('subscriber', serviceNumber), atReferredType: 'Product' }],
      },
    },
    {
      id: 'l2',
      action: 'add',
      productOffering: offeringOf(['CAT_DIGITAL_ROAMING', 'CAT_DIGITAL_INTERNATION_CALL']),
    },
    { place: [{ id: countryCode, atType: 'ENUM_COUNTRY' }] },
  );
