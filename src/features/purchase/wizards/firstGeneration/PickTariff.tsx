/*
 * Lets the customer choose a tariff in the first generation purchase. The offers are drawn as a
 * radio group, and a tap changes only local state; the confirm button passes the plan to
 * useTariffStep, which also gets the rule for the next step. That rule depends on whether the
 * customer is registered and whether delivery is already set. Below the cards, a button adds or
 * clears the sales agent when one is to be recorded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import { setSalesAgent } from '@/core/store/slices/tariffPurchase';
import { Colors, Images, Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { mapProductPurchaseListForTariff } from '@/graphql/model/purchaseList';
import { useProductOfferingQualificationForOldPurchaseQuery } from '@/graphql/offers/productOfferingQualification';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { useSalesAgent } from '../../salesAgent/useSalesAgent';
import { layout, SPACE } from '../../shell/layout';
import { Footer } from '../../shell/Panel';
import { Step } from '../../shell/Step';
import { useTariffStep } from '../../steps/useTariffStep';
import { PickTariffCard } from './PickTariffCard';

/**
 * A zero-based position, so the second plan is the one selected at first.
 */
const PRESELECTED = 1;

/**
 * One button with two roles. Without an agent it opens the modal for choosing one; with an agent
 * it shows the confirmation, and pressing it clears the agent from the store. Its test id changes
 * along with the role.
 */
function SalesAgentButton() {
  const dispatch = useAppDispatch();
  const { openModal } = useModalOpener();
  const { isRecorded, salesAgent } = useSalesAgent();
  // Stands after the hooks, so they run in the same order whether or not the button is shown.
  if (!isRecorded) return null;
  return (
    <Touchable
      role="button"
      onPress={() =>
        salesAgent ? dispatch(setSalesAgent(undefined)) : openModal(ModalEnum.CHOOSE_SALES_AGENT)
      }
      style={[layout.row, layout.target, styles.agent]}
      testID={salesAgent ? 'ChooseAgentStoreDialogButtonID' : 'SaleAgentStoreDialogButtonID'}
    >
      <KRGText
        i18nKey={
          salesAgent
            ? 'purchase_sales_agent_success_confirmation'
            : 'purchase_sales_agent_at_store_dialog'
        }
        regular
        color={salesAgent ? Colors.okGreen : undefined}
      />
      <Icon
        name={salesAgent ? Images.icTickGreen : Images.icChevronRightRed}
        size={Metrics.icons.small}
      />
    </Touchable>
  );
}

export function PickTariff() {
  const offers = useProductOfferingQualificationForOldPurchaseQuery();
  const { tariffId, createAccount } = useAppSelector(tariffPurchaseSelector);
  // A verified e-mail in the account being created counts the same as being logged in.
  const isRegistered = useAppSelector(selectIsLoggedIn) || createAccount.isEmailVerified;
  // Gives the number of the step to go to. An unregistered customer goes to step 1 whatever the
  // delivery state. A registered one goes to step 2, or straight to 3 if delivery is already set.
  const { choose, sources } = useTariffStep((isDeliverySet) => {
    if (!isRegistered) return 1;
    return isDeliverySet ? 3 : 2;
  });
  // Starts from the tariff in the store, so returning to this step shows the earlier choice. Later
  // changes of tariffId do not reach this state.
  const [selectedId, setSelectedId] = useState(tariffId);
  const plans = mapProductPurchaseListForTariff(offers.productOfferingList) ?? [];
  // An id that is not among the plans, for instance because the offer has changed, falls back to
  // the preselected plan. With fewer than two plans that fallback is undefined, so the confirm
  // button stays disabled until a card is tapped.
  const selected = plans.find(({ id }) => id === selectedId) ?? plans[PRESELECTED];

  // The selected card is found by comparing ids with the resolved plan and not with selectedId, so
  // the preselected card is marked even before the first tap.
  return (
    <Step
      sources={[offers, ...sources]}
      footer={
        <Footer>
          <ModalPrimaryButton
            title="purchase_confirm_selection"
            disabled={!selected}
            onPress={() => selected && choose(selected)}
            style={layout.button}
            testKey="TariffConfirmButtonID"
          />
        </Footer>
      }
    >
      <View
        role="radiogroup"
        aria-label={Translator.translate('purchase_horizontal_stepper_one')}
        style={styles.cards}
      >
        {offers.productOfferingList?.map(({ productOffering }, position) => (
          <PickTariffCard
            key={position}
            data={productOffering}
            selected={productOffering?.id === selected?.id}
            onPress={() => setSelectedId(productOffering?.id ?? '')}
            testID={`Tariff${position}`}
          />
        ))}
      </View>
      <SalesAgentButton />
    </Step>
  );
}

const styles = StyleSheet.create({ cards: { gap: SPACE }, agent: { justifyContent: 'center' } });
