import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { useAppSelector } from '@/core/store/hooks';
import { Colors, Images } from '@/core/theme';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { goHome } from './leave';
import { ChoiceHeader, OffersHeader } from './PurchaseStepHeader';
import { PurchaseStepperView } from './PurchaseStepperView';
import { AwaitedLogin, StepTop } from './Step';
import { useWizard } from './useWizard';

interface SteppedPurchaseScreenProps {
  type: PurchaseTypeEnum;
  steps: [offers: ComponentType, details: ComponentType, recap: ComponentType];
  /** Catalogue keys. */
  title: string;
  laterTitle?: string;
  header: string;
  subHeader: string;
  stepNames?: string[];
  backButtonTestID?: string;
}

const tariffStepNames = [
  'qma12_purchase_horizontal_stepper_one',
  'qma12_purchase_horizontal_stepper_two',
  'qma12_purchase_horizontal_stepper_three',
];

/** The frame of the wizards of three steps. */
export function SteppedPurchaseScreen({
  type,
  steps,
  title,
  laterTitle = title,
  header,
  subHeader,
  stepNames = tariffStepNames,
  backButtonTestID = 'tariffScreenBackButton',
}: SteppedPurchaseScreenProps) {
  const { step, back, price, isReady, isOrdered, login } = useWizard(type);
  const card = useAppSelector(({ krtvPurchase, tariffPurchase }) =>
    type === PurchaseTypeEnum.PURCHASE_3_0 ? krtvPurchase.KRTVCard : tariffPurchase.tariffCard,
  );
  const Content = steps[step] ?? steps[0];
  const look =
    step === 0
      ? {
          title,
          leftIcon: Images.icArrowLeftWhite,
          rightIcon: Images.icCloseWhite,
          headerStyle: styles.red,
          titleStyle: styles.whiteTitle,
          statusBarProps: { backgroundColor: Colors.krRed, barStyle: 'light-content' as const },
          customHeaderContent: <OffersHeader header={header} subHeader={subHeader} />,
        }
      : {
          title: laterTitle,
          customHeaderContent: isReady && (
            <ChoiceHeader name={card.name} price={price ?? card.price} />
          ),
        };

  return (
    <AppScreenContainer
      {...look}
      showBack
      onBack={step === 0 ? goHome : back}
      onClose={step === 0 ? goHome : back}
      backButtonTestID={backButtonTestID}
      closeButtonTestID="tariffScreenCloseButton"
      clearStatusBarEntries={false}
    >
      <StepTop value={step > 0 && <PurchaseStepperView steps={stepNames} activeStepIndex={step} />}>
        {!isOrdered && (isReady ? <Content /> : <AwaitedLogin {...login} />)}
      </StepTop>
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  red: { backgroundColor: Colors.krRed, borderBottomWidth: 0 },
  whiteTitle: { color: Colors.white, fontSize: 18 },
});
