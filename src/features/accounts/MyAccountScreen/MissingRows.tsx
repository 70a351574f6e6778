import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { PrimaryButtonSmall } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';

/** Stands for the rows of which it could not be read whether they concern the account. */
export const MissingRows = ({ retry }: { retry: () => void }) => (
  <View style={styles.failure}>
    <KRGText i18nKey="my_account_rows_error" QMA12CardSectionSubtitle textAlign="center" />
    <PrimaryButtonSmall title="button_try_again" onPress={retry} testKey="retryButton" />
  </View>
);

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: Metrics.baseMargin, paddingVertical: 16 },
});
