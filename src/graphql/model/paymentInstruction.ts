import type {
  GetAccountInstructionsQuery,
  GetPaymentInstructionQry,
} from '../generated/operations';

export type PaymentInstruction = NonNullable<
  GetPaymentInstructionQry['paymentInstruction']
>[number];
/** One of all that an account pays; it doesn't say when it ends. */
export type ListedInstruction = NonNullable<
  GetAccountInstructionsQuery['paymentInstruction']
>[number];

/** The day on which the payments end. */
export const selectTerminationDate = (
  instruction?: Pick<PaymentInstruction, 'validityPeriod'> | null,
) => instruction?.validityPeriod?.toDate?.date ?? '';

/** An instruction that ends on the day of its start has never been paid. */
export const isFirstPayment = (instruction?: Pick<PaymentInstruction, 'validityPeriod'> | null) =>
  (instruction?.validityPeriod?.fromDate?.date ?? '') === selectTerminationDate(instruction);

export const selectRenewalDate = (instruction?: Pick<PaymentInstruction, 'parts'> | null) =>
  instruction?.parts?.schedule?.nextRunDate?.date ?? undefined;

export const selectPaymentInstructionId = (instruction?: Pick<PaymentInstruction, 'id'> | null) =>
  instruction?.id?.find(({ schemeID }) => schemeID === 'paymentInstructionId')?.value ?? undefined;
