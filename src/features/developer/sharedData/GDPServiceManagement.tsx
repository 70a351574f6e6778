/*
 * Shows how a group shares its data allowance: a header with what is left, a card for the
 * administrator and one for each member. All figures are derived at render from the first usage
 * entry of a mock, by way of the bucket helpers, which return them as localized text with a unit.
 * The header prints that text as it is, while the cards need numbers for their sliders and get
 * them through toNumber. The tray is hidden while the screen is open and is brought back by the
 * back button.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { now } from '@/core/language/clock';
import { getShortDateWithFullYear } from '@/core/language/dates';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useShowTray } from '@/core/navigation/useShowTray';
import { Fonts, useTheme } from '@/core/theme';
import { H3Bold, TextRegular } from '@/core/ui/KRGText/typography';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { Translator } from '@/packages/foundation/services/translator';
import { balanceAndProducts } from '../mocks/balanceAndProducts';
import {
  getGroupSharedData,
  getMappedBucket,
  getMaster,
  getMembers,
  getSharedDataBuckets,
} from './buckets';
import { SharedDataCard } from './SharedDataCard';

type Figure = { value: string; unit: string };

/**
 * Reverses the localized form for the sliders: '12,5' becomes 12.5. Only the first comma is
 * replaced, and text that is empty or does not parse gives 0, so a slider never receives NaN.
 */
const toNumber = ({ value }: Figure) => Number(value.replace(',', '.')) || 0;
const toText = ({ value, unit }: Figure) => `${value} ${unit}`;
/**
 * The translator takes the values as its third argument; the second is left undefined.
 */
const say = (key: string, values: Record<string, string | number>) =>
  Translator.translate(key, undefined, values);

/**
 * Both props go through i18nKey, yet callers pass plain keys as well as text that say has already
 * translated with a count.
 */
function Heading({ title, text }: { title: string; text: string }) {
  const color = useTheme().colors.subtitle;
  return (
    <View style={styles.heading}>
      <H3Bold role="heading" i18nKey={title} />
      <TextRegular color={color} i18nKey={text} />
    </View>
  );
}

/** A group that shares its data, drawn from a mock: its sliders change nothing at the operator. */
export default function GDPServiceManagement() {
  useShowTray(false);
  const { setTrayVisable } = useScreenProps();
  const color = useTheme().colors.subErrorMessageColor;

  // With no usage entry or no buckets the list is empty. The screen still renders then, with a
  // header that counts 0 and a master card without a number.
  const buckets =
    getSharedDataBuckets(balanceAndProducts.usageConsumption[0]?.bucketRefOrValue) ?? [];
  // Taken from the same filtered list as the members, so the header's count includes the
  // administrator while the heading above the members does not.
  const master = getMaster(buckets);
  const members = getMembers(buckets).map(getMappedBucket);
  const { total, remaining } = getGroupSharedData(buckets);
  // Read once per render, so that the date and the hour in the header belong to the same moment.
  const time = now();

  // Leaves the screen first and then shows the tray again, undoing the useShowTray(false) above.
  // The setter is optional among the screen props, hence the guarded call.
  function goBack() {
    navigationAdapter.pop();
    setTrayVisable?.(true);
  }

  return (
    <KRScreen
      title="shared_data"
      showBack
      showClose={false}
      onBack={goBack}
      backButtonTestID="Back_Button"
      withHeaderSpace
      withSubHeader
      clearStatusBarEntries={false}
      subHeaderTitle={`${buckets.length} ${say('member', { count: buckets.length })}`}
      subHeaderSubTitle={toText(remaining)}
      subHeaderSubTitleStyle={[styles.remaining, { color }]}
      subHeaderAfterSubTitle={` ${say('left_of', { totalValue: toText(total) })}`}
      subHeaderDescription={say('as_of', {
        date: `${getShortDateWithFullYear(time)}, ${time.format('HH:mm')}`,
      })}
    >
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <Heading title="shared_data_master" text="your_main_number" />
        <SharedDataCard
          isMaster
          title={master.userId}
          defaultValue={toNumber(master.used)}
          maxLimitValue={toNumber(total)}
          limitUnit={master.total.unit}
        />
        <Heading
          title={say('Member', { count: members.length })}
          text={say('members_who_share_data_with_you', { count: members.length })}
        />
        {members.map(({ userId, used }) => (
          <SharedDataCard
            key={userId}
            title={userId}
            defaultValue={toNumber(used)}
            maxLimitValue={toNumber(total)}
            limitUnit={total.unit}
          />
        ))}
      </ScrollView>
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  remaining: { fontSize: 24, ...Fonts.type.bold },
  content: { paddingBottom: 110 },
  heading: { marginHorizontal: 16, marginTop: 24 },
});
