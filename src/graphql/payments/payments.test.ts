import { renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  mutate,
  startOperator,
  stateOf,
  wrapper,
  type RunningOperator,
} from '../testing/runningOperator';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { useGetBillingAccount } from '../billing/billingAccount';
import { useGetBills } from '../billing/bills';
import { queryClient } from '../client/queryClient';
import { useProducts } from '../products/products';
import { useBankCardQuery } from './bankCard';
import {
  createPaymentVBOInput,
  useEstablishPayment,
  type PaymentRequest,
} from './establishPayment';
import { usePatchPaymentInstruction } from './patchPaymentInstruction';
import { usePaymentInstruction } from './paymentInstruction';
import { usePaymentInstructions } from './paymentInstructions';
import { putOffPayment } from './promiseToPay';
import { settlePayment } from './settlePayment';
import { UserRoles } from '@/core/session/userModel';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());
beforeEach(() => operator.reset());

/** Pays as the payment flow does: by the page of the answer and with what that page sends back. */
async function pay(request: PaymentRequest, result = 'pay') {
  const { establishPayment } = await mutate(useEstablishPayment, request);
  const paymentId = establishPayment?.id?.find(({ schemeID }) => schemeID === 'paymentId')?.value;
  const end = await operator.sendForm(establishPayment?.details?.redirectionURL ?? '', { result });
  const { dttm, ...answer } = Object.fromEntries(new URLSearchParams(end.split('?')[1]));
  const settled = await settlePayment({ paymentId, pgwDttm: dttm, ...answer });
  queryClient.clear();
  return settled;
}

test('a payment request names its payment instruction only when there is one', () => {
  const request = { type: 'PrepaidRecharge', baNumber: '', subscriber: '420', price: '300' };
  expect(createPaymentVBOInput(request)).toEqual({
    type: 'PrepaidRecharge',
    relatedParty: [
      { role: 'payer', id: [{ value: '' }] },
      { role: 'receiver', id: [{ value: '420' }] },
    ],
    details: { amount: { value: '300' } },
    parts: { lineItem: [{ amount: { value: '300' } }] },
  });
  expect(createPaymentVBOInput({ ...request, paymentInstrId: 'PI' })).toHaveProperty('id', [
    { schemeID: 'paymentInstructionId', value: 'PI' },
  ]);
});

test('a payment settles the bill unless the card is refused', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  const newest = async () =>
    (await answerOf(() => useGetBills(['2000202']))).data?.customerBill?.[0];
  const bill = {
    type: 'PostpaidBillingAccountPayment',
    baNumber: '',
    subscriber: '2000202',
    price: '1248',
  };
  expect(await pay(bill, 'refuse')).toBe('refused');
  expect(await newest()).toMatchObject({ state: 'sent', remainingAmount: { value: 1248 } });
  expect(await pay(bill)).toBe('settled');
  expect(await newest()).toMatchObject({ state: 'settled', remainingAmount: { value: 0 } });
});

test('more time to pay is given once', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  async function ask() {
    await putOffPayment('2000202');
    queryClient.clear();
    const { data } = await answerOf(() => useGetBills(['2000202']));
    return data?.customerBill?.[0]?.paymentDueDate;
  }
  const dueDate = await ask();
  expect(await ask()).toBe(dueDate);
  const { data } = await answerOf(() => useGetBillingAccount('2000202'));
  expect(data?.billingAccount?.financialPlan?.[0]?.name).toBe('ptp-requested');
});

test('a failed charge of a subscription can be made up for', async () => {
  await operator.logIn('ondrej.kosina@example.com');
  const read = () => answerOf(() => usePaymentInstruction('2000302', '420609100302'));
  const { data, terminationDate, paymentInstructionsID } = await read();
  expect(data.paymentInstruction?.parts?.schedule?.status).toBe('Retrying');
  expect([terminationDate, paymentInstructionsID]).toEqual([
    expect.stringMatching(/^\d{4}-/),
    'PI420609100302',
  ]);
  await mutate(usePatchPaymentInstruction, { paymentInstrId: paymentInstructionsID! });
  queryClient.clear();
  expect((await read()).data.paymentInstruction?.parts?.schedule?.status).toBe('Paid');

  const other = await answerOf(() => usePaymentInstruction('2000302', '420609100303'));
  expect(other.data).toEqual({ paymentInstruction: undefined });
  expect(other).not.toHaveProperty('terminationDate');
  expect(stateOf(() => usePaymentInstruction('2000302', ''))).toMatchObject({ isIdle: true });
});

test('several services are asked for side by side, without those that have no number', async () => {
  await operator.logIn('jiri.tesar@example.com');
  const request = { role: UserRoles.ADMIN, id: '2000410' };
  const products = (await answerOf(() => useProducts(request))).data?.products ?? [];
  const { data } = await answerOf(() => usePaymentInstructions('2000410', products));
  expect(data.map((entry) => entry?.paymentInstruction?.parts?.schedule?.status)).toEqual([
    'Active',
    'Retrying',
    'Active',
  ]);

  const [first] = products;
  const nobody = { ...first, relatedParty: [] };
  const { result } = renderHook(() => usePaymentInstructions('2000410', [nobody, first!]), {
    wrapper,
  });
  await waitFor(() => expect(result.current.data[1]).toBeDefined());
  expect(result.current).toMatchObject({ isLoading: false, isSuccess: false });
  queryClient.clear();
  const off = stateOf(() => usePaymentInstructions('2000410', [first!], false));
  expect(off).toMatchObject({ isLoading: false, data: [undefined] });
});

test('the saved card of a billing account; an account paid otherwise has an empty record', async () => {
  await operator.logIn('tereza.lipova@example.com');
  const { data } = await answerOf(() => useBankCardQuery('2000301'));
  expect(data?.bankCard).toMatchObject([{ brand: 'Visa', cardNumber: '**** **** **** 4821' }]);
  await operator.logIn('karel.sykora@example.com');
  expect((await answerOf(() => useBankCardQuery('2000501'))).data?.bankCard).toEqual([{}]);
});

test('a refused mutation is logged under its name, a promise to pay is not', async () => {
  const warn = jest.spyOn(LoggerManager, 'warn');
  await operator.logIn('petr.dvoracek@example.com');
  const paymentInstrId = 'unknown';
  await expect(mutate(usePatchPaymentInstruction, { paymentInstrId })).rejects.toThrow();
  const tags = () => warn.mock.calls.map(([tag, text]) => [tag, text]);
  expect(tags()).toContainEqual(['patchPaymentInstruction', 'Mutation API Error']);
  warn.mockClear();
  await expect(putOffPayment('1')).rejects.toThrow();
  expect(new Set(tags().map(([tag]) => tag))).toEqual(new Set(['GraphQLError:']));
});
