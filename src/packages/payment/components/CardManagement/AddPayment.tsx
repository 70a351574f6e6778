/*
 * Lets a customer enter a new card, by form or by scan, and save it. `useCardRequests` supplies
 * the save function and the state of the error sheet, and a failure reaches both the form and the
 * sheet.
 */
import {
  withAsyncAction,
  type AsyncActionProps,
} from '@/packages/framework/asyncAction/withAsyncAction';
import { PaymentCardForm, type PaymentCardFormProps } from '../PaymentCardForm/PaymentCardForm';
import { CardFrame, CardPage } from './CardPage';
import { ScanCard, type ScanCardProps } from './ScanCard';
import { useCardRequests } from './useCardRequests';
import { PaymentError, type PaymentErrorProps } from './warningSheets';

/** `onPressSaveCard` may return a promise, and fails with a `SavingError`. */
export interface CardPageProps
  extends
    Omit<PaymentCardFormProps, 'savingError' | 'isEditMood' | 'isCardDataLoading'>,
    Omit<ScanCardProps, 'isLoading'>,
    Pick<PaymentErrorProps, 'onPressErrorAction' | 'images'> {
  hideScanCard?: boolean;
  /** Leaves room for the tray below the form. */
  withTray?: boolean;
}

/**
 * The success callback is the one thing this page asks for beyond the shared card page props.
 */
export interface AddPaymentProps extends CardPageProps {
  onAddPaymentSuccess: () => void;
}

function AddPaymentView(props: AddPaymentProps & AsyncActionProps) {
  // Renames the page's callback to the `onSuccess` that the hook takes.
  const { save, errorSheet } = useCardRequests({ ...props, onSuccess: props.onAddPaymentSuccess });
  // The order of props matters. On the form, `save` follows the spread and so replaces the host's
  // `onPressSaveCard`; on `ScanCard` the description precedes it, so a host can set its own.
  return (
    <>
      <CardPage withTray={props.withTray}>
        {!props.hideScanCard && (
          <ScanCard scanCardDescription="payment_add_scan_card_description" {...props} />
        )}
        <CardFrame>
          <PaymentCardForm
            {...props}
            hideSaveCardForLater
            withHandleKeyboardOpen={false}
            savingError={errorSheet.error}
            onPressSaveCard={save}
          />
        </CardFrame>
      </CardPage>
      <PaymentError
        {...errorSheet}
        onPressErrorAction={props.onPressErrorAction}
        images={props.images}
      />
    </>
  );
}

/** The page that stores a new card. */
export const AddPayment = withAsyncAction(AddPaymentView);
