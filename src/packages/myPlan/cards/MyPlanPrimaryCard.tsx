/*
 * Builds the body of a plan card from whichever data the plan has. Each section is worked out as
 * an element or a falsy value, the falsy ones are dropped, and dividers go between those that
 * remain. Contract items beyond the first two go into a fold at the very end, below the buttons,
 * with a touchable that opens and closes it. Whether the fold is open is the only state; props
 * that are not named here are passed on to UsageRows.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { KRButton, type KRButtonProps } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import { useTheme } from '@/packages/foundation/themes';
import { MyPlanInfoItem } from '../MyPlanInfoItem/MyPlanInfoItem';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';
import { UsageRows, type UsageRowsProps } from './UsageRows';

interface ContractItem {
  /** Catalogue key of the label. */
  key: string;
  /**
   * Passed on as it stands, without translation or formatting here.
   */
  value: string;
}

export interface MyPlanPrimaryCardProps extends UsageRowsProps {
  /** Per month. */
  price?: number;
  /** Catalogue key. */
  priceUnit?: string;
  /**
   * Handed to the currency formatter along with the price; 0 when left out.
   */
  minimumFractionDigits?: number;
  /** Items after the second are folded away at first. */
  contractData?: ContractItem[];
  /**
   * On unless set to false, so a plan without any other data still shows the upgrade button.
   * Pressing it does nothing when onPressUpgradePlan is missing.
   */
  withUpgradePlanCTA?: boolean;
  onPressUpgradePlan?: () => void;
  /**
   * Drawn below the upgrade button in the order given, and also without it.
   */
  customPlanCTAs?: KRButtonProps[];
}

/**
 * Both slices and the test for the toggle use this number, so they stay in step. With five items,
 * two are shown and three folded; with exactly two, 2 > 2 is false and there is neither fold nor
 * toggle.
 */
const shownAtFirst = 2;

/**
 * Keys are positions and not labels, so two items with the same label do not clash.
 */
const ContractItems = ({ items }: { items: ContractItem[] }) => (
  <View style={styles.items}>
    {items.map(({ key, value }, index) => (
      <MyPlanInfoItem
        key={index}
        label={key}
        value={value}
        labelAccessibilityLabel={FrameworkTestKeys.MyPlanInfoItemLabel}
        valueAccessibilityLabel={FrameworkTestKeys.MyPlanInfoItemValue}
      />
    ))}
  </View>
);

/** The body of a plan card: usage, price, contract and buttons, as far as the plan has them. */
export function MyPlanPrimaryCard({
  price,
  priceUnit,
  minimumFractionDigits = 0,
  contractData = [],
  withUpgradePlanCTA = true,
  onPressUpgradePlan,
  customPlanCTAs = [],
  ...usage
}: MyPlanPrimaryCardProps) {
  // When MyPlanCard draws this body, usage also holds the card's own props, such as its title.
  // That does no harm, because UsageRows reads the props it knows by name and does not spread the
  // rest.
  const common = useCommonStyles();
  const { showMoreColor } = useTheme().colors;
  // Belongs to this mounted card: it starts closed, and is closed again after a remount.
  const [isExpanded, setExpanded] = useState(false);
  // One element used in several places; React allows this because it has no state or key of its
  // own.
  const divider = <View style={common.divider} />;

  // The order of the entries is the order on screen. A price of 0 counts as no price, and an empty
  // usage or contract list leaves its section out, so no divider is drawn for it.
  const sections = {
    usage: !!usage.usageData?.length && <UsageRows {...usage} />,
    price: !!price && (
      <View
        style={[common.row, styles.price]}
        testID={FrameworkTestKeys.MyPlanCardPriceDetailsContainer}
      >
        <KRText
          i18nKey="my_plan_primary_card_price_label"
          style={[common.text, common.grow]}
          testID={FrameworkTestKeys.MyPlanCardPriceText}
        />
        <View style={styles.priceValue} testID={FrameworkTestKeys.MyPlanCardPriceValueView}>
          <KRText
            style={[common.bold, styles.amount]}
            testID={FrameworkTestKeys.MyPlanCardPriceValueAmount}
          >
            {dateCurrencyFromatter.currencyTransformer(price, minimumFractionDigits)}
          </KRText>
          <KRText
            i18nKey={priceUnit}
            style={[common.bold, styles.unit]}
            testID={FrameworkTestKeys.MyPlanCardPriceAmountValueUnit}
          />
        </View>
      </View>
    ),
    contract: contractData.length > 0 && (
      <ContractItems items={contractData.slice(0, shownAtFirst)} />
    ),
    buttons: (withUpgradePlanCTA || customPlanCTAs.length > 0) && (
      <View style={styles.buttons}>
        {withUpgradePlanCTA && (
          <KRButton
            title="my_plan_primary_card_upgrade_plan"
            onPress={() => onPressUpgradePlan?.()}
            testID={FrameworkTestKeys.MyPlanCardUpgradePlanButton}
          />
        )}
        {customPlanCTAs.map((button, index) => (
          <KRButton key={index} {...button} />
        ))}
      </View>
    ),
  };

  // The divider goes before every section but the first left after filtering: with usage and
  // contract but no price, one line stands between the two. The fold needs no such test, since
  // more than two items mean that the contract section is already above it. Its first divider lies
  // inside the fold and disappears with it, while the one above the toggle stays.
  return (
    <>
      {Object.entries(sections)
        .filter(([, section]) => section)
        .map(([name, section], index) => (
          <Fragment key={name}>
            {index > 0 && divider}
            {section}
          </Fragment>
        ))}
      {contractData.length > shownAtFirst && (
        <>
          <Fold
            isOpen={isExpanded}
            duration={150}
            testID={FrameworkTestKeys.MyPlanCardMoreContractData}
          >
            {divider}
            <ContractItems items={contractData.slice(shownAtFirst)} />
          </Fold>
          {divider}
          <Touchable
            role="button"
            aria-expanded={isExpanded}
            onPress={() => setExpanded(!isExpanded)}
            style={styles.more}
            testID={FrameworkTestKeys.MyPlanCardShowMoreTouchable}
          >
            <KRText
              i18nKey={
                isExpanded ? 'my_plan_primary_card_show_less' : 'my_plan_primary_card_show_more'
              }
              style={[common.text, { color: showMoreColor }]}
              testID={FrameworkTestKeys.MyPlanCardShowMoreText}
            />
          </Touchable>
        </>
      )}
    </>
  );
}

/**
 * The sections carry their own vertical padding, which gives the dividers between them their
 * space.
 */
const styles = StyleSheet.create({
  price: { gap: 12, paddingVertical: 16 },
  priceValue: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  amount: { fontSize: 25, lineHeight: 31 },
  unit: { fontSize: 20 },
  items: { paddingVertical: 6 },
  buttons: { gap: 12, paddingVertical: 20 },
  more: { alignItems: 'center', paddingVertical: 16 },
});
