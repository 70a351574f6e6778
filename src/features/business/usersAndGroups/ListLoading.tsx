import { StyleSheet, View } from 'react-native';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useCardStyles } from '../shared/cardStyles';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { INITIAL_LIST_LENGTH_MAX } from './usersAndGroups';

const title = { left: bar(186, 24), style: { marginVertical: 4 } };
const caption = { left: bar(100, 12), style: { marginVertical: 16 } };
/**
 * The radius is half the height of 34, which makes the ends fully round.
 */
const chip = { ...bar(88, 34, { borderRadius: 17, marginRight: 12 }), count: 5 };

/**
 * Checked with satisfies rather than annotated, so the keys stay the literal names users and
 * groups. The tab prop takes its type from them, and a name without a layout fails to compile.
 */
const headers = {
  users: [
    title,
    { left: bar(232, 12), style: { marginTop: 8 } },
    { main: bar('100%', 48, { borderRadius: 7 }), style: { marginVertical: 16 } },
    { left: ['row', chip] },
    caption,
  ],
  groups: [title, caption],
} satisfies Record<string, ShimmerLoadingConfig>;

const cardLoadingConfig: ShimmerLoadingConfig = [
  { left: circle(32, { marginRight: 18 }), main: [bar(170, 16), bar(130, 16, { marginTop: 8 })] },
];

function ListLoading({ tab }: { tab: keyof typeof headers }) {
  const { card } = useCardStyles();
  return (
    <View style={styles.tab} testID={`${tab}_loading`}>
      <Shimmer config={headers[tab]} />
      {Array.from({ length: INITIAL_LIST_LENGTH_MAX }, (_, index) => (
        <View key={index} style={[card, styles.card]}>
          <Shimmer config={cardLoadingConfig} />
        </View>
      ))}
    </View>
  );
}

export const UsersLoading = () => <ListLoading tab="users" />;

export const GroupsLoading = () => <ListLoading tab="groups" />;

const styles = StyleSheet.create({
  tab: { marginHorizontal: 16, marginTop: 12 },
  card: { padding: 16, marginBottom: 16 },
});
