/*
 * Fills the sub-header of the tabbed overview with the user count, the current bill and a billing
 * button, and hands everything else on to BusinessOverviewTabbedView. The order of the spreads
 * decides who wins: what stands before props is a default, and what follows replaces the caller's
 * value. The krScreenProps are spread later still, so they beat top-level props of the same name,
 * but not the loading flag, the shimmer sizes and the banner getter set at the end.
 */
import { Platform, StyleSheet } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Fonts } from '@/packages/foundation/themes';
import {
  BusinessOverviewTabbedView,
  type BusinessOverviewTabbedViewProps,
} from './BusinessOverviewTabbedView';
import { getTabPageBannerProps } from './pageBanners';

export interface BusinessOverviewProps extends Omit<
  BusinessOverviewTabbedViewProps,
  'getTabPageBannerProps'
> {
  /**
   * Either this loading flag or the one in billingProps puts the whole header into loading.
   */
  usersProps: { numberOfUsers: number; isLoading: boolean };
  billingProps: {
    /** Shown as it stands. */
    currentBillValue: string;
    isLoading: boolean;
    withBillingButton?: boolean;
    /**
     * False blanks the amount and its label and also lowers the sub-header's maximum height.
     */
    withCurrentBillInfo?: boolean;
    onBillingPress?: () => void;
  };
}

/**
 * The heights depend on which lines show: a bill without refresh gives 80, and adding the refresh
 * gives 128.
 */
function getSubHeaderMaxHeight(withRefresh: boolean, withBill: boolean) {
  if (withRefresh) return withBill ? 128 : 105;
  return withBill ? 80 : 65;
}

/** The entry screen of a business customer: its users and its bill over the tabs. */
export function BusinessOverview({
  usersProps,
  billingProps,
  withPageBanner = false,
  ...props
}: BusinessOverviewProps) {
  const {
    withBillingButton = true,
    withCurrentBillInfo = true,
    currentBillValue,
    onBillingPress,
  } = billingProps;
  // Taken out here because the tabbed view calls it through krScreenProps, which still reaches it
  // within props.
  const { getScrollViewRef: _, ...screenProps } = props.krScreenProps ?? {};
  const billingButton = () => (
    <KRButton
      title="soho_business_overview_billing_button_text"
      onPress={() => onBillingPress?.()}
      slop={7}
      style={styles.button}
      textStyle={styles.buttonText}
    />
  );

  return (
    <BusinessOverviewTabbedView
      title="soho_business_overview_title"
      withTabsScroll
      subHeaderTitle="soho_business_overview_number_of_users"
      subHeaderTitlePlaceholders={[usersProps.numberOfUsers]}
      subHeaderSubTitle={withCurrentBillInfo ? currentBillValue : ''}
      subHeaderAfterSubTitle={withCurrentBillInfo ? 'soho_business_overview_current_bill' : ''}
      subHeaderSubTitleViewStyle={styles.billLine}
      subHeaderAfterSubTitleStyle={styles.billLabel}
      subHeaderMaxHeight={getSubHeaderMaxHeight(!!props.onRefresh, withCurrentBillInfo)}
      renderSubHeaderRightComponent={withBillingButton ? billingButton : undefined}
      subHeaderRightComponentStyle={styles.buttonBox}
      withPageBanner={withPageBanner}
      {...props}
      plansProps={{ title: 'soho_plans_title', withInformationIcon: true, ...props.plansProps }}
      addOnsProps={{
        ...props.addOnsProps,
        emptyAddOnsTitle: 'soho_addons_empty_text',
        emptyActiveAddOnsTitle: 'soho_addons_active_addons_empty_text',
      }}
      {...screenProps}
      isHeaderLoading={billingProps.isLoading || usersProps.isLoading}
      headerShimmerStyle={headerShimmerStyle}
      getTabPageBannerProps={getTabPageBannerProps}
    />
  );
}

/**
 * One object for all renders. The second line takes 6 + 15.36 = 21.36 of its container's 30.
 */
const headerShimmerStyle = {
  firstLineStyle: { width: 80, height: 16, marginTop: 8 },
  secondLineContainerStyle: { width: 167, height: 30 },
  secondLineStyle: { width: 167, height: 15.36, marginTop: 6 },
};

const styles = StyleSheet.create({
  // Where the line is too narrow for both, the label goes under the amount.
  billLine: { flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  billLabel: { fontSize: 14, lineHeight: 18 },
  buttonBox: { justifyContent: 'flex-start', marginTop: 7, marginLeft: 8 },
  button: {
    paddingHorizontal: 10,
    ...(Platform.OS === 'ios' ? { minWidth: 82, height: 32 } : { minWidth: 79, height: 30 }),
  },
  buttonText: { ...Fonts.type.bold, fontSize: 14 },
});
