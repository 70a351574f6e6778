import type { ModalStack } from './modalStack';

/** The open modals, for those who know no component; the provider fills it. */
export const modalAdapter = {
  /** Those that can be opened again by another login of the same customer, with what is filled in. */
  getLasting: (): ModalStack => [],
  reopen: (_: ModalStack): void => undefined,
  /** Opens a message about what the customer has left meanwhile, once no dialog is in the way. */
  sayLater: (_: () => void): void => undefined,
};
