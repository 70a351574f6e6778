import { useEffect } from 'react';

import { TMF639SIMType, type TMF641ServiceStateType } from '@/graphql/schema/enumerations';
import { describeBlock, useCreateServiceOrderMutation } from '@/graphql/sim/blockSim';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { Translator } from '@/packages/foundation/services/translator';
import type { LineDialogProps } from '../../orders/forOneLine';
import { useLineOrder, useOutageGuard } from '../../orders/useLineOrder';

/**
 * The block of a lost or stolen card, which is a service of its number.
 *
 * @param state of that service: "active" blocks the card
 * @param title catalogue key of the modal's title, which names the kind of card
 */
export function useSimBlock(
  { openModalParams: line, setTitle, closeModal }: LineDialogProps,
  state: TMF641ServiceStateType,
  title: string,
) {
  const sims = useSimCard({ customServiceNumber: line.serviceNumber });
  const type = sims.simCardData[0]?.type;
  const order = useLineOrder({
    intent: { kind: state === 'active' ? 'block' : 'unblock', caNumber: line.caNumber },
    isAsShown: 'always',
    mutation: useCreateServiceOrderMutation(),
    variables: describeBlock(line, state),
  });
  const guard = useOutageGuard(closeModal);

  const say = (key: string) =>
    Translator.translate(key, [], { simType: type ?? TMF639SIMType.SIM });
  const heading = type && say(title);
  useEffect(() => {
    if (heading) setTitle(heading);
  }, [heading, setTitle]);

  return {
    type,
    say,
    guard,
    order,
    data: sims,
    send: guard(order.place),
  };
}
