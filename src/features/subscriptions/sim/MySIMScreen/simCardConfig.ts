/*
 * Decides what is said of a SIM card and which actions it offers. A fixed table gives each status
 * its label, importance, optional description and fullest list of actions. getSimCardStatusConfig
 * then narrows that list by what the line may order, by two feature switches and by whether a swap
 * is open among the cards of the number. The action values also key the button labels, so a new
 * action needs a label here and handling where actions are carried out.
 */
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { isSimOrESimSwapOpened, type SimCard } from '@/graphql/model/simCard/simCards';
import { ContentImportance } from '@/packages/framework/contentImportance';

export enum SimActionsEnum {
  SIM_TO_ESIM_TRANSFER = 'simToEsimTransfer',
  /** Stands for the two below where no new card can be ordered. */
  BLOCK_ONLY = 'blockOnly',
  SIM_BLOCK = 'simBlock',
  SIM_REORDER = 'simReorder',
  SIM_UNBLOCK = 'simUnblock',
  SIM_ACTIVATE = 'simActivate',
  ESIM_BLOCK = 'eSimBlock',
  ESIM_UNBLOCK = 'eSimUnblock',
  /** No state of a card offers it yet. */
  ESIM_DEVICE_TRANSFER = 'eSimDeviceTransfer',
  ESIM_ACTIVATE = 'eSimActivate',
  ESIM_REORDER = 'eSimReorder',
}

const Action = SimActionsEnum;

/**
 * The Record type makes a missing label a compile error when an action is added.
 */
export const simActionLabels: Record<SimActionsEnum, string> = {
  [Action.SIM_TO_ESIM_TRANSFER]: 'my_sim_action_esim_transfer',
  [Action.BLOCK_ONLY]: 'my_sim_action_block_only',
  [Action.SIM_BLOCK]: 'my_sim_action_sim_block_and_reoder',
  [Action.SIM_REORDER]: 'my_sim_action_sim_reorder',
  [Action.SIM_UNBLOCK]: 'my_sim_action_sim_unblock',
  [Action.SIM_ACTIVATE]: 'my_sim_action_sim_activate',
  [Action.ESIM_BLOCK]: 'my_sim_action_esim_block_and_reoder',
  [Action.ESIM_UNBLOCK]: 'my_sim_action_esim_unblock',
  [Action.ESIM_DEVICE_TRANSFER]: 'my_sim_action_esim_device_transfer',
  [Action.ESIM_ACTIVATE]: 'my_sim_action_esim_activate',
  [Action.ESIM_REORDER]: 'my_sim_action_esim_reorder',
};

export interface SimCardConfig {
  statusLabel: string;
  importance: ContentImportance;
  description?: string;
  SIMActions: SimActionsEnum[];
}

/**
 * Called in two steps: the first fixes label and importance for a group of statuses, the second
 * adds the actions and description of one status. Importance is Critical unless given, so
 * inactive, blocked and preparing all share it.
 */
const state =
  (statusLabel: string, importance = ContentImportance.Critical) =>
  (actions: SimActionsEnum[], description?: string): SimCardConfig => ({
    statusLabel,
    importance,
    description,
    SIMActions: actions,
  });

const active = state('my_sim_status_active', ContentImportance.Ok);
const activating = state('my_sim_status_activation_in_progress', ContentImportance.Warning);
const inactive = state('my_sim_status_inactive');
const blocked = state('my_sim_status_blocked');
const preparing = state('my_sim_status_in_preparation');

/**
 * Lists the most that each status can offer, in the order of the buttons. The Record type demands
 * an entry for every status, so the lookup by status needs no fallback.
 */
const configs: Record<SimCardStatus, SimCardConfig> = {
  [SimCardStatus.SIM_ACTIVE]: active([Action.SIM_BLOCK, Action.SIM_REORDER]),
  [SimCardStatus.SIM_ACTIVE_ESIM_ELIGIBLE]: active([Action.SIM_TO_ESIM_TRANSFER, Action.SIM_BLOCK]),
  [SimCardStatus.SIM_ON_THE_WAY]: inactive([], 'my_sim_put_sim_to_device'),
  [SimCardStatus.SIM_BLOCKED]: blocked([Action.SIM_UNBLOCK]),
  [SimCardStatus.SIM_SWAP_NOT_READY_FOR_ACTIVATION]: preparing([], 'my_sim_activation_ready_soon'),
  [SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION]: inactive(
    [Action.SIM_ACTIVATE, Action.SIM_REORDER],
    'my_sim_activation_ready_now',
  ),
  [SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING]: inactive(
    [],
    'my_sim_activation_completed_in_few_minutes',
  ),
  [SimCardStatus.ESIM_ACTIVE]: active([Action.ESIM_BLOCK]),
  [SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION]: inactive([Action.ESIM_ACTIVATE]),
  [SimCardStatus.ESIM_ACTIVATION_PROCESSING]: activating([]),
  [SimCardStatus.ESIM_BLOCKED]: inactive(
    [Action.ESIM_UNBLOCK, Action.ESIM_REORDER],
    'my_esim_order_new',
  ),
  [SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION]: preparing([], 'wait_for_instructions'),
  [SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION]: preparing([], 'wait_for_instructions'),
  [SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION]: inactive([Action.ESIM_ACTIVATE]),
};

/**
 * Only the status is needed, so callers can pass plain objects without building a full card.
 */
type Card = Pick<SimCard, 'status'>;

interface Circumstances {
  /** Whether the line has what the order of a new card is for. */
  canOrder: boolean;
  canTransfer: boolean;
  /**
   * Governs SIM_REORDER only. ESIM_REORDER depends on canOrder alone.
   */
  canReorder: boolean;
}

const blocks = [Action.SIM_BLOCK, Action.ESIM_BLOCK];

/** What is said of one card among the cards of its number, and what can be done with it. */
export function getSimCardStatusConfig(
  card: Card,
  cards: readonly Card[],
  { canOrder, canTransfer, canReorder }: Circumstances,
): SimCardConfig {
  const isSettled = !isSimOrESimSwapOpened(cards);
  // Holds only the actions that have a condition. One that is absent, such as SIM_UNBLOCK, is
  // always offered where the table lists it.
  const isOffered: Partial<Record<SimActionsEnum, boolean>> = {
    [Action.SIM_TO_ESIM_TRANSFER]: canOrder && canTransfer && isSettled,
    [Action.SIM_BLOCK]: isSettled,
    [Action.ESIM_BLOCK]: isSettled,
    [Action.SIM_REORDER]: canOrder && canReorder,
    [Action.ESIM_REORDER]: canOrder,
  };
  const config = configs[card.status];
  // The fallback must be ?? and not ||, because an explicit false has to remain false.
  const offered = config.SIMActions.filter((action) => isOffered[action] ?? true);
  // Renaming has to follow the filter. BLOCK_ONLY has no entry in isOffered, so if it were put in
  // earlier it would be offered even while a swap is open.
  const name = (action: SimActionsEnum) =>
    !canOrder && blocks.includes(action) ? Action.BLOCK_ONLY : action;
  // Builds a new object, as the table entry is shared by all cards of that status. For SIM_ACTIVE
  // without canOrder, simBlock and simReorder are filtered to simBlock, which is then named
  // blockOnly.
  return { ...config, SIMActions: offered.map(name) };
}
