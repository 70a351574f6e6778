/*
 * Draws the payment flow's current screen as a body with an optional footer. `usePaymentFlow`
 * turns the props into state and handlers, and both config builders read that merged object and
 * are indexed by its `screen`. The choice of a payment method comes before anything else, then the
 * loading shimmer, then the screen itself.
 */
import { View } from 'react-native';

import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { useTheme } from '@/packages/foundation/themes';
import { PaymentBody } from '../components/PaymentBody/PaymentBody';
import { PaymentFooter } from '../components/PaymentFooter/PaymentFooter';
import { PaymentMethodOptions } from '../components/PaymentMethodOptions/PaymentMethodOptions';
import * as shapes from '../loadingConfigs';
import { isAutoBill, PaymentTypes } from '../paymentTypes';
import { testIds } from '../testIds';
import { buildPaymentBodyConfigs } from './bodyConfigs';
import { buildPaymentFooterConfigs } from './footerConfigs';
import type { PaymentProps, ScreenInputs } from './paymentProps';
import { usePaymentFlow } from './usePaymentFlow';

/**
 * Picks a body and a footer of matching shape, then calls the footer with the theme. Without
 * `isPaymentMethod` only the button row is drawn under the body, except for an auto bill, which
 * has its own pair.
 */
function PaymentLoading({ type, paymentOptions, isPaymentMethod }: ScreenInputs) {
  const theme = useTheme();
  const [body, footer] = isAutoBill(type)
    ? [shapes.setupAutoBillBodyLoadingConfig, shapes.setupAutoBillFooterLoadingConfig]
    : [
        paymentOptions.withCustomTabAmount
          ? shapes.customTabBodyloadingConfig
          : shapes.bodyWheelLoadingConfig,
        isPaymentMethod ? shapes.footerLoadingConfig : shapes.footerButtonLoadingConfig,
      ];
  return (
    <View aria-busy testID={testIds.PaymentLoading}>
      <Shimmer config={[...body, ...footer(theme)]} />
    </View>
  );
}

/** One payment from its first screen to the result. Its host makes every call to the backend. */
export function Payment(props: PaymentProps) {
  useCatalogueVersion();
  const images = getThemeImages(useTheme().name);
  // What the flow returns is spread last, so it wins over a prop of the same name.
  const inputs: ScreenInputs = { ...props, ...usePaymentFlow(props) };
  const { screen, type, paymentOptions } = inputs;

  if (inputs.isChoosingMethod) {
    return (
      <PaymentMethodOptions
        paymentMethodOptions={props.paymentMethodOptions ?? []}
        onItemPress={(chosen, onPress) => {
          // The flow learns of the choice before the item's own handler runs.
          inputs.onChooseMethod(chosen);
          onPress?.();
        }}
      />
    );
  }
  // Once a screen is named in the options, `isLoading` no longer hides it, so a host that reloads
  // midway does not throw the user back to the shimmer. Vouchers never wait here.
  if (props.isLoading && !paymentOptions.screen && type !== PaymentTypes.VOUCHER_TOP_UP) {
    return <PaymentLoading {...inputs} />;
  }

  // A screen without a footer entry shows the body alone. The screen's own body config is spread
  // last and may therefore override `singleValue`.
  const buttons = buildPaymentFooterConfigs(inputs)[screen];
  return (
    <>
      <PaymentBody {...inputs} singleValue={false} {...buildPaymentBodyConfigs(inputs)[screen]} />
      {buttons && (
        <PaymentFooter
          // A button that held the focus or a finger must not turn into that of the next screen.
          key={screen}
          icon={images.edit_pen_two}
          btnsContainerStyle={props.btnsContainerStyle}
          voucherBtnContainerStyle={props.voucherBtnContainerStyle}
          successBtnDisabledStyle={props.successBtnDisabledStyle}
          successBtnDisabledTextStyle={props.successBtnDisabledTextStyle}
          {...buttons}
        />
      )}
    </>
  );
}
