/*
 * Shows a card for each billing account, a pay button for the card in view and the total that is
 * owed. usePayerBills gathers accounts, bills and products and gives them back in one order, with
 * the usual payer's id as the sorting key. Scrolling the list sets activeIndex, which picks the
 * account for the dots and the button. From there a press on a card leads to that account's
 * overview, and the button opens the payment modal for its bill.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatCrowns } from '@/core/format/crowns';
import { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics, useTheme } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { CardPagination } from '@/core/ui/CardPagination/CardPagination';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { FailureView } from '@/core/ui/QueryView';
import { useBillingAccounts, useBillingAccountsIds } from '@/graphql/billing/billingAccounts';
import { useGetCustomerBills } from '@/graphql/billing/customerBills';
import {
  getBillByBillingAccountID,
  sortBillingAccountIDs,
  sortBillsByBA,
} from '@/graphql/model/billState/billOrder';
import {
  collectServicesByBillingAccounts,
  isCustomerServiceActive,
} from '@/graphql/model/billState/servicesByAccount';
import { useProductList } from '@/graphql/products/productList';
import { stateOf } from '../stateOf';
import { useUsualPayerId } from '../usePayers';
import { BillingCardList } from './BillingCardList';
import { BillingCardRenderer } from './BillingCardRenderer';
import { getPayText, getTotalToPay, isPayable } from './payerBills';

/**
 * The products stay out of stateOf, so their loading or failure does not hold up the modal or turn
 * it into a failure view; only the service marks depend on them.
 */
function usePayerBills() {
  const usualId = useUsualPayerId();
  const accounts = useBillingAccounts();
  // These ids set the order of the cards and dots, and activeIndex counts in them. Bills are
  // therefore looked up by account id and not by position: an account without a bill would shift
  // the positions.
  const ids = sortBillingAccountIDs(useBillingAccountsIds(), usualId);
  // While the accounts load, the query gets an empty list instead of ids that may still change.
  const bills = useGetCustomerBills(accounts.isLoading ? [] : ids, 1);
  const products = useProductList().data?.products;
  return {
    ...stateOf([accounts, bills]),
    ids,
    bills: sortBillsByBA(bills.data?.customerBills, usualId) ?? [],
    services: collectServicesByBillingAccounts(ids, products),
  };
}

/** Lets a user with several billing accounts pick whose bills to see or to pay. */
export default function BillingModal({ closeModal }: ModalBodyProps<ModalEnum.Billing>) {
  const { isLoading, isError, retry, ids, bills, services } = usePayerBills();
  // Starts at the first card and is then moved by scrolling alone.
  const [activeIndex, setActiveIndex] = useState(0);
  const { customText, primaryColor } = useTheme().colors;
  const { openModal } = useModalOpener();
  // Has to stay below the hooks, which must run on each render. An error during a new attempt does
  // not count yet: the cards stay up in their loading state until the attempt has ended.
  if (isError && !isLoading) return <FailureView onRetry={retry} />;

  // An index that finds no id, as with an empty list, gives an empty string, so the lookup still
  // gets a string.
  const activeId = ids[activeIndex] ?? '';
  const activeBill = getBillByBillingAccountID(activeId, bills);

  // Only a press on a card comes here. The pay button opens the other modal without calling
  // closeModal.
  function openOverview(ba: string) {
    navigationAdapter.navigate('BillingScreenSecond', { ba });
    closeModal();
  }

  // The button waits until loading is over and the active bill is payable. It passes the bill's id
  // along with the account's, so that the payment modal takes the very bill whose amount the
  // button names and does not pick one itself. The total covers all accounts and not just the
  // active one: remaining amounts of 500, -200 and 300 count as 500 and 300.
  return (
    <View style={styles.body}>
      <View style={styles.inset}>
        <KRGText i18nKey="billing_modal_subtitle" h4 color={customText.gray} />
        <KRGText
          i18nKey="billing_modal_carousel_title"
          billingBigger
          style={styles.carouselTitle}
        />
      </View>
      <BillingCardList
        ids={ids}
        onActiveIndexChange={setActiveIndex}
        renderCard={(id) => (
          <BillingCardRenderer
            id={id}
            bill={getBillByBillingAccountID(id, bills)}
            hasService={(type) => isCustomerServiceActive(services, id, type)}
            isLoading={isLoading}
            onPress={() => openOverview(id)}
          />
        )}
      />
      <View style={styles.inset}>
        <CardPagination
          numberOfDots={ids.length}
          activeDotIndex={activeIndex}
          containerStyle={styles.dots}
        />
        <View style={styles.buttonPlace}>
          {!isLoading && isPayable(activeBill) && (
            <ModalPrimaryButton
              title={getPayText(activeBill)}
              onPress={() => openModal(ModalEnum.Payment, { id: activeId, billId: activeBill?.id })}
              testKey="payButton"
            />
          )}
        </View>
        <View style={styles.total}>
          <KRGText i18nKey="billing_pay_totally" billingBigger />
          <KRGText billingBigger bold color={primaryColor} testKey="totalToPay">
            {!isLoading && formatCrowns(getTotalToPay(bills))}
          </KRGText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { minHeight: 440, paddingBottom: Metrics.QMA12.verticalMargin },
  inset: { marginHorizontal: Metrics.QMA12.horizontalMargin },
  carouselTitle: { marginTop: Metrics.section, marginBottom: Metrics.baseMargin },
  dots: { marginTop: 20 },
  // Kept free, so that the sheet does not jump between a bill that can be paid and one that cannot.
  buttonPlace: { minHeight: Metrics.section + 44 },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Metrics.QMA12.separator,
    marginTop: 23,
  },
});
