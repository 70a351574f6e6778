/*
 * Runs one payment for the component that calls it. React holds the state, while the flow object,
 * built once, changes it through `onChange` and reads the props it was last given by `setHost`.
 * The layout effects depend on their order: the flow gets the current host first, then the options
 * are emptied and the flow is marked as shown, and only then do `start` and the recipient choice
 * run. Each render returns the state, the operations and the values derived from both.
 */
import { useEffect, useLayoutEffect, useState } from 'react';

import { validateCustomAmount } from '../customAmount';
import { PaymentScreenTypes as Screens } from '../paymentTypes';
import { checkCameraPermission, onPermissionBlocked } from '../permissions';
import { amountToPay, selectedValueOf } from './flow/amountSteps';
import type { Flow, PaymentHost, PaymentOptions } from './flow/contract';
import { createFlow } from './flow/createFlow';
import { initialState } from './flow/steps';
import { createPaymentTracking, type GetAdditionalTrackingInfo } from './tracking';

export interface TrackingHost extends PaymentHost {
  getAdditionalTrackingInfo?: GetAdditionalTrackingInfo;
}

export type PaymentController = ReturnType<typeof usePaymentFlow>;

/**
 * Keeps one tracker for the life of the component, shared by the effect after each render and by
 * `onClosed`. Nothing is reported while a method is being chosen.
 */
function createTracking() {
  const track = createPaymentTracking();
  return (flow: Flow) => {
    const {
      state: { type, status, isChoosingMethod },
      options: paymentOptions,
    } = flow;
    const { value, getAdditionalTrackingInfo }: TrackingHost = flow.host;
    if (isChoosingMethod) return;
    track(
      { type, status, value, paymentOptions, selectedValue: selectedValueOf(flow) },
      getAdditionalTrackingInfo,
    );
  };
}

/** The state and the operations of one payment, for as long as the calling component shows. */
export function usePaymentFlow(props: TrackingHost) {
  const [ownOptions, setOwnOptions] = useState<PaymentOptions>({});
  const { paymentOptions: options = ownOptions, setPaymentOptions = setOwnOptions } = props;
  const host = { ...props, paymentOptions: options, setPaymentOptions };

  const [state, setState] = useState(() => initialState(host));
  const [track] = useState(createTracking);
  const [{ operations, setHost, setShown }] = useState(() =>
    createFlow(host, { onChange: setState, onClosed: track }),
  );
  // Holds on to the setter of the first render. A host that passes a new function each time would
  // otherwise rerun the effect below and empty the options again.
  const [forgetOptions] = useState(() => () => setPaymentOptions({}));
  const flow = { state, options, host };

  // Has no dependency list on purpose: operations called later must see the props of the latest
  // render.
  useLayoutEffect(() => setHost(host));

  useLayoutEffect(() => {
    forgetOptions();
    setShown(true);
    return () => setShown(false);
  }, [forgetOptions, setShown]);

  // As a boolean it restarts the flow when an error appears or goes, but not when one error
  // replaces another.
  const hasLoadingFailed = !!props.loadingError;
  useLayoutEffect(() => operations.start(), [operations, hasLoadingFailed]);

  const isRecipientWanted = props.paymentScreenType === Screens.TOP_UP_SOMEONE_ELSE;
  useLayoutEffect(() => {
    if (isRecipientWanted) operations.showRecipientChoice();
  }, [operations, isRecipientWanted]);

  useEffect(() => track(flow));

  return {
    ...state,
    ...operations,
    paymentOptions: options,
    screen: options.screen ?? state.status,
    selectedValue: selectedValueOf(flow),
    amountToPay: amountToPay(flow),
    customAmountValidation: validateCustomAmount(state.customAmount, props.customAmountMaximum),
    shouldScanVoucherCode: state.status === Screens.VOUCHER_SCAN_QR_STATE,
    onCameraPressed: () => void checkCameraPermission(operations.openScanner, onPermissionBlocked),
  };
}
