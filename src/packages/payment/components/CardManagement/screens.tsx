/*
 * Puts each of the payment components under a title bar. One props object goes to both the frame
 * and the component inside, so a host passes everything in one place. The default titles and
 * `withTray` stand before the spread and give way to what the host passes.
 */
import type { PropsWithChildren } from 'react';

import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { testIds } from '../../testIds';
import { PaymentMethods, type PaymentMethodsProps } from '../PaymentMethods/PaymentMethods';
import { AddPayment, type AddPaymentProps } from './AddPayment';
import { EditPayment, type EditPaymentProps } from './EditPayment';

interface FrameProps {
  /** A catalogue key. */
  title?: string;
  /**
   * Without this function the back button is not shown. `onClose` decides on the close button in
   * the same way.
   */
  onBack?: () => void;
  onClose?: () => void;
}

/**
 * The close button has the same test id on every screen that uses this frame.
 */
const Frame = ({ title, onBack, onClose, children }: PropsWithChildren<FrameProps>) => (
  <KRScreen
    title={title}
    showBack={!!onBack}
    onBack={onBack}
    showClose={!!onClose}
    onClose={onClose}
    closeButtonTestID={testIds.AddPaymentCloseButton}
    clearStatusBarEntries={false}
  >
    {children}
  </KRScreen>
);

/** `AddPayment` under a title bar. */
export const AddPaymentScreen = (props: AddPaymentProps & FrameProps) => (
  <Frame title="payment_add_new_card_screen_title" {...props}>
    <AddPayment {...props} />
  </Frame>
);

/** `EditPayment` under a title bar. */
export const EditPaymentScreen = (props: EditPaymentProps & FrameProps) => (
  <Frame {...props}>
    <EditPayment withTray {...props} />
  </Frame>
);

/** `PaymentMethods` under a title bar. */
export const PaymentMethodsScreen = <Id extends string | number>(
  props: PaymentMethodsProps<Id> & FrameProps,
) => (
  <Frame title="payment_method_screen_title" {...props}>
    <PaymentMethods {...props} />
  </Frame>
);
