/*
 * Draws one query as a failure with a retry button, as shimmering rows, or as its data passed to
 * children. The order of the checks matters: a failure at rest comes first, then anything still
 * under way, and only then the data.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { Query } from '@/core/ui/QueryView';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { LinkButton } from '@/packages/business/shared/LinkButton';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';

interface UsageQueryViewProps<Data> {
  query: Query<Data>;
  /** How many rows of what height are to come, so that the card keeps its size. */
  rows: number;
  rowHeight: number;
  children: (data: Data) => ReactNode;
}

/** The usage inside one card, which loads and fails without the rest of the card. */
export function UsageQueryView<Data>({
  query,
  rows,
  rowHeight,
  children,
}: UsageQueryViewProps<Data>) {
  const { data, isError, isFetching, refetch } = query;
  // A query that failed before can still report isError while it fetches again. Asking for
  // isFetching too makes a press on the retry button replace the failure with the shimmer until
  // the new attempt ends.
  if (isError && !isFetching) {
    return (
      <View style={[styles.failure, { minHeight: rows * rowHeight }]} testID="usageFailure">
        <KRGText i18nKey="business_usage_failed" QMA12CardSectionTitle textAlign="center" />
        <LinkButton
          title="soho_usage_users_error_try_again"
          onPress={() => void refetch()}
          testID="usageRetry"
        />
      </View>
    );
  }
  // Here isError means that a retry is running, and the shimmer then hides even data from an
  // earlier success. Only undefined counts as not loaded; any other value goes on to children.
  if (isError || data === undefined) {
    const row = {
      left: bar(32, 32, styles.icon),
      main: bar('100%', 14),
      style: { height: rowHeight },
    };
    return (
      <View testID="usageLoading">
        <Shimmer config={Array.from({ length: rows }, () => row)} />
      </View>
    );
  }
  return children(data);
}

const styles = StyleSheet.create({
  failure: { justifyContent: 'center', paddingTop: 12 },
  icon: { borderRadius: 6.2, marginRight: 20 },
});
