import { isSent } from '@/core/session/draft';
import type { ModalStack } from './modalStack';

/** Functions belong to a screen that goes with the login. */
const holdsFunction = (value: unknown): boolean =>
  typeof value === 'function' ||
  (typeof value === 'object' && value !== null && Object.values(value).some(holdsFunction));

/** The open modals, for those who know no component; the provider fills it. */
export const modalAdapter = {
  stack: [] as ModalStack,
  reopen: (_: ModalStack): void => undefined,

  /** Those that can be opened again by another login of the same customer, with what is filled in. */
  getLasting() {
    return this.stack.filter(
      ({ draft, openModalParams }) => !isSent(draft) && !holdsFunction(openModalParams),
    );
  },
};
