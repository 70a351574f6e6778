import type { Customer, Product } from './customer';
import { later } from './later';
import { chargeMonth } from './ledger';
import { isOpen } from './orders';
import type { SimCard } from './simCards';
import { useNewSim } from './subscriptions';

const UNTIL_ACTIVE = 10;

/** What a phone shows to be given the profile. */
export const profileCodes = ({ iccid }: SimCard) => ({
  activationCode: iccid.slice(-6),
  matchingId: `KORIMO-${iccid.slice(-8)}`,
});

/** A phone has fetched a profile: the network lets it in after a while. */
export function installESim(customer: Customer, line: Product, card: SimCard): boolean {
  if (card.profile !== 'Released') return false;
  card.profile = 'Installed';
  card.isActive = false;
  later(customer, UNTIL_ACTIVE, () => {
    if (card === line.newSim) useNewSim(line);
    else card.isActive = true;
    if (line.payment?.waitsForSim) chargeMonth(customer, line);
    for (const order of customer.orders) {
      if (order.serviceNumber === line.serviceNumber && order.substate && isOpen(order)) {
        order.state = 'completed';
      }
    }
  });
  return true;
}
