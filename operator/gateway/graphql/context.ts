import { GraphQLError } from 'graphql';

import type { Operator } from '../../state/operator';
import type { Caller } from '../caller';

export type Context = {
  operator: Operator;
  /** Missing for the token of the anonymous purchase flow. */
  caller?: Caller;
  language: 'cs' | 'en';
  /** The address under which the caller reaches this machine. */
  origin: string;
};

export function requireCaller({ caller }: Context): Caller {
  if (!caller) throw new GraphQLError('This needs a login.');
  return caller;
}
