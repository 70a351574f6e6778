import { StyleSheet } from 'react-native';

import { Fonts, useTheme } from '@/core/theme';
import { HorizontalStepper } from '@/packages/foundation/components/HorizontalStepper/HorizontalStepper';

interface PurchaseStepperViewProps {
  /** Catalogue keys. */
  steps: readonly string[];
  activeStepIndex: number;
  testID?: string;
}

export function PurchaseStepperView({
  steps,
  activeStepIndex,
  testID = 'TariffPurchaseHorizontalStepper',
}: PurchaseStepperViewProps) {
  const { colors } = useTheme();
  return (
    <HorizontalStepper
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
      ]}
      testID={testID}
      horizontalStepperTitleTextTestID={`horizontalStepperTitle_${testID}`}
    />
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, paddingTop: 14, paddingBottom: 10 },
  title: { fontSize: Fonts.size.regular },
  narrowTitle: { fontSize: Fonts.size.medium },
});
