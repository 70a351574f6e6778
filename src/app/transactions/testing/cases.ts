/*
 * Holds the mishaps that an order or a card payment can meet, and runs them over the roads that a
 * caller hands in. A case gets a road, sets faults at the operator, sends the purchase with
 * road.go() and plays the customer up to the last text. crossRoads makes a test of each fitting
 * pair, prepares the road first, and afterwards counts in the operator's books. Cases may end in
 * different texts, but have to leave one purchase behind. A fault set without a count is lifted
 * with removeFaults where a retry depends on it.
 */
import {
  AGAIN,
  buyElsewhere,
  charges,
  CHECK,
  count,
  deliver,
  holdAnswer,
  isShown,
  leave,
  moveToOtherTab,
  operator,
  press,
  records,
  restart,
  see,
  TOLD,
  UNKNOWN,
  UNSETTLED,
} from './scene';

import { waitFor } from '@testing-library/react-native';

import type { Road } from './roads';

/** A fault and what the customer does next. It ends with one charge or order, unless it says so. */
type Case = [name: string, play: (road: Road) => Promise<unknown>, fits?: (road: Road) => unknown];

const ASKING = ['getBillingAccountOrders', 'GetPaymentInstruction'];
const DOWN = { status: 503 };

const fail = (operation: string, answer: object, count?: number) =>
  operator.addFault({ operation, answer, count });
const loseAnswer = (operation: string) => fail(operation, { afterActing: true, refuse: true }, 1);
/**
 * Goes by the end of the name, with its capital: CreateServiceOrder fits, settlePayment does not.
 */
const hasOrder = ({ operation }: Road) => operation.endsWith('Order');

/**
 * times is what the books already hold: 1 where the purchase went through unseen, 0 where nothing
 * did. Comparing the three as one array shows them together when one is off.
 */
async function expectNoSuccess(road: Road, times = 0) {
  expect([isShown(road.success()), isShown(TOLD), await count()]).toEqual([false, false, times]);
}

/** The order has gone through, its answer is lost, and the operator cannot be asked. */
async function leaveInTheDark(road: Road) {
  await loseAnswer(road.operation);
  const answer = holdAnswer(road.operation);
  await road.go();
  await answer.hasActed();
  // These faults wait for hasActed, because road.go() itself may read the earlier orders. They
  // come before release, so that the lost answer meets an operator that is already silent.
  for (const operation of ASKING) await fail(operation, DOWN);
  answer.release();
  await see(UNKNOWN);
}

