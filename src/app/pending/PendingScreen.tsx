import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { KRText } from '@/packages/foundation/components/KRText/KRText';

/** Stands on each route whose screen is still to come, and says which one it is. */
export function PendingScreen() {
  const { colors } = useTheme();
  const { name } = useRoute();
  return (
    <View style={[styles.screen, { backgroundColor: colors.screenBackgroundColor }]}>
      <KRText localize={false} i18nKey={name} testID="pendingScreen" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Metrics.section },
});
