import type { MockedSimCard } from '@/core/store/slices/tariffPurchase';
import { SimCardStatus } from '../model/simCard/simCardStatus';
import type { SimCard } from '../model/simCard/simCards';
import { selectIccidNumber, type SimResource } from '../model/simCard/simResource';

type Placeholders = readonly MockedSimCard[];

const findByIccid = (placeholders: Placeholders, iccid?: string | null) =>
  placeholders.find(({ networkProfile }) => iccid && networkProfile?.iccid === iccid);

/** The note that this phone has installed the eSIM, which the network may take minutes to see. */
export const findPlaceholder = (placeholders: Placeholders, resource?: SimResource) =>
  findByIccid(placeholders, selectIccidNumber(resource));

/** Shows the eSIMs that this phone has just installed as being activated. */
export const replaceSimCardsWithMocks = (cards: readonly SimCard[], placeholders: Placeholders) =>
  cards.map((card): SimCard => {
    const placeholder = findByIccid(placeholders, card.networkProfile?.iccid);
    return placeholder
      ? {
          ...card,
          status: SimCardStatus.ESIM_ACTIVATION_PROCESSING,
          customFields: placeholder.customFields,
        }
      : card;
  });
