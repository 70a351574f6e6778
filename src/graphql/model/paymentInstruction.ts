import type { PaymentInstruction } from '../generated/schema';

type Instruction = Pick<PaymentInstruction, 'id' | 'validityPeriod'> | null;

/** The day on which the payments end. */
export const selectTerminationDate = (instruction?: Instruction) =>
  instruction?.validityPeriod?.toDate?.date ?? '';

export const selectPaymentInstructionId = (instruction?: Instruction) =>
  instruction?.id?.find(({ schemeID }) => schemeID === 'paymentInstructionId')?.value ?? undefined;
