/*
 * Shows the state of the SIM card or eSIM that belongs to a digital mobile line. The hook reads
 * the SIM cards for the card in front, takes the status of the first one and looks up a ready
 * description in a table. That description decides the icon, the texts, the dot in the footer and
 * what a press does. A status that is not in the table gives no tile, so supporting another one
 * means adding an entry.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useThemeImages } from '@/core/theme';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { useSourceState } from '../primaryTiles/sources/useSourceState';
import type { TileSubject } from '../primaryTiles/tileConfig';
import { isDigitalMobile, subscriptionOf } from './isDigitalMobile';
import { baseTile, renderTileBody, type Tiles } from './tileParts';

/**
 * The const assertion keeps the icon name a literal, which the union in Look requires.
 */
const sim = { icon: 'icSim', name: 'dashboard_secondary_tile_context_sim_Card_Name' } as const;
const eSim = { icon: 'icEsim', name: 'dashboard_secondary_tile_context_Esim_Card_Name' } as const;

const active = { dot: 'activeIndicator', footer: 'sim_esim_active_status' } as const;
const processing = { dot: 'inProgressIndicator', footer: 'sim_esim_processing_status' } as const;
/**
 * No dot is set here, because the two blocked entries differ in it: the SIM has the red one, the
 * eSIM the one for progress.
 */
const blocked = { footer: 'sim_esim_unblock_status', isBlocked: true };
const waiting = {
  dot: 'icRedDot',
  footer: 'dashboard_secondary_tile_context_profile_not_ready_footer_status',
} as const;

/**
 * The icon and the dot are names of theme images, not images, so the table can be built once and
 * the pictures looked up at each render.
 */
interface Look {
  icon: 'icSim' | 'icEsim';
  name: string;
  body: string;
  /**
   * Left out where the footer has no icon beside its text.
   */
  dot?: 'activeIndicator' | 'icRedDot' | 'inProgressIndicator';
  footer: string;
  /**
   * When set, a press opens the unblocking dialog; otherwise it leads to the SIM screen.
   */
  isBlocked?: boolean;
}

/**
 * Each entry joins a kind of card, often a shared stage, and its own body. The parts have no keys
 * in common, so their order does not matter; a part that gains a key of another would override it
 * or be overridden.
 */
const looks: Partial<Record<SimCardStatus, Look>> = {
  [SimCardStatus.SIM_ON_THE_WAY]: {
    ...sim,
    body: 'sim_on_the_way_secondary_tile_body',
    dot: 'icRedDot',
    footer: 'sim_esim_inactive_status',
  },
  [SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION]: {
    ...sim,
    ...waiting,
    body: 'sim_profile_ready_for_activation_secondary_tile_body',
  },
  [SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING]: {
    ...sim,
    ...processing,
    body: 'dashboard_secondary_tile_context_sim_swap_activation_body',
  },
  [SimCardStatus.SIM_ACTIVE]: { ...sim, ...active, body: 'sim_is_active_secondary_tile_body' },
  [SimCardStatus.SIM_BLOCKED]: {
    ...sim,
    ...blocked,
    body: 'sim_is_blocked_secondary_tile_body',
    dot: 'icRedDot',
  },
  [SimCardStatus.SIM_ACTIVE_ESIM_ELIGIBLE]: {
    ...eSim,
    body: 'sim_active_esim_eligible_active_secondary_tile_body',
    footer: 'sim_active_esim_eligible_active_secondary_tile_footer',
  },
  [SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION]: {
    ...eSim,
    ...waiting,
    body: 'dashboard_secondary_tile_context_profile_not_ready_body',
  },
  [SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION]: {
    ...eSim,
    ...waiting,
    body: 'dashboard_secondary_tile_context_Esim_profile_ready_body',
  },
  [SimCardStatus.ESIM_ACTIVATION_PROCESSING]: {
    ...eSim,
    ...processing,
    body: 'dashboard_secondary_tile_context_Esim_in_Process_body',
  },
  [SimCardStatus.ESIM_ACTIVE]: { ...eSim, ...active, body: 'esim_is_active_secondary_tile_body' },
  [SimCardStatus.ESIM_BLOCKED]: {
    ...eSim,
    ...blocked,
    body: 'secondary_tile_Esim_blocked_body',
    dot: 'inProgressIndicator',
  },
};

/** The state of the digital subscription's SIM card or eSIM. */
export function useDAVivadContextConfig(card?: TileSubject): Tiles {
  const images = useThemeImages();
  const { openModal } = useModalOpener();
  // A card that is not a digital mobile line turns enabled off, so no SIM data is requested on its
  // behalf.
  const { simCardData, ...state } = useSimCard(subscriptionOf(card));
  if (useSourceState(state).isLoading) return undefined;
  // Just the first SIM card counts. An empty list gives undefined, and a failure that left no data
  // therefore shows no tile instead of an error.
  const look = simCardData[0] && looks[simCardData[0].status];
  // The card is checked again, so that SIM data present for some other reason does not put a tile
  // on the wrong card.
  if (!look || !isDigitalMobile(card)) return [];

  // The same parameters serve the dialog and the screen, so both act on the line of this card.
  const line = { serviceNumber: card?.serviceNumber };
  return [
    {
      ...baseTile(1, state),
      header: { iconName: images[look.icon], text: look.name },
      Body: renderTileBody(look.body),
      footer: { iconName: look.dot && images[look.dot], text: look.footer },
      onPress: () =>
        look.isBlocked
          ? openModal(ModalEnum.SIM_SERVICE_UNBLOCK, line)
          : navigationAdapter.navigate('MySIMScreen', line),
    },
  ];
}
