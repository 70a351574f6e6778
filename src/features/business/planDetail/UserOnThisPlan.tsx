/*
 * Draws the card of one user on a plan, with the number, the data allowance and a way to the
 * profile. The subscriber id starts a usage query, its answer becomes a single usage record, and
 * summarizeConsumptionData reduces that to one data row for DataAllowance to draw. Each card asks
 * for its own user, so the parent list passes down only an id and a name.
 */
import { StyleSheet, View } from 'react-native';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { getUsageRecord } from '@/graphql/model/usage/usageRecord';
import { useListedUsageConsumption } from '@/graphql/usage/usageConsumption';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Translator } from '@/packages/foundation/services/translator';
import { useCardStyles } from '../shared/cardStyles';
import { UsageQueryView } from '../usage/UsageQueryView';
import { summarizeConsumptionData, type UsageDataRow } from '../usage/usageRows';

/**
 * Checking the kind first narrows the row to the one that has total and used; for other kinds the
 * card keeps just its header and button. The total follows its label with no space added here, so
 * any gap must come from the translation, while the second line adds its own space and trims the
 * translated text.
 */
function DataAllowance({ row }: { row: UsageDataRow }) {
  if (row.kind !== 'limited') return null;
  return (
    <View style={styles.allowance} testID="user_on_this_plan_data_allowance">
      <KRGText QMA12CardSectionTitle lineHeight={22}>
        {Translator.translate('data_allowance')}
        <KRGText QMA12BoldSectionTitle>{row.total}</KRGText>
      </KRGText>
      <KRGText QMA12CardSectionTitle lineHeight={22}>
        {`${row.used} ${Translator.translate('used_this_month').trim()}`}
      </KRGText>
    </View>
  );
}

export function UserOnThisPlan({
  subscriberId,
  userName,
}: {
  subscriberId: string;
  userName: string;
}) {
  const { icAccountSettingsAdmin } = useThemeImages();
  const { card, divider } = useCardStyles();
  const usage = useListedUsageConsumption(subscriberId);
  // Formatting is for display alone: the usage query and the profile screen both get the
  // subscriber id as it came.
  return (
    <View style={[card, styles.card]} testID="business_overview_3rd_level_user_on_this_plan">
      <View style={styles.header}>
        <Icon name={icAccountSettingsAdmin} size={32} />
        <KRGText QMA12OrderedListTitle>{krPhoneNumberFormatter(subscriberId)}</KRGText>
      </View>
      <UsageQueryView query={usage} rows={1} rowHeight={56}>
        {(answer) => (
          <DataAllowance row={summarizeConsumptionData([getUsageRecord(answer)], 'data')} />
        )}
      </UsageQueryView>
      <View style={[divider, styles.apart]} />
      <KRButton
        type="secondary"
        title="view_profile"
        onPress={() =>
          navigationAdapter.navigate('BusinessEUProfileManagementScreen', {
            subscriberId,
            subscriberName: userName,
          })
        }
        style={styles.apart}
        testKey="user_on_this_plan_view_profile_button"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  allowance: { marginTop: 12 },
  apart: { marginTop: 16, marginBottom: 0 },
});
