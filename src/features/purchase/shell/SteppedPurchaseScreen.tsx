/*
 * Frames a wizard of three steps: useWizard says which step is due and whether it can be shown,
 * and this component picks the header, the title and the content to match. The stepper is not
 * drawn here but handed down through StepTop, so that each Step can put it inside its own scroll
 * view. The first step has a red header and leaves the wizard on back; later ones have a plain
 * header and call the wizard's own back.
 */
import type { ComponentType } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { useAppSelector } from '@/core/store/hooks';
import { getSelectedKRTVCard } from '@/core/store/selectors/krtvPurchase';
import { getSelectedTariffCard } from '@/core/store/selectors/tariffPurchase';
import { Colors, Images } from '@/core/theme';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { goHome } from '@/core/navigation/goHome';
import { PurchaseStepHeader } from './PurchaseStepHeader';
import { PurchaseStepperView } from './PurchaseStepperView';
import { AwaitedLogin, StepTop } from './Step';
import { useWizard } from './useWizard';

interface SteppedPurchaseScreenProps {
  type: PurchaseTypeEnum;
  /**
   * The position is the step number, so the order matters: 0 offers, 1 details, 2 recap.
   */
  ContentComponentsMap: [offers: ComponentType, details: ComponentType, recap: ComponentType];
  /** Catalogue keys. */
  KRScreenTitle: string;
  /**
   * Title from step 1 on; without it the first title stays.
   */
  laterTitle?: string;
  KRScreenHeader: string;
  KRScreenSubHeader: string;
  /**
   * Needs a name for the first step too, although the stepper itself appears only from step 1.
   */
  stepNames?: string[];
  backButtonTestID?: string;
  /** Closes the wizard at its offers. */
  onLeave?: () => void;
}

const tariffStepNames = [
  'qma12_purchase_horizontal_stepper_one',
  'qma12_purchase_horizontal_stepper_two',
  'qma12_purchase_horizontal_stepper_three',
];

/** The frame of the wizards of three steps. */
export function SteppedPurchaseScreen({
  type,
  ContentComponentsMap,
  KRScreenTitle,
  laterTitle = KRScreenTitle,
  KRScreenHeader,
  KRScreenSubHeader,
  stepNames = tariffStepNames,
  backButtonTestID = 'tariffScreenBackButton',
  onLeave = goHome,
}: SteppedPurchaseScreenProps) {
  const { step, back, price, isReady, isOrdered, login } = useWizard(type);
  // The TV purchase keeps its card in a slice of its own; every other type reads the tariff card.
  const card = useAppSelector(
    type === PurchaseTypeEnum.PURCHASE_3_0 ? getSelectedKRTVCard : getSelectedTariffCard,
  );
  // A step outside the map falls back to the offers: 3 finds no component, so position 0 is used.
  const Content = ContentComponentsMap[step] ?? ContentComponentsMap[0];

  // Until isReady, AwaitedLogin takes the place of the content and the header gets no card. Once
  // isOrdered, neither is drawn. The wizard's price goes before that of the card, and a price of 0
  // counts as known: 0 with a card price of 299 passes 0 on, and the header then shows no price.
  // Back and close do the same thing at every step.
  return (
    <AppScreenContainer
      {...(step === 0 ? redHeader : { headerStyle: styles.aboveStepper })}
      title={step === 0 ? KRScreenTitle : laterTitle}
      customHeaderContent={
        <PurchaseStepHeader
          step={step}
          tariffCard={isReady ? { name: card.name, price: price ?? card.price } : undefined}
          header={KRScreenHeader}
          subHeader={KRScreenSubHeader}
          isBenefitsPage
          handleBenefitsOnPress={() => navigationAdapter.navigate('KRTVBenefitsPage')}
        />
      }
      showBack
      onBack={step === 0 ? onLeave : back}
      onClose={step === 0 ? onLeave : back}
      backButtonTestID={backButtonTestID}
      closeButtonTestID="tariffScreenCloseButton"
      clearStatusBarEntries={false}
    >
      <StepTop
        value={
          step > 0 && (
            <PurchaseStepperView
              steps={stepNames}
              activeStepIndex={step}
              tabContainerStyle={styles.stepper}
            />
          )
        }
      >
        {!isOrdered && (isReady ? <Content /> : <AwaitedLogin {...login} />)}
      </StepTop>
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  red: { backgroundColor: Colors.krRed, borderBottomWidth: 0 },
  whiteTitle: { color: Colors.white, fontSize: 18 },
  aboveStepper: { borderBottomWidth: 0 },
  stepper: {
    borderTopWidth: 2,
    paddingTop: Platform.OS === 'ios' ? 32 : 22,
    paddingBottom: Platform.OS === 'ios' ? 16 : 15,
  },
});

/**
 * Has to stay below styles, because it reads them while the module loads.
 */
const redHeader = {
  leftIcon: Images.icArrowLeftWhite,
  rightIcon: Images.icCloseWhite,
  headerStyle: styles.red,
  titleStyle: styles.whiteTitle,
  statusBarProps: { backgroundColor: Colors.krRed, barStyle: 'light-content' as const },
};
