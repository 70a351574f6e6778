/*
 * Draws one plan as a card, from its general information down through users, allowances, price and
 * contract rows to a button and a fold with further rows. `PlanCard` hands its whole properties
 * object to the parts, and each takes what it needs. It keeps two states of its own: whether the
 * further contract rows are open, and whether the sheet behind the information icon is visible.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { ConfirmationQuickAction } from '@/packages/framework/ConfirmationQuickAction/ConfirmationQuickAction';
import { PRODUCT_STATUS } from '../constants';
import { getThemeImages } from '../images';
import { LinkButton } from '../shared/LinkButton';
import { priceText, totalText } from '../shared/price';
import { planCardStyles, sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { PlanContractInfo } from './PlanContractInfo';
import { PlanInfo, type PlanInfoProps } from './PlanInfo';
import { PlanInfoQuickView } from './PlanInfoQuickView';
import type { PlanLoadingProps } from './PlanLoading';
import type { PlanEntry } from './planRecords';
import {
  UsagePercentageView,
  UsageView,
  type AddUsageProps,
  type UsageRowLook,
} from './usageViews';

/** How a plan is shown, whichever plan it is. */
export interface PlanCardOptions
  extends
    PlanLoadingProps,
    AddUsageProps,
    UsageRowLook,
    Pick<PlanInfoProps, 'nameTextStyle' | 'statusTextStyle' | 'renewalDateTextStyle'> {
  /** A key of `images`. */
  usersIcon?: string;
  /** The card is shown to a user of the plan, and not to its administrator. */
  isUser?: boolean;
  /**
   * Read by the helpers in `../shared/price`, which receive it with the rest of the price
   * properties.
   */
  isCurrencyFirst?: boolean;
  /**
   * On by default, but a plan whose `price` is undefined shows no price anyway. A price of 0 is
   * shown.
   */
  withPrice?: boolean;
  /**
   * Adds a note under the amount; the amount itself is not changed by it.
   */
  withPriceVat?: boolean;
  /**
   * On by default, and it wins over `withUpgradePlanButton`: the card has one button at most. To
   * offer the upgrade, set this to false and the other to true.
   */
  withViewPlanButton?: boolean;
  /** Counts without the view-plan button. */
  withUpgradePlanButton?: boolean;
  onViewPlanPress?: () => void;
  /**
   * Used only while the upgrade button stands in place of the view-plan button.
   */
  onUpgradePlanPress?: () => void;
  /**
   * Applied after the card's own style, so it can override it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  numberOfUsersTextStyle?: StyleProp<TextStyle>;
  /**
   * Applies while `withPercentageView` is on, which is the default; `usageViewContainerStyle`
   * applies when it is off.
   */
  usagePercentageContainerStyle?: StyleProp<ViewStyle>;
  usageViewContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the first two contract rows, not those in the fold.
   */
  contractDataContainerStyle?: StyleProp<ViewStyle>;
}

export type PlanCardProps = PlanEntry & PlanCardOptions;

/**
 * An icon and the number of users. When `toPicture` finds nothing for `usersIcon`, the theme's own
 * picture is used.
 */
function Users({ users = [], usersIcon, images, numberOfUsersTextStyle }: PlanCardProps) {
  const theme = useTheme();
  const { usersContainerStyle, usersTextStyle } = planCardStyles(theme);
  // From 2 users up the plural key is chosen; a plan without users shares the singular key with a
  // plan of one.
  const count = users.length;
  return (
    <View style={usersContainerStyle}>
      <Icon
        name={toPicture(usersIcon, images) ?? getThemeImages(theme.name).ic_business_team_users}
        size={33}
      />
      <KRText
        i18nKey={count > 1 ? 'soho_plans_users_per_plan' : 'soho_plans_user_per_plan'}
        translateOption={{ count }}
        style={[usersTextStyle, numberOfUsersTextStyle]}
        testID={SohoTestKeys.NumberOfUsersInPlanTitle}
      />
    </View>
  );
}

/**
 * Takes the two container styles and `id` out of the properties, then draws one of two views with
 * all the rest.
 */
function Allowances({
  id,
  withPercentageView = true,
  usagePercentageContainerStyle,
  usageViewContainerStyle,
  ...props
}: PlanCardProps) {
  // `props` still carries the card's own `containerStyle`, so the inner one must come after the
  // spread. The other way round, the style meant for the whole card would land on this view too.
  return withPercentageView ? (
    <UsagePercentageView {...props} planId={id} containerStyle={usagePercentageContainerStyle} />
  ) : (
    <UsageView {...props} planId={id} containerStyle={usageViewContainerStyle} />
  );
}

/**
 * With users shown, the amount is worked out from the price and the number of users; without them,
 * from the price alone. What remains in `currency` after the named properties is handed to both
 * helpers.
 */
