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

export const selectPaymentInstructionId = (instruction?: Pick<PaymentInstruction, 'id'> | null) =>
  instruction?.id?.find(({ schemeID }) => schemeID === 'paymentInstructionId')?.value ?? undefined;
