import { renderHook } from '@testing-library/react-native';

import { wrapper } from '../testing/runningOperator';
import { passTime } from '@/testing/passTime';
import { useOrdersUnderWay } from './useOrdersUnderWay';

const gateway = jest.fn<Promise<Response>, []>();
const list = (...ids: string[]) =>
  gateway.mockImplementation(async () =>
    Response.json({
      data: { productOrder: ids.map((id) => ({ id, requestedStartDate: '2020-01-01' })) },
    }),
  );

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = gateway;
});
afterEach(() => jest.useRealTimers());

test('an order is followed to its end, whatever the clock says, and ever more rarely', async () => {
  const tell = jest.fn();
  list('1', '2');
  renderHook(() => useOrdersUnderWay('2000301', tell), { wrapper });
  await passTime(10_000);
  expect(tell).not.toHaveBeenCalled();
  list('2');
  await passTime(10_000);
  expect(tell.mock.calls).toEqual([[[expect.objectContaining({ id: '1' })]]]);

  gateway.mockClear();
  await passTime(3_600_000);
  expect(gateway.mock.calls.length).toBeLessThan(40);
  list();
  await passTime(1_800_000);
  expect(tell).toHaveBeenCalledTimes(2);
});
