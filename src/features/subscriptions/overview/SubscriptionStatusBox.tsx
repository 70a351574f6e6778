/*
 * Draws the card that sums up a subscription: a coloured dot with title and price, a text, and
 * then, where the config has them, a button and rows of options. The config decides what appears,
 * and both button and rows find their handlers by name in the same actions record.
 */
import { StyleSheet, View } from 'react-native';

import { simpleFormat } from '@/core/format/money';
import { Metrics } from '@/core/theme';
import { CardContainer } from '@/core/ui/ImportanceCard/CardContainer';
import { ImportancePalette } from '@/core/ui/ImportanceCard/importancePalette';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { OptionRows, type Actions } from './OptionRows';
import type { SubscriptionStatusBoxConfig } from './statusConfig';

const TEST_ID = 'Subscription_Status_Box';

interface SubscriptionStatusBoxProps {
  config: SubscriptionStatusBoxConfig;
  actions: Actions;
}

function SubscriptionStatusBoxHeader({ config }: Pick<SubscriptionStatusBoxProps, 'config'>) {
  // Only an undefined amount hides the price, so an amount of 0 is still shown. The billing period
  // sits inside the price and vanishes with it.
  const { title, amount, billingPeriodLabel, importance } = config;
  // One colour ties the dot, the amount and its unit together.
  const color = ImportancePalette[importance];
  // Amount and unit are nested in one text so that they stay on one line of type. The unit is
  // translated with a count of 1 whatever the amount, so 299 gets the same form as 1.
  return (
    <View style={styles.header}>
      <View style={[styles.dot, { backgroundColor: color }]} testID={`${TEST_ID}_Status_Circle`} />
      <KRGText
        i18nKey={title}
        biggerText
        bold
        style={styles.title}
        testKey={`${TEST_ID}_Header_Title`}
      />
      {amount !== undefined && (
        <View style={styles.price}>
          <KRGText h3 bold>
            <KRGText h3 bold color={color} testKey={`${TEST_ID}_Header_Amount`}>
              {simpleFormat({ value: amount })}
            </KRGText>{' '}
            <KRGText
              i18nKey="units_czk"
              translateOption={{ count: 1 }}
              h3
              bold
              color={color}
              testKey={`${TEST_ID}_Header_Price_Unit`}
            />
          </KRGText>
          {!!billingPeriodLabel && (
            <KRGText
              i18nKey={billingPeriodLabel}
              smaller
              light
              testKey={`${TEST_ID}_Header_Billing_Period`}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The pieces are nested in one text, so they flow as a single paragraph in which some parts can be
 * bold. Every piece gets the date, whether its translation uses it or not. The catalogue key is
 * also the React key, so it may occur only once in a body.
 */
const SubscriptionStatusBoxBody = ({
  body,
  date,
}: Pick<SubscriptionStatusBoxConfig, 'body' | 'date'>) => (
  <View testID="subscription_Status_Box_Description_Container">
    <KRGText
      regular
      lineHeight={Metrics.lineHeight.description}
      testKey="subscription_Status_Box_Active_Description"
    >
      {body.map(({ key, bold }) => (
        <KRGText key={key} i18nKey={key} translateOption={{ date }} regular bold={bold} />
      ))}
    </KRGText>
  </View>
);

export function SubscriptionStatusBox({ config, actions }: SubscriptionStatusBoxProps) {
  const { body, date, button, statusBoxOptions } = config;
  // With options the bottom padding falls from 16 to 4, because the later style in the array wins.
  // Without them the condition yields false, which React Native ignores as a style.
  return (
    <CardContainer
      style={[styles.card, statusBoxOptions.length > 0 && styles.aboveRows]}
      testID={`${TEST_ID}_Container`}
    >
      <SubscriptionStatusBoxHeader config={config} />
      <SubscriptionStatusBoxBody body={body} date={date} />
      {button && (
        <KRButton
          title={button.title}
          type={button.type}
          onPress={actions[button.action]}
          style={styles.button}
          testKey={`${TEST_ID}_Body_Button`}
        />
      )}
      {statusBoxOptions.length > 0 && <OptionRows options={statusBoxOptions} actions={actions} />}
    </CardContainer>
  );
}

/**
 * The title takes all the width that the dot and the price leave, which pushes the price to the
 * right edge. The button keeps to the left and is at least 55% wide, growing with a longer label.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    paddingHorizontal: Metrics.QMA12.horizontalPadding,
    paddingBottom: 16,
    gap: 12,
  },
  // The last row brings its own room.
  aboveRows: { paddingBottom: 4 },
  header: { flexDirection: 'row', alignItems: 'center', gap: Metrics.spacing.medium },
  dot: { width: 10, height: 10, borderRadius: 5 },
  title: { flex: 1 },
  price: { alignItems: 'flex-end' },
  button: { alignSelf: 'flex-start', minWidth: '55%', paddingHorizontal: 20 },
});
