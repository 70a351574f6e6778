/*
 * Draws a plan's allowances in two ways, as bars with percentages or as lines of words. Both list
 * views decide item by item whether a button is offered, and a press hands the item, the sheet's
 * toggle and the plan's id to the host. They open nothing themselves, so without `onAddUsagePress`
 * a press has no effect. `UsageViewItem` draws a single line and can also be used without the
 * list.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import {
  UsageItem,
  type UsageItemProps,
} from '@/packages/foundation/components/UsageItem/UsageItem';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { USAGE_TYPES } from '../constants';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import {
  byUsageType,
  getAddUsageButtonLabel,
  getAddUsageButtonTestKey,
  getRemainingPlaceholders,
  getUserAddUsageButtonLabel,
} from '../usage/usageHelpers';
import type { UsageDataItem } from '../usage/usageRecords';

/** Opens the sheet for one kind of extra: "data", "sms" or "calls". */
export type ToggleAddUsageModal = (kind: string) => void;

export interface AddUsageProps {
  /**
   * Stands in for items that don't say themselves; an item's own true or false wins. Left out, it
   * counts as false for the bars and as true for the words.
   */
  shouldShowAddUsageButton?: boolean;
  /** The host decides whether the sheet opens, by calling the function that it is handed. */
  onAddUsagePress?: (
    item: UsageDataItem,
    toggleAddUsageModal?: ToggleAddUsageModal,
    planId?: string,
  ) => void;
  /**
   * Passed on to `onAddUsagePress` as it is; the views never call it.
   */
  toggleAddUsageModal?: ToggleAddUsageModal;
}

/**
 * The props of a bar that can be set from outside and are the same for all bars of a plan. The
 * others are worked out from each item.
 */
export type UsageRowLook = Pick<
  UsageItemProps,
  | 'images'
  | 'usageValuesTextStyle'
  | 'percentageIndicatorFillColor'
  | 'percentageIndicatorSecondaryColor'
  | 'percentageIndicatorContainerStyle'
  | 'percentageIndicatorShouldAnimate'
>;