function Price({ price, users = [], withUsers = true, withPriceVat, ...currency }: PlanCardProps) {
  const theme = useTheme();
  const shared = sharedStyles(theme);
  const { priceLabelStyle, priceTextStyleStyle } = planCardStyles(theme);
  return (
    <View style={[shared.underlined, styles.price]}>
      <View style={[shared.spread, styles.wrapping]}>
        <KRText
          i18nKey="soho_plans_plan_card_price_label"
          style={priceLabelStyle}
          testID={SohoTestKeys.PlanPricePerMonthTitle}
        />
        <KRText style={[priceTextStyleStyle, styles.atEnd]} testID={SohoTestKeys.PlanPriceValue}>
          {withUsers ? totalText(price, users.length, currency) : priceText(price, currency)}
        </KRText>
      </View>
      {withPriceVat && (
        <KRText
          i18nKey="soho_plans_plan_card_price_includes_vat"
          style={[shared.note, styles.atEnd]}
        />
      )}
    </View>
  );
}

/** One plan: its users, allowances, price and contract. */
export function PlanCard(props: PlanCardProps) {
  // These defaults hold only here, because the parts receive the original `props`. `Price`
  // therefore repeats the default of `withUsers`, and the two must stay equal, or a card could
  // show its users beside an amount that ignores them. The empty `id` keeps the word "undefined"
  // out of the button's test id.
  const {
    id = '',
    contractData = [],
    withUsers = true,
    withPrice = true,
    withViewPlanButton = true,
  } = props;
  const theme = useTheme();
  const [showsMore, setShowsMore] = useState(false);
  const [isQuickViewVisible, setQuickViewVisible] = useState(false);
  const closeQuickView = () => setQuickViewVisible(false);
  // The first two rows are always in view. Of five rows, three go into the fold; with two or fewer
  // this is empty, and neither the fold nor its toggle is drawn.
  const furtherRows = contractData.slice(2);
  // Follows the plan's status, not which button is shown, so the upgrade button carries the same
  // ids. Any status but ACTIVE, even a missing one, takes the inactive id. The plan's `id` is
  // appended to tell the cards of a list apart.
  const buttonId =
    props.status === PRODUCT_STATUS.ACTIVE
      ? SohoTestKeys.ViewPlanActiveBtn
      : SohoTestKeys.ViewPlanInactiveBtn;

  // `onInformationIconPress` is set after the spread, so this card's handler wins over one in
  // `props`. The sheet it opens is mounted only with `withInformationIcon`. Users and price appear
  // unless switched off, and the allowances unless `hideProgressBars` is set.
  return (
    <View style={[planCardStyles(theme).containerStyle, props.containerStyle]}>
      <PlanInfo {...props} onInformationIconPress={() => setQuickViewVisible(true)} />
      {props.withInformationIcon && (
        <ConfirmationQuickAction
          isVisible={isQuickViewVisible}
          title="soho_plan_info_quick_view_title"
          description="soho_plan_info_quick_view_description"
          withCloseButton={false}
          withConfirmButton={false}
          cancelButtonTitle="soho_plan_info_quick_view_qam_close_btn_text"
          onCancelPress={closeQuickView}
          onBackButtonPress={closeQuickView}
        >
          <PlanInfoQuickView {...props} numberOfUsers={props.users?.length ?? 0} />
        </ConfirmationQuickAction>
      )}
      {withUsers && <Users {...props} />}
      {!props.hideProgressBars && <Allowances {...props} />}
      {withPrice && props.price !== undefined && <Price {...props} />}
      <PlanContractInfo
        contractData={contractData.slice(0, 2)}
        containerStyle={props.contractDataContainerStyle}
      />
      {(withViewPlanButton || props.withUpgradePlanButton) && (
        <KRButton
          title={
            withViewPlanButton
              ? 'soho_plans_plan_card_view_plan'
              : 'soho_plans_plan_card_upgrade_plan'
          }
          onPress={withViewPlanButton ? props.onViewPlanPress : props.onUpgradePlanPress}
          style={[styles.button, furtherRows.length > 0 && styles.buttonAbove]}
          testID={buttonId + id}
        />
      )}
      {furtherRows.length > 0 && (
        <>
          <Fold isOpen={showsMore} duration={150}>
            <PlanContractInfo
              contractData={furtherRows}
              isShowMoreContractData
              labelAccessibilityLabel={SohoTestKeys.PlanListDateTitle}
              valueAccessibilityLabel={SohoTestKeys.PlanListDateValue}
            />
          </Fold>
          <LinkButton
            title={showsMore ? 'soho_plans_plan_card_show_less' : 'soho_plans_plan_card_show_more'}
            onPress={() => setShowsMore(!showsMore)}
            style={[styles.toggle, { borderColor: theme.colors.borderColorThree }]}
            testID={SohoTestKeys.PlanShowBtn}
          />
        </>
      )}
    </View>
  );
}

/**
 * The toggle's negative margins stretch it 16 beyond the card's content at both sides and the
 * bottom, so its top line runs wider than the rows. `buttonAbove` adds room below the button only
 * when the fold and toggle follow. An automatic left margin keeps the price at the right even
 * after it wraps to a line of its own.
 */
const styles = StyleSheet.create({
  price: { paddingVertical: 16 },
  wrapping: { flexWrap: 'wrap' },
  atEnd: { marginLeft: 'auto' },
  button: { marginTop: 16 },
  buttonAbove: { marginBottom: 20 },
  toggle: { minHeight: 52, marginHorizontal: -16, marginBottom: -16, borderTopWidth: 1 },
});
