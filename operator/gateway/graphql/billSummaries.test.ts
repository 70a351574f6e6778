/*
 * Checks bills and their summaries through GraphQL, asked as a logged-in person. One operator
 * serves all tests, since they do no more than log in and read. The first holds each summary
 * against the bill list, the second unpacks the PDF, and the last asks for what belongs to another
 * customer.
 */
import { inflateSync } from 'node:zlib';

import { type TestOperator, startForTest } from '../../testing';

let operator: TestOperator;
beforeAll(async () => {
  operator = await startForTest();
});
afterAll(() => operator.close());

type Amount = { value: number };

const BILLS = `query($id: String!) {
  getCustomerBill(billingAccountIds: [$id]) { billNo amountDue { value } billingPeriod { startDateTime } }
}`;

const SUMMARY = `query($id: String, $billNo: String, $option: BillSummaryOptionsInput) {
  getBillSummary(
    query: { billingNo: $billNo, relatedParty: [{ id: $id, role: "billingAccount" }] }
    option: $option
  ) { billSummaryItem { totalAmount { value } } billDocument { content } }
}`;

const total = (amounts: Amount[]) => amounts.reduce((sum, { value }) => sum + value, 0);

it.each([
  ['petr.dvoracek@example.com', '2000202'],
  ['karel.sykora@example.com', '2000501'],
])('gives %s one bill a month, whose items add up to its amount', async (email, id) => {
  const ask = await operator.logInToAsk(email);
  const { getCustomerBill: bills } = await ask(BILLS, { id });
  // Collects the year and month in which each period starts, the first seven characters of its
  // date; two bills in one month would leave the set smaller than the list.
  const months = new Set<string>();
  for (const { billNo, amountDue, billingPeriod } of bills) {
    // Spares making a PDF for each bill, and the empty list below shows that the option works.
    const option = { fieldsExcluded: 'billDocument' };
    const { billSummaryItem, billDocument } = (await ask(SUMMARY, { id, billNo, option }))
      .getBillSummary;
    const amounts = billSummaryItem.map((item: { totalAmount: Amount }) => item.totalAmount);
    // Sums of decimal fractions can be off in the last digits, so they are not compared exactly.
    expect(total(amounts)).toBeCloseTo(amountDue.value);
    expect(billDocument).toEqual([]);
    months.add(billingPeriod.startDateTime.slice(0, 7));
  }
  expect(months.size).toBe(bills.length);
});

it('makes the document of a long bill on several pages, with its Czech letters', async () => {
  const ask = await operator.logInToAsk('ivana.prochazkova@example.com');
  const id = '20060301';
  const [{ billNo }] = (await ask(BILLS, { id })).getCustomerBill;
  const { billDocument } = (await ask(SUMMARY, { id, billNo })).getBillSummary;
  // Latin-1 maps each byte to one character, so the compressed streams survive as text and can be
  // turned back into the same bytes.
  const pdf = Buffer.from(billDocument[0].content, 'base64').toString('latin1');
  expect(pdf).toMatch(/^%PDF-/);
  // The word boundary keeps the page tree, of type Pages, out of the count.
  expect(pdf.match(/\/Type \/Page\b/g)?.length).toBeGreaterThan(5);
  const streams = [...pdf.matchAll(/\nstream\n(.*?)\nendstream/gs)].map(([, bytes = '']) =>
    inflateSync(Buffer.from(bytes, 'latin1')).toString('latin1'),
  );
  // The code points of č and ř, in the table that tells a reader which letters the glyphs are.
  expect(streams.join()).toContain('<010d>');
  expect(streams.join()).toContain('<0159>');
});

it('shows nobody the bill or the charges of another customer', async () => {
  const ask = await operator.logInToAsk('karel.sykora@example.com');
  await expect(ask(SUMMARY, { id: '2000202', billNo: '770020207' })).rejects.toThrow(
    'no such billing account',
  );
  // The billing account is the caller's own here, but the bill is not among its bills. The blank
  // at the end tells this message from the one about the billing account.
  await expect(ask(SUMMARY, { id: '2000501', billNo: '770020207' })).rejects.toThrow(
    'no such bill ',
  );
  const { getUsages } = await ask(
    '{ getUsages(query: { relatedParty: [{ id: "2000202", role: "billingAccount" }] }) { description } }',
  );
  expect(getUsages).toEqual([]);
});
