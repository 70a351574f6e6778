/*
 * Checks which products are merged into one card and when a business counts as having a contract,
 * using products that consist of characteristics alone.
 */
import { hasContractBasedService, mergeTmf637Products } from './businessProducts';

const characteristics = (values: Record<string, string | undefined>) => ({
  productCharacteristic: Object.entries(values).map(([name, value]) => ({ name, value })),
});

const product = (subscriptionType: string, tariffProductOfferingId?: string) =>
  characteristics({
    subscriptionType,
    tariffProductOfferingId,
    tariffProductOfferingName: 'Korimo',
  });

it('gives the lines of one tariff a common card', () => {
  const television = product('KrtvSubscription', 'A');
  const line = product('GsmSubscription', 'A');
  const other = product('GsmSubscription', 'B');
  const nameless = product('GsmSubscription');
  const protection = product('SecSubscription', 'C');

  // The two later `line` entries join the first although others stand between them. The television
  // has the same offering 'A' but may not share a card, nor does it take over as the main product.
  // Lines without an offering stay apart, even when they are the same object.
  expect(
    mergeTmf637Products([
      line,
      other,
      television,
      line,
      nameless,
      nameless,
      protection,
      protection,
      line,
    ]),
  ).toEqual([
    { key: 'A', mainProduct: line, siblings: [line, line] },
    { key: 'B', mainProduct: other, siblings: [] },
    { key: 'A', mainProduct: television, siblings: [] },
    { key: undefined, mainProduct: nameless, siblings: [] },
    { key: undefined, mainProduct: nameless, siblings: [] },
    { key: 'C', mainProduct: protection, siblings: [protection] },
  ]);
});

// One product that is not 'Prepaid' is enough, and a missing type counts as such; an empty list
// has no contract.
it.each([
  [[], false],
  [['Prepaid'], false],
  [['Prepaid', undefined], true],
  [['Postpaid'], true],
])('of %j says that there is a contract: %s', (types, hasContract) => {
  const products = types.map((billingProfilePaymentType) =>
    characteristics({ billingProfilePaymentType }),
  );
  expect(hasContractBasedService(products)).toBe(hasContract);
});
