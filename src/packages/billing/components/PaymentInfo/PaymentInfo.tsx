/*
 * Draws a card in one of three states: a loader, a load failure with a retry button, or the
 * payment facts of a bill with its buttons. Body picks the state from the flags and hands the same
 * whole props object to PaymentSections and PaymentButtons, so a property added to either of their
 * types reaches it with no change here. Nothing is kept between renders: the host drives the card
 * through its flags and answers onTryAgainPress.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { ShimmerWrapper } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Fonts } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { Images } from '../../theme';
import { KrView } from '../KrView/KrView';
import { LoadFailure } from '../shared/LoadFailure';
import { PackageCard } from '../shared/PackageCard';
import { PaymentButtons, type PaymentButtonsProps } from './PaymentButtons';
import { paymentInfoLoadingConfig } from './paymentInfoLoadingConfig';
import { PaymentSections, type PaymentSectionsProps } from './PaymentSections';

interface PaymentInfoProps extends PaymentSectionsProps, PaymentButtonsProps {
  /**
   * Called during the render, between the facts and the hint; it is not asked while loading or
   * after an error.
   */
  renderSectionAfterBillInfo?: () => ReactNode;
  /** With all three the card says when the bill will be paid automatically. */
  withAutoBillStatus?: boolean;
  isCurrentBill?: boolean;
  isAutoBillActivated?: boolean;
  /**
   * Fills the placeholders of the automatic payment hint. The hint does not wait for it: the three
   * flags alone decide whether the row shows.
   */
  fullAutoPaymentDate?: string[];
  isLoading?: boolean;
  /**
   * Replaces the shimmer; null counts as not given, so the shimmer still shows.
   */
  loader?: ReactNode;
  isError?: boolean;
  onTryAgainPress?: () => void;
}

function Body(props: PaymentInfoProps) {
  // Loading wins over an error, so a retry that sets isLoading while isError is still true shows
  // the loader instead of the old failure.
  if (props.isLoading) {
    return (
      props.loader ?? (
        <ShimmerWrapper
          isLoading
          loadingConfig={paymentInfoLoadingConfig}
          containerStyle={styles.loader}
        />
      )
    );
  }
  if (props.isError) {
    return (
      <LoadFailure
        text="billing_payment_method_error_text"
        textButton="billing_payment_method_error_try_again_button"
        onPress={props.onTryAgainPress}
        height={224}
        iconSize={48}
        iconTop={46}
        testID={ids.PaymentInfoErrorScreen}
      />
    );
  }
  return (
    <KrView testID={ids.PaymentInfoMainView}>
      <KrView xs={11} testID={ids.PaymentInfoView}>
        <PaymentSections {...props} />
        {props.renderSectionAfterBillInfo?.()}
        {props.withAutoBillStatus && props.isCurrentBill && props.isAutoBillActivated && (
          <KrView row alignItems="center" style={styles.hint} testID={ids.PaymentInfoHintView}>
            <Icon name={Images.ic_green_circle} size={17} testID={ids.PaymentInfoHintIcon} />
            <KRText
              i18nKey="billing_current_bill_auto_bill_pay"
              placeHolders={props.fullAutoPaymentDate}
              style={styles.hintText}
              testID={ids.PaymentInfoHintText}
            />
          </KrView>
        )}
        <PaymentButtons {...props} />
      </KrView>
    </KrView>
  );
}

/** How and by when a bill is paid, and what can be done with it. */
export const PaymentInfo = (props: PaymentInfoProps) => (
  <PackageCard testID={ids.PaymentInfoCard}>
    <Body {...props} />
  </PackageCard>
);

const styles = StyleSheet.create({
  loader: { marginTop: 20, marginHorizontal: 16, overflow: 'hidden' },
  hint: { gap: 8, marginTop: 17, marginBottom: 21 },
  hintText: {
    ...Fonts.type.bold,
    fontSize: Platform.OS === 'ios' ? 16.6 : 16,
    lineHeight: 22.9,
    flex: 1,
  },
});
