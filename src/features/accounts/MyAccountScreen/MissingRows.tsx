import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { PrimaryButtonSmall } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Translator } from '@/packages/foundation/services/translator';

const rowShape = {
  left: circle(24, { marginRight: 10 }),
  main: [bar('55%', 18, { marginTop: 3 }), bar('80%', 14, { marginTop: 10 })],
  containerStyle: { paddingVertical: 16 },
};

interface MissingRowsProps {
  isLoading: boolean;
  /** How many to outline while they load. */
  count: number;
  retry: () => void;
}

/** Stands for the rows of which it is not known whether they concern the account. */
export const MissingRows = ({ isLoading, count, retry }: MissingRowsProps) =>
  isLoading ? (
    <View role="progressbar" aria-label={Translator.translate('query_loading')}>
      <Shimmer config={Array.from({ length: count }, () => rowShape)} />
    </View>
  ) : (
    <View style={styles.failure}>
      <KRGText i18nKey="my_account_rows_error" QMA12CardSectionSubtitle textAlign="center" />
      <PrimaryButtonSmall title="button_try_again" onPress={retry} testKey="retryButton" />
    </View>
  );

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: Metrics.baseMargin, paddingVertical: 16 },
});
