/*
 * Gives the number and amount steps a common frame of subtitle, content and button. The content
 * grows to fill the sheet's minimum height, which keeps the button at the bottom however little a
 * step shows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsAwake } from '@/core/hooks/useIsAwake';
import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';

interface TopupStepProps {
  subtitle: string;
  buttonTitle: string;
  onPress: () => void;
  children: ReactNode;
}

/** The steps have their button in one place, so a double press must not get through two of them. */
export function TopupStep({ subtitle, buttonTitle, onPress, children }: TopupStepProps) {
  const minHeight = useSheetBodyHeight();
  // Until this turns true the button has pointerEvents 'none', so the second half of a double
  // press on the previous step's button has no effect here.
  const isAwake = useIsAwake();

  return (
    <View style={{ minHeight }}>
      <KRGText i18nKey={subtitle} h5 role="heading" style={styles.subtitle} />
      <View style={styles.content}>{children}</View>
      <ModalPrimaryButton
        title={buttonTitle}
        onPress={onPress}
        style={!isAwake && styles.deaf}
        testKey="TopupFooter"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginVertical: Metrics.baseMargin },
  deaf: { pointerEvents: 'none' },
  content: { flexGrow: 1 },
});
