import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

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

/** The steps are equally high, so that their button stays in its place. */
export const TopupStep = ({ subtitle, buttonTitle, onPress, children }: TopupStepProps) => (
  <View style={{ minHeight: useSheetBodyHeight() }}>
    <KRGText i18nKey={subtitle} h5 role="heading" style={styles.subtitle} />
    <View style={styles.content}>{children}</View>
    <ModalPrimaryButton title={buttonTitle} onPress={onPress} testKey="TopupFooter" />
  </View>
);

const styles = StyleSheet.create({
  subtitle: { marginVertical: Metrics.baseMargin },
  content: { flexGrow: 1 },
});
