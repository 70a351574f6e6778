import {
  app,
  enter,
  holdAnswer,
  isShown,
  leave,
  operator,
  press,
  pressId,
  records,
  see,
  UNKNOWN,
} from './testing/scene';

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
  serviceNumber: '420609100721',
} as const;

const unblock = {
  name: 'unblocking',
  modal: ModalEnum.SIM_SERVICE_UNBLOCK,
  button: 'Sim_Service_Unblock_Modal_View_Button',
  success: 'sim_service_unblock_success_title',
  serviceNumber: '420609100723',
} as const;

describe.each([
  { ...block, opposite: unblock },
  { ...unblock, opposite: block },
])('$name a SIM card', (wish) => {
  const { serviceNumber } = wish;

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
        await see(UNKNOWN);
        expect(isShown(/again anyway$/)).toBe(false);
        await press('Try again');
      },
    ],
    [
      'the opposite order, whose answer is slow',
      async () => {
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
});