interface UsageViewProps extends AddUsageProps {
  usageData?: readonly UsageDataItem[];
  planId?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The order of the arguments matters: data, calls, sms.
 */
const labelOf = byUsageType(
  'soho_plans_plan_card_data_label',
  'soho_plans_plan_card_calls_label',
  'soho_plans_plan_card_sms_label',
);

/** A plan's allowances, each with a bar. For a user the buttons ask for more, where an administrator's add it. */
export function UsagePercentageView({
  usageData = [],
  planId,
  containerStyle,
  shouldShowAddUsageButton = false,
  onAddUsagePress,
  toggleAddUsageModal,
  isUser,
  ...look
}: UsageViewProps & UsageRowLook & { isUser?: boolean }) {
  // The hooks run before the early return, because React needs the same hooks on each render, also
  // when the list is empty.
  const { underlined } = sharedStyles(useTheme());
  if (usageData.length === 0) return null;
  return (
    <View style={[underlined, styles.bars, containerStyle]}>
      {usageData.map((item, index) => {
        // An unlimited item gets no button, whatever the flags say. Otherwise `??` falls back only
        // on null or undefined, so an item's own false holds against a true for the whole plan.
        const withButton =
          !item.isUnlimited && (item.shouldShowAddUsageButton ?? shouldShowAddUsageButton);
        // A percentage of 0 still counts as known, since only undefined turns
        // `withUsagePercentage` off. The `?? 0` just keeps the value a number.
        return (
          <UsageItem
            key={index}
            {...look}
            icon={item.icon}
            usageItemLabel={labelOf(item.usageType)}
            usageItemLabelTestKey={SohoTestKeys.PlanProductTitle}
            usageValuesText="soho_plans_plan_card_usage_details_value"
            usageValuesPlaceholders={getRemainingPlaceholders(item)}
            usageValuesTextTestKey={SohoTestKeys.PlanProductUsageValue}
            isUnlimitedUsage={item.isUnlimited}
            unlimitedUsageText="soho_plans_plan_card_unlimited_consumption"
            usagePercentageValue={item.valuePercentage ?? 0}
            withUsagePercentage={item.valuePercentage !== undefined}
            usagePercentageValueTestKey={SohoTestKeys.PlanProductUsagePercentage}
            shouldShowAddUsageButton={withButton}
            addUsageButtonType="secondary"
            addUsageButtonTitle={(isUser ? getUserAddUsageButtonLabel : getAddUsageButtonLabel)(
              item.usageType,
            )}
            addUsageButtonHandler={() => onAddUsagePress?.(item, toggleAddUsageModal, planId)}
            usageButtonTestId={getAddUsageButtonTestKey(item.usageType) || undefined}
            containerStyle={withButton && styles.withButton}
          />
        );
      })}
    </View>
  );
}

interface UsageViewItemProps extends UsageDataItem {
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Takes no arguments, because `UsageView` has already bound it to the item, the toggle and the
   * plan's id.
   */
  onAddUsagePress?: () => void;
}

/** One allowance in words. */
export function UsageViewItem({ containerStyle, onAddUsagePress, ...item }: UsageViewItemProps) {
  const color = useTheme().colors.headerTitleColor;
  const { usageType, isUnlimited, totalUnits } = item;
  // Calls get a space in front of their total, so 100 becomes " 100"; the item is copied for this
  // and not changed. A total that is missing, empty or 0 goes through as it is, and a placeholder
  // that isn't there becomes an empty text.
  const [left = '', total = ''] = getRemainingPlaceholders(
    usageType === USAGE_TYPES.CALLS && totalUnits
      ? { ...item, totalUnits: ` ${totalUnits}` }
      : item,
  );
  // An unlimited item shows the catalogue's text in place of its total, and has neither the note
  // on what is left nor a button.
  return (
    <View style={containerStyle}>
      <View style={styles.headline}>
        <KRText
          style={[styles.type, { color }]}
          testID={SohoTestKeys.PlanProductTitle}
        >{`${usageType}:`}</KRText>
        <KRText
          i18nKey={isUnlimited ? 'soho_plans_plan_unlimited_consumption' : total}
          style={[styles.type, Fonts.type.bold, { color }]}
          testID={SohoTestKeys.planProductUsageValue}
        />
      </View>
      {!isUnlimited && (
        <KRText
          i18nKey="soho_plans_plan_left"
          placeHolders={[left, total]}
          style={styles.left}
          testID={SohoTestKeys.planUsageNote}
        />
      )}
      {!isUnlimited && item.shouldShowAddUsageButton && (
        <KRButton
          type="secondary"
          title={getAddUsageButtonLabel(usageType)}
          onPress={() => onAddUsagePress?.()}
          style={styles.button}
          testID={getAddUsageButtonTestKey(usageType)}
        />
      )}
    </View>
  );
}

/** A plan's allowances in words. */
export function UsageView({
  usageData = [],
  shouldShowAddUsageButton = true,
  ...props
}: UsageViewProps) {
  // Unlike the bars, an empty list still draws the outer view. In each row the button flag is set
  // after the spread, so the resolved value replaces the item's own, which may be undefined.
  const { underlined } = sharedStyles(useTheme());
  return (
    <View style={props.containerStyle}>
      {usageData.map((item, index) => (
        <UsageViewItem
          key={index}
          {...item}
          shouldShowAddUsageButton={item.shouldShowAddUsageButton ?? shouldShowAddUsageButton}
          onAddUsagePress={() =>
            props.onAddUsagePress?.(item, props.toggleAddUsageModal, props.planId)
          }
          containerStyle={[underlined, styles.item]}
        />
      ))}
    </View>
  );
}

/**
 * `item` is applied by `UsageView` only, so a `UsageViewItem` used alone has no padding of its
 * own. `withButton` adds room below a bar only when its button is drawn.
 */
const styles = StyleSheet.create({
  bars: { marginTop: 16 },
  withButton: { marginBottom: 20 },
  item: { paddingVertical: 17 },
  headline: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  type: { fontSize: 18.7 },
  left: { fontSize: 14.6, marginTop: 8 },
  button: { marginTop: 18 },
});
