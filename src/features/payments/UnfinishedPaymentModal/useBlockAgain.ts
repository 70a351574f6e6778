import { describeBlock, useCreateServiceOrderMutation } from '@/graphql/sim/blockSim';
import { isBlocking, type Intent } from '../transactions/intent';
import type { Request } from '../transactions/request';

/** The request of a SIM's block, or of its lifting, made from nothing but its record. */
export function useBlockAgain(intent?: Intent): Request | undefined {
  const { mutateAsync } = useCreateServiceOrderMutation();
  if (!intent || !isBlocking(intent)) return undefined;
  const { kind, baNumber, caNumber = '', serviceNumber = '' } = intent;
  const state = kind === 'block' ? 'active' : 'inactive';
  const order = describeBlock({ serviceNumber, baNumber, caNumber }, state);
  return {
    intent,
    isAsShown: 'always',
    send: async () => ({ stage: 'done', answer: await mutateAsync(order) }),
  };
}
