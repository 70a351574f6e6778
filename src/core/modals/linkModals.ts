import { ModalEnum } from './modalEnum';
import type { PlainModalName } from './modalParams';

interface LinkModal {
  modal: PlainModalName;
  /** Only a user who is logged in gets to see it. */
  withAuthorization: boolean;
}

const authorized = (modal: PlainModalName): LinkModal => ({ modal, withAuthorization: true });

/** The only modals that a link may open, by the word that stands for each in links. */
export const ALLOWED_DEEP_LINK_MODALS_MAP: ReadonlyMap<string | undefined, LinkModal> = new Map([
  ['card-details', authorized(ModalEnum.CARD_DETAILS)],
  ['renew-plan', authorized(ModalEnum.RENEW_PLAN)],
  ['suspend-subscription', authorized(ModalEnum.SUSPEND_SUBSCRIPTION)],
  ['change-subscription', authorized(ModalEnum.CHANGE_SUBSCRIPTION)],
  ['cancel-subscription', authorized(ModalEnum.CANCEL_SUBSCRIPTION)],
  ['block-sim', authorized(ModalEnum.SIM_SERVICE_OPERATIONS)],
  ['block-esim', authorized(ModalEnum.SIM_SERVICE_OPERATIONS)],
  ['unblock-sim', authorized(ModalEnum.SIM_SERVICE_UNBLOCK)],
  ['switch-account', authorized(ModalEnum.ACCOUNT_SWITCHER)],
  ['top-up', authorized(ModalEnum.TOP_UP)],
]);