export const orderCases: Case[] = [
  [
    'a slow answer, closed and confirmed again',
    async (road) => {
      const answer = holdAnswer(road.operation);
      await road.go();
      await answer.hasActed();
      await leave();
      await road.go();
      answer.release();
      await see(TOLD);
    },
  ],
  [
    'a slow answer and a restart',
    async (road) => {
      const answer = holdAnswer(road.operation);
      await road.go();
      await answer.hasActed();
      // The held answer is never released, so the news after the restart cannot come from it.
      restart();
      await see(TOLD);
    },
  ],
  [
    'a lost answer',
    async (road) => {
      await loseAnswer(road.operation);
      await road.go();
      await see(road.success());
    },
  ],
  [
    'a lost answer that nobody can explain, and a retry',
    async (road) => {
      await leaveInTheDark(road);
      await press(CHECK);
      await see(UNKNOWN);
      // One purchase is in the books, but the customer must not hear of a success as long as
      // nobody can confirm it.
      await expectNoSuccess(road, 1);
      await operator.removeFaults();
      await press(CHECK);
      await see(road.success());
    },
  ],
  [
    'a call that never arrived, sent again knowingly',
    async (road) => {
      await fail(road.operation, { refuse: true }, 1);
      await road.go();
      await press(CHECK);
      await see(UNKNOWN);
      await expectNoSuccess(road);
      // This sends a second order, which is right here because the first never reached the
      // operator: the books go from 0 to 1.
      await press(AGAIN);
      await see(road.success());
    },
  ],
  [
    'an error, although the operator acts on it later',
    async (road) => {
      await fail(road.operation, { graphqlError: 'No' }, 1);
      await road.go();
      await see(UNKNOWN);
      await expectNoSuccess(road);
      // An error is no proof that nothing will happen: the same order is carried out now, and
      // CHECK has to find it.
      await deliver(road.operation);
      await press(CHECK);
      await see(road.success());
    },
  ],
  [
    'a list of earlier ones that cannot be read',
    async (road) => {
      await fail('getBillingAccountOrders', DOWN);
      await road.go();
      await see(road.success());
    },
  ],
  [
    'an answer with the state "rejected"',
    async (road) => {
      await operator.setOrdering({ rejects: true });
      const answer = holdAnswer(road.operation);
      await road.go();
      await answer.hasActed();
      answer.release();
      // Accepts different wordings of a failure: “can’t” matches through n’t, with either
      // apostrophe.
      await see(/wrong|fail|not |n’t|n't|unable/i);
      // A rejected order must not count, so the books stand at 0 until the second go.
      await expectNoSuccess(road);
      await leave();
      await operator.setOrdering({ rejects: false });
      await road.go();
      await see(road.success());
    },
    hasOrder,
  ],
  [
    'an answer with a payment address',
    async (road) => {
      await operator.setOrdering({ asksForCard: true });
      await road.go();
      await press('page: pay');
      await see(road.success());
      expect(await operator.read('orders')).toHaveLength(1);
    },
    ({ isPriced }) => isPriced,
  ],
  [
    'its link while the order is pending',
    async (road) => {
      await road.go();
      await see(road.success());
      await leave();
      await road.go();
      await see('We already have this order');
    },
    ({ isSingle }) => isSingle,
  ],
];

async function payUnsettled(road: Road, answer: object = DOWN) {
  await fail('settlePayment', answer);
  await road.go();
  await press('page: pay');
  await see(UNSETTLED);
}

async function payOnDyingPage(road: Road) {
  await road.go();
  await see('page: pay');
  // Set after the page is seen, or there would be no page to press. The card is charged and then
  // answered with 503, and the page cannot be loaded again.
  await fail('payCard', { afterActing: true, ...DOWN });
  await fail('paymentPage', DOWN);
  await press('page: pay');
  await see(UNKNOWN);
}

/**
 * A road with one way goes the same way again. The chosen function is called without the road as
 * its this.
 */
const again = (road: Road) => (road.goAnotherWay ?? road.go)();

export const pageCases: Case[] = [
  [
    'a settlement that fails once, and a retry',
    async (road) => {
      await payUnsettled(road);
      await operator.removeFaults();
      await press(CHECK);
      await see(road.success());
    },
  ],
  [
    'a settlement that fails, and a new start in another way',
    async (road) => {
      await payUnsettled(road, { graphqlError: 'Down' });
      await leave();
      await again(road);
      await see(AGAIN);
      await expectNoSuccess(road, 1);
      await operator.removeFaults();
      await press(CHECK);
      await see(TOLD);
    },
  ],
  [
    'a settlement that fails, and a restart',
    async (road) => {
      await payUnsettled(road);
      await operator.removeFaults();
      restart();
      await see(TOLD);
    },
  ],
  [
    'a settlement that fails, and a restart in another tab',
    async (road) => {
      await payUnsettled(road);
      await operator.removeFaults();
      moveToOtherTab();
      await see(TOLD);
    },
  ],
  [
    'a page that is dead before the charge',
    async (road) => {
      await fail('paymentPage', DOWN, 2);
      await road.go();
      await press('Try again');
      await press('page: pay');
      await see(road.success());
    },
  ],
  [
    'a page that dies after the charge, and a new start in another way',
    async (road) => {
      await payOnDyingPage(road);
      await leave();
      await again(road);
      await see(UNKNOWN);
      await expectNoSuccess(road, 1);
      await operator.removeFaults();
      await press(CHECK);
      await see(TOLD);
    },
  ],
  [
    'a payment that the bank has not decided',
    async (road) => {
      await road.go();
      await press('page: wait');
      await see(UNKNOWN);
      await press(CHECK);
      await press('page: pay');
      await see(road.success());
      expect((await operator.read('orders')).length).toBeLessThan(2);
    },
  ],
  [
    'a bank that decides late, and a start in another way',
    async (road) => {
      await fail('payCard', { delay: 4_000 }, 1);
      await road.go();
      await press('page: pay');
      await leave();
      await again(road);
      await see(UNKNOWN);
      // The bank takes 4 seconds, so nothing is charged yet; the news comes after the second
      // dialog is closed.
      await expectNoSuccess(road);
      await leave();
      await see(TOLD);
    },
    ({ goAnotherWay }) => goAnotherWay,
  ],
  [
    'the same from another device while the page is open',
    async (road) => {
      await road.go();
      await see('page: pay');
      await buyElsewhere(road.operation);
      await see(/already/);
      // The purchase made elsewhere has to take the open page away, or the customer could pay a
      // second time.
      expect([isShown('page: pay'), isShown(road.success())]).toEqual([false, false]);
      await press(/^(Got it|Yes, it’s paid)$/);
      await operator.addFault({ operation: 'paymentPage', answer: { status: 404 } });
    },
    ({ goAnotherWay }) => goAnotherWay,
  ],
  [
    'a refused card',
    async (road) => {
      await road.go();
      await press('page: refuse');
      await see('The card was declined');
      await expectNoSuccess(road);
      await press('Try again');
      await press('page: pay');
      await see(road.success());
    },
  ],
];

/** The operator's books are the judge. */
export function crossRoads(roads: Road[], cases: Case[]) {
  describe.each(roads)('$name', (road) => {
    // A case that gives no condition fits every road. An unfit pair is passed over before test()
    // is called, so it does not show up as a skipped test.
    for (const [name, play, fits = () => true] of cases) {
      if (!fits(road)) continue;
      test(`happens once after ${name}`, async () => {
        await road.prepare();
        await play(road);
        expect(await count()).toBe(1);
        // A right count is not enough: a charge still in this state fails the test too.
        expect(await charges()).not.toContain('WaitForSettlement');
        await waitFor(() => expect(records()).toEqual([]));
      });
    }
  });
}
