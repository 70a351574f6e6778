/*
 * Gives a line of the digital subscription a card that looks up its own state.
 * `withOwnSubscription` takes the plain card made from the account's list and adds a `renderCard`,
 * which mounts the component with the number of the line. The component asks for SIM and
 * subscription, reduces the two to one status and has `getSubscriptionCard` build the card from
 * it.
 */
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { mergeStates } from '@/graphql/client/mergeStates';
import { getLineStatus } from '@/graphql/model/subscription/lineStatus';
import type { SubscriptionViewModel } from '@/graphql/model/subscription/mapDigitalSubscription';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { ProductCard } from '@/kestrel/libs/homepage/productSelector/ProductCard';
import type {
  CardPlace,
  ProductSelectorItem,
} from '@/kestrel/libs/homepage/productSelector/productSelectorItem';
import { digitalSubscriptionKind } from '../../primaryTiles/sources/useDigitalSubscription';
import { toTileConfig } from './cardPieces';
import type { getListedProductCard } from './getProductCard';
import { korimoTarvoCardBuilder } from './korimoTarvoCardBuilder';
import { failure } from './OutlinedCard';

/**
 * Undefined for a status that has no card; the component then falls back on its `entry`.
 */
export const getSubscriptionCard = (
  status: ReturnType<typeof getLineStatus>,
  subscription?: SubscriptionViewModel,
) =>
  korimoTarvoCardBuilder({
    ...digitalSubscriptionKind,
    name: subscription?.tariffName,
    productName: subscription?.productName,
    baNumber: '',
    serviceNumber: subscription?.serviceNumber,
    status,
    renewalDate: subscription?.renewalDate,
    suspendedDate: subscription?.suspendedDate,
  });

interface SubscriptionCardProps extends CardPlace {
  entry: ProductSelectorItem;
  customServiceNumber?: string;
}

function SubscriptionCard({ entry, customServiceNumber, ...place }: SubscriptionCardProps) {
  const sims = useSimCard({ customServiceNumber });
  // The data is split off, so that only the state of the query goes into `mergeStates`.
  const { subscriptionData, ...subscription } = useSubscription({ customServiceNumber });
  const { isLoading, isError } = mergeStates(sims, subscription);
  const status = getLineStatus(sims.simCardData, subscriptionData?.status);
  // The failure is spread after the card, so it replaces rows and button while the header still
  // tells which line it is.
  return (
    <ProductCard
      {...(getSubscriptionCard(status, subscriptionData)?.item ?? entry)}
      {...(isError && failure('error_message_short', retryFailedQueries))}
      {...place}
      isLoading={isLoading}
    />
  );
}

/** For each line of the digital subscription but the first: it reads its state when it is drawn. */
export const withOwnSubscription = (plain: ReturnType<typeof getListedProductCard>) =>
  toTileConfig(
    { ...plain, ...digitalSubscriptionKind },
    {
      ...plain.item,
      // The number from the list ties the card to its line: both queries are asked with it.
      renderCard: (entry, place) => (
        <SubscriptionCard entry={entry} customServiceNumber={plain.serviceNumber} {...place} />
      ),
    },
  );
