/*
 * Turns catalogue keys into the step objects that HorizontalStepper takes, and gives each title a
 * look that depends on its place relative to the active step. It keeps no state: the caller says
 * which step is active.
 */
import { StyleSheet } from 'react-native';

import { Fonts, useTheme } from '@/core/theme';
import {
  HorizontalStepper,
  type HorizontalStepperProps,
} from '@/packages/foundation/components/HorizontalStepper/HorizontalStepper';

/**
 * These two pass through to the stepper untouched.
 */
interface PurchaseStepperViewProps extends Pick<
  HorizontalStepperProps,
  'isEditMode' | 'onStepPress'
> {
  /** Catalogue keys. */
  steps: readonly string[];
  /**
   * Counts from 0. With 1 of three steps, the first two titles take the header colour, the second
   * is also bold, and the third takes textColorTwo.
   */
  activeStepIndex: number;
  tabContainerStyle?: HorizontalStepperProps['style'];
  testID?: string;
}

export function PurchaseStepperView({
  steps,
  activeStepIndex,
  tabContainerStyle,
  testID = 'TariffPurchaseHorizontalStepper',
  ...stepper
}: PurchaseStepperViewProps) {
  const { colors } = useTheme();
  return (
    <HorizontalStepper
      {...stepper}
      steps={steps.map((i18nKey, index) => ({
        i18nKey,
        style: [
          steps.length > 3 ? styles.narrowTitle : styles.title,
          { color: index > activeStepIndex ? colors.textColorTwo : colors.headerTitleColor },
          index === activeStepIndex && Fonts.type.bold,
        ],
      }))}
      activeStepIndex={activeStepIndex}
      style={[
        styles.bar,
        { backgroundColor: colors.cardBackgroundColor, borderColor: colors.horizontalLineColor },
        tabContainerStyle,
      ]}
      testID={testID}
      horizontalStepperTitleTextTestID={`horizontalStepperTitle_${testID}`}
    />
  );
}

/**
 * narrowTitle replaces title from four steps on.
 */
const styles = StyleSheet.create({
  bar: { paddingTop: 14, paddingBottom: 10 },
  title: { fontSize: Fonts.size.regular },
  narrowTitle: { fontSize: Fonts.size.medium },
});
