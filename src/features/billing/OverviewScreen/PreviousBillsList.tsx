/*
 * Shows bills in a virtualized list, with the caller's header above them and the caller's footer
 * as one more row at the end. Bills without an id are dropped first, and the section title appears
 * only if some are left.
 */
import type { ReactNode } from 'react';
import { FlatList } from 'react-native';

import { formatMoney } from '@/core/format/crowns';
import { Metrics } from '@/core/theme';
import { ImportanceCard } from '@/core/ui/ImportanceCard/ImportanceCard';
import { BillingPanel } from '../BillingPanel';
import { BillingSectionHeader } from '../BillingSectionHeader';
import { billingCardDataAdapter } from '../model/overviewAdapters';
import type { Bill } from '../model/records';

interface PreviousBillsListProps {
  bills: readonly Bill[];
  onPress: (billId: string) => void;
  /** Scroll with the list, which draws only the bills in view. */
  header: ReactNode;
  footer: ReactNode;
}

/**
 * An empty id is dropped like a missing one, since keys and presses go by it. The type guard lets
 * the rows use `bill.id` as a plain string.
 */
const hasId = (bill: Bill): bill is Bill & { id: string } => Boolean(bill.id);

/** A row like the bills: each one that is drawn would push the list's own footer down. */
const FOOTER = null;

export function PreviousBillsList({ bills, onPress, header, footer }: PreviousBillsListProps) {
  const listed = bills.filter(hasId);
  return (
    <FlatList
      data={[...listed, FOOTER]}
      keyExtractor={(bill) => bill?.id ?? 'footer'}
      initialNumToRender={4}
      contentContainerStyle={content}
      ListHeaderComponent={
        <>
          {header}
          {listed.length > 0 && <BillingSectionHeader title="billing_previous_bill_title" />}
        </>
      }
      renderItem={({ item: bill, index }) => {
        // The null entry is the last: three listed bills make four entries, and index 3 draws the
        // footer. Returning here also narrows `bill` for the lines below.
        if (bill === FOOTER) return <>{footer}</>;
        const card = billingCardDataAdapter(bill);
        // Panel and card share this handler, so a press on either reports the same bill.
        const open = () => onPress(bill.id);
        return (
          <BillingPanel onPress={open} testID={`card_container_${index}`}>
            <ImportanceCard {...card} mainRightText={formatMoney(card.amount)} onPress={open} />
          </BillingPanel>
        );
      }}
    />
  );
}

const content = { paddingBottom: Metrics.section };
