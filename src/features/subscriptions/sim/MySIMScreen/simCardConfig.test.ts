/*
 * Checks which actions a card offers, and in what order, for combinations of card statuses and
 * circumstances. Each row gives the statuses of one number, the circumstances and the expected
 * actions.
 */
import { SimCardStatus as Status } from '@/graphql/model/simCard/simCardStatus';
import { getSimCardStatusConfig } from './simCardConfig';

const on = { canOrder: true, canTransfer: true, canReorder: true };
const off = { canOrder: true, canTransfer: false, canReorder: false };
/**
 * Transfer and reorder stay enabled here, so their absence from the results is due to canOrder
 * alone.
 */
const nothingToOrder = { ...on, canOrder: false };

test.each([
  [[Status.SIM_ACTIVE], on, ['simBlock', 'simReorder']],
  [[Status.SIM_ACTIVE], off, ['simBlock']],
  [[Status.SIM_ACTIVE_ESIM_ELIGIBLE], off, ['simBlock']],
  [[Status.SIM_SWAP_READY_FOR_ACTIVATION], off, ['simActivate']],
  [[Status.SIM_ACTIVE], nothingToOrder, ['blockOnly']],
  [[Status.SIM_ACTIVE_ESIM_ELIGIBLE], nothingToOrder, ['blockOnly']],
  [[Status.ESIM_BLOCKED], nothingToOrder, ['eSimUnblock']],
  [[Status.SIM_ACTIVE_ESIM_ELIGIBLE, Status.ESIM_ACTIVATION_PROCESSING], on, []],
  [[Status.ESIM_ACTIVE, Status.ESIM_SWAP_NOT_READY_FOR_ACTIVATION], on, []],
  [[Status.SIM_BLOCKED, Status.SIM_SWAP_READY_FOR_ACTIVATION], on, ['simUnblock']],
])('the first of %j with %j offers %j', (statuses, flags, actions) => {
  // Only the first card is asked about. The others matter solely through the swap they may have
  // open.
  const cards = statuses.map((status) => ({ status }));
  expect(getSimCardStatusConfig(cards[0]!, cards, flags).SIMActions).toEqual(actions);
});
