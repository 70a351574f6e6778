/*
 * Drives the blocking and unblocking of a SIM card through lost, slow, failed and late answers,
 * and checks what the customer is told against what the operator holds. Both wishes run through
 * the same tests, each with its own dialog, texts and line. A test logs in, sets a fault, sends
 * the order with go(), and then reads the screen, mostly together with fetchIsSimBlocked. The
 * fault has to be in place before go(), since the press there sends the order.
 */
import {
  app,
  deliver,
  enter,
  holdAnswer,
  isShown,
  leave,
  lock,
  operator,
  press,
  pressId,
  records,
  restart,
  see,
  TOLD,
  UNKNOWN,
} from './testing/scene';

import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { fetchIsSimBlocked } from '@/graphql/orders/serviceQualification';
import { Translator } from '@/packages/foundation/services/translator';

const operation = 'CreateServiceOrder';

const block = {
  name: 'blocking',
  modal: ModalEnum.SIM_SERVICE_OPERATIONS,
  button: 'Sim_Service_Operations_Modal_View_Button',
  success: 'sim_service_operations_success_title',
  unset: 'The SIM is not blocked yet',
  serviceNumber: '420609100721',
} as const;

/**
 * This line has to start out blocked, and the one above unblocked: the failure tests expect the
 * wish not to be in force before the retry.
 */
const unblock = {
  name: 'unblocking',
  modal: ModalEnum.SIM_SERVICE_UNBLOCK,
  button: 'Sim_Service_Unblock_Modal_View_Button',
  success: 'sim_service_unblock_success_title',
  unset: 'The SIM is still blocked',
  serviceNumber: '420609100723',
} as const;

describe.each([
  { ...block, opposite: unblock },
  { ...unblock, opposite: block },
])('$name a SIM card', (wish) => {
  const { serviceNumber } = wish;

  // Another wish lends its dialog and button, but the service number stays that of the current
  // row, so the opposite order hits the same SIM.
  function go({ modal, button }: typeof block | typeof unblock = wish) {
    act(() => app.openModal(modal, { serviceNumber }));
    return pressId(button);
  }

  test.each([
    [
      'a lost answer',
      async () => {
        await operator.addFault({ operation, answer: { afterActing: true, refuse: true } });
        await go();
      },
    ],
    [
      'a call that never arrived, and a plain retry',
      async () => {
        await operator.addFault({ operation, answer: { refuse: true }, count: 1 });
        await go();
        await see(wish.unset);
        expect(isShown(/again anyway$/)).toBe(false);
        await press('Try again');
      },
    ],
    [
      'a call that never arrived, and a list of services that leaves this one out',
      async () => {
        await operator.addFault({ operation, answer: { refuse: true }, count: 1 });
        // Without the item the app cannot tell the state of the SIM, so it has to say UNKNOWN, not
        // that the wish is unmet.
        const holes = ['data.serviceQualification.serviceQualificationItem'];
        await operator.addFault({ operation: 'GetServiceQualification', answer: { holes } });
        await go();
        await see(UNKNOWN);
        await operator.removeFaults();
        await press('Try again');
      },
    ],
    [
      'a lost answer that the customer still has before them when it is carried out',
      async () => {
        await operator.addFault({ operation, answer: { refuse: true }, count: 1 });
        await go();
        await see(wish.unset);
        await deliver(operation);
      },
    ],
    [
      'the opposite order, whose answer is slow',
      async () => {
        // The operator has acted on the opposite order, but its answer comes in after the new
        // order was confirmed. That late answer must not pass for the answer to the new one.
        const answer = holdAnswer(operation);
        await go(wish.opposite);
        await answer.hasActed();
        await leave();
        await go();
        answer.release();
      },
    ],
  ])('is carried out after %s', async (_, play) => {
    await enter('alena.brozova');
    await play();
    await see(Translator.translate(wish.success, [], { simType: 'SIM' }));
    expect(await fetchIsSimBlocked(serviceNumber)).toBe(wish.name === block.name);
    await waitFor(() => expect(records()).toEqual([]));
  });

  const fail = (answer: object) => operator.addFault({ operation, answer, count: 1 });
  // Unblocking a SIM that is still blocked gives true === false, so false; once it is unblocked,
  // false === false gives true.
  const isInForce = async () =>
    (await fetchIsSimBlocked(serviceNumber)) === (wish.name === block.name);

  test.each([
    ['its dialog was closed', leave],
    ['the app was ended', restart],
    ['the login ended', lock],
    [
      'its dialog was closed, and the login ended',
      async () => {
        await leave();
        await lock();
      },
    ],
  ])('that fails after %s is told, and can be sent again from there', async (_, goOn) => {
    await enter('alena.brozova');
    // The delay leaves time to walk away before the 503 arrives; count 1 lets the retry through.
    await fail({ delay: 700, status: 503 });
    await go();
    await waitFor(() => expect(records()).toHaveLength(1));
    await goOn();
    expect(isShown(wish.unset)).toBe(false);
    await see(wish.unset);
    expect(await isInForce()).toBe(false);
    await press('Try again');
    await see(TOLD);
    expect(await isInForce()).toBe(true);
    await waitFor(() => expect(records()).toEqual([]));
  });

  test('that fails is told as soon as there is a network again', async () => {
    await enter('alena.brozova');
    await fail({ delay: 700, status: 503 });
    await go();
    await operator.addFault({ operation: 'GetServiceQualification', answer: { refuse: true } });
    await leave();
    // Taken before the spy, because a mock that called Date.now() would call itself without end.
    // The clock then runs 600,000 ms, ten minutes, ahead.
    const { now } = Date;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 10 * 60_000);
    // Long enough for a question that nobody answers.
    await act(() => new Promise((resolve) => setTimeout(resolve, 3_000)));
    // onlineManager tells its listeners of a change, not of a repeated value, so it has to go
    // offline before it can come back.
    onlineManager.setOnline(false);
    await operator.removeFaults();
    onlineManager.setOnline(true);
    await see(wish.unset);
    clock.mockRestore();
  });

  test('that the operator acts on late is told twice: as missing, and as carried out', async () => {
    await enter('alena.brozova');
    await fail({ refuse: true });
    await go();
    await leave();
    await press('Not now');
    await waitFor(() => expect(isShown(wish.unset)).toBe(false));
    // Long enough for the next time that the operator is asked.
    await act(() => new Promise((resolve) => setTimeout(resolve, 3_000)));
    expect(isShown(wish.unset)).toBe(false);
    await deliver(operation);
    await see(TOLD);
  });
});
