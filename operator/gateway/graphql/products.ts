/*
 * Describes the caller's subscriptions as products with their parts. getProducts picks the lines
 * by related party, describeProduct builds the outer product of each, and describeParts fills in
 * the service, SIM, tariff and add-ons when the nested field is read. The ids of all these are
 * built from the service number in one place, so they agree between calls. Marketplace access is
 * added to the list depending on who asks and about what.
 */
import type {
  Characteristic,
  QuerygetProductsArgs,
  TMF637Product,
} from '../../../src/graphql/generated/schema';
import { type Offering, inLanguage, offerings, priceNow } from '../../state/catalogue';
import type { Product, ProductType } from '../../state/customer';
import { midnightOf } from '../../state/dates';
import { type Caller } from '../caller';
import { type Context, requireCaller } from './context';
import { productsOf } from './lines';
import { describeMarketplaceAccess } from './marketplace';
import { describeCharacteristics, money } from './offerings';

/**
 * Typed by ProductType, so a new type of product doesn't compile until it has its name here.
 */
export const subscriptionTypes: Record<ProductType, string> = {
  mobile: 'GsmSubscription',
  fms: 'FmsSubscription',
  tv: 'KrtvSubscription',
  broadband: 'FbbSubscription',
  fixvoice: 'FixSubscription',
  bastionix: 'SecSubscription',
};

/** The ids of the products that a subscription consists of. */
const productIds = ({ serviceNumber, tariff }: Product) => ({
  root: `${serviceNumber}-0`,
  service: `${serviceNumber}-1`,
  sim: `${serviceNumber}-2`,
  tariff: `${serviceNumber}-${tariff}`,
  // Add-ons share the pattern of the tariff id, so a line with the same add-on listed twice would
  // give two products of one id.
  addOn: (offering: string) => `${serviceNumber}-${offering}`,
});

const recurring = (value: number) => [
  { priceType: 'Recurring', price: { taxIncludedAmount: money(value) } },
];

/**
 * Leaves out entries that are undefined, so callers can pass optional values as they are: a line
 * without a payment gets no renewalDate at all.
 */
const named = (values: Record<string, string | undefined>): Characteristic[] =>
  Object.entries(values).flatMap(([name, value]) =>
    value === undefined ? [] : [{ id: name, name, value, valueType: 'string' }],
  );

/**
 * Lists the service, then the SIM if there is one, the tariff and the add-ons. All but the add-ons
 * take the status of the line. The tariff shows the amount of the recurring payment where the line
 * has one and the current catalogue price otherwise, while the outer product shows the catalogue
 * price in either case.
 */
function describeParts(product: Product, language: Context['language']): TMF637Product[] {
  const ids = productIds(product);
  const { state: status, type, addOns, payment } = product;
  const tariff: Offering = offerings[product.tariff];
  const tariffName = inLanguage(tariff.name, language);
  // Television has its own offering; all other types, broadband and fixed voice included, go by
  // the same one.
  const service = type === 'tv' ? 'PRKRTV' : 'PRGSMSUB';
  return [
    {
      id: ids.service,
      name: subscriptionTypes[type],
      status,
      productOffering: { id: service, name: subscriptionTypes[type] },
    },
    ...(product.sim
      ? [{ id: ids.sim, name: 'SIM', status, productOffering: { id: 'SIM', name: 'SIM' } }]
      : []),
    {
      id: ids.tariff,
      name: tariffName,
      status,
      productOffering: { id: product.tariff, name: tariffName },
      productPrice: recurring(payment?.amount ?? priceNow(tariff)),
      productCharacteristic: [
        ...describeCharacteristics(tariff, language),
        ...named({
          renewalDate: payment?.next,
          periodDurationUnitOfMeasure: type === 'bastionix' ? 'Month' : undefined,
        }),
      ],
    },
    ...addOns.map(({ offering: id, pieces, isEnded, isCancelled }): TMF637Product => {
      const offering: Offering = offerings[id];
      // Only used once the add-on has ended: isCancelled on one that hasn't ended still leaves it
      // active.
      const ending = isCancelled ? 'cancelled' : 'terminated';
      return {
        id: ids.addOn(id),
        name: inLanguage(offering.name, language),
        description: offering.description && inLanguage(offering.description, language),
        status: isEnded ? ending : 'active',
        productOffering: { id, name: inLanguage(offering.name, language) },
        productPrice: recurring(offering.price),
        productCharacteristic: [
          ...describeCharacteristics(offering, language),
          ...named({
            bucketUsageTypes: offering.addOn?.usageType,
            usage: offering.addOn?.usageType,
          }),
          {
            id: 'technicalParameters|Buckets:limited:value',
            name: 'value',
            value: String(pieces),
            valueType: 'number',
          },
        ],
      };
    }),
  ];
}

export function describeProduct(
  { customer }: Caller,
  product: Product,
  language: Context['language'],
): TMF637Product {
  const { billingAccountId, serviceNumber, state: status } = product;
  const tariff: Offering = offerings[product.tariff];
  const name = inLanguage(tariff.name, language);
  // Looked up in the whole customer, not in the reach, so that an employee who sees no billing
  // accounts still gets the payer's name and account. If no payer is found the line is described
  // as Postpaid.
  const payer = customer.billingAccounts.find(({ id }) => id === billingAccountId);
  return {
    id: productIds(product).root,
    name: product.name ?? name,
    status,
    startDate: midnightOf(product.since),
    productAction: status === 'suspended' ? [{ status, actionReason: 'payment' }] : [],
    productOffering: { id: product.tariff, name },
    productPrice: recurring(priceNow(tariff)),
    productCharacteristic: named({
      subscriptionType: subscriptionTypes[product.type],
      tariffProductOfferingId: product.tariff,
      tariffProductOfferingName: name,
      billingProfilePaymentType: payer?.type === 'PRE' ? 'Prepaid' : 'Postpaid',
    }),
    productRelationship: [],
    relatedParty: [
      { id: serviceNumber, name: serviceNumber, role: 'subscriber' },
      { id: billingAccountId, name: payer?.name, role: 'billingAccount' },
      { id: payer?.accountId, role: 'owningAccount' },
    ],
    // Worked out only for a query that selects it.
    get product() {
      // Runs on each read of the property. Spreading or copying the product would read it too and
      // so build the parts for every line.
      return describeParts(product, language);
    },
  };
}

export const productQueries = {
  getProducts: (_: unknown, { query }: QuerygetProductsArgs, context: Context) => {
    const caller = requireCaller(context);
    const party = query.relatedParty ?? {};
    // No related party is passed on as an empty object; which lines that means is up to
    // productsOf.
    const lines = productsOf(caller, party);
    const isOfLine = party.role === 'subscriber' || party.role === 'product';
    // An employee can ask about nothing but their line, so the company's marketplace comes with that.
    const isEmployee = caller.reach.billingAccounts.length === 0;
    // Marketplace access is left out in one case only: a question about a single line from
    // somebody who can see billing accounts. An employee gets it with the line, and a question
    // about an account includes it for anyone.
    return [
      ...lines.map((product) => describeProduct(caller, product, context.language)),
      ...(isOfLine && !isEmployee ? [] : describeMarketplaceAccess(caller, lines)),
    ];
  },
};
