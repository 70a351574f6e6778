/*
 * Takes a voucher code, typed or scanned, to the host and on to a success or an error status.
 * Scanning moves the status to the scanner and back, and openScanner and onQRRead return an empty
 * Change when the status is no longer the one they belong to.
 */
import { PaymentScreenTypes as Screens, VoucherCodeErrorTypes } from '../../paymentTypes';
import type { Change, Flow } from './contract';

/**
 * Validity is reset with every replaced code, so a scanned code cannot be confirmed until
 * setIsValidVoucherTopupNumber reports it valid.
 */
const enterCode = (voucherTopupNumber: string): Change => ({
  state: {
    voucherTopupNumber,
    isValidVoucherTopupNumber: false,
    status: Screens.VOUCHER_INTIIAL_STATE,
  },
});

export const voucherSteps = {
  setVoucherTopupNumber: (_: Flow, voucherTopupNumber: string): Change => ({
    state: { voucherTopupNumber },
  }),
  setIsValidVoucherTopupNumber: (_: Flow, isValidVoucherTopupNumber: boolean): Change => ({
    state: { isValidVoucherTopupNumber },
  }),

  /** The answer about the camera may come when the user has moved on. */
  openScanner: ({ state }: Flow): Change =>
    state.status === Screens.VOUCHER_INTIIAL_STATE
      ? { state: { status: Screens.VOUCHER_SCAN_QR_STATE } }
      : {},
  onQRRead: ({ state }: Flow, code: string): Change =>
    state.status === Screens.VOUCHER_SCAN_QR_STATE ? enterCode(code) : {},
  onCancelVoucherQRScanner: (): Change => ({ state: { status: Screens.VOUCHER_INTIIAL_STATE } }),

  // The refused code is cleared, so the user starts again with an empty field.
  onRetryAgainPress: () => enterCode(''),

  onCodeConfirm: ({ state, host }: Flow): Change => ({
    state: { status: Screens.VOUVHER_TOP_UP_LOADING },
    request: {
      send: () => host.onPressConfirmVoucherCode?.(state.voucherTopupNumber),
      onDone: (amount) => ({
        state: { voucherAmount: amount as string | number, status: Screens.VOUCHER_TOP_UP_SUCCESS },
      }),
      onRefused: (error) => ({
        state: {
          error,
          isTwoBtnVoucherError: error.cause === VoucherCodeErrorTypes.NON_EXISTENT_CODE,
          status: Screens.VOUCHER_TOP_UP_ERROR,
        },
      }),
    },
  }),
};
