import { getIsEligibleForPayment } from '@/core/language/clock';
import type { ListedInstruction } from '../paymentInstruction';

export enum PaymentInstructionStatus {
  ACTIVE = 'Active',
  CLOSING = 'Closing',
  REPLACING = 'Replacing',
  READY = 'Ready',
}

/** How the last charge of the card went. */
export enum PaymentInstructionScheduleStatus {
  ACTIVE = 'Active',
  /** Made up for, and not in the books yet. */
  PAID = 'Paid',
  RETRYING = 'Retrying',
  TERMINATING = 'Terminating',
}

type Instruction = Pick<ListedInstruction, 'details' | 'parts'> | null;

const instructionStatuses: unknown[] = Object.values(PaymentInstructionStatus);

export const isPaymentInstructionStatus = (value: unknown): value is PaymentInstructionStatus =>
  instructionStatuses.includes(value);

export const isRetryingPayment = (instruction?: Instruction) =>
  instruction?.parts?.schedule?.status === PaymentInstructionScheduleStatus.RETRYING;

/** Whether the customer has just paid in the app what the card did not. */
export const isPaymentInProgress = (instruction?: Instruction, lastRepayment?: string) =>
  isRetryingPayment(instruction) && !getIsEligibleForPayment(lastRepayment);

export const isPaymentFailed = (instruction?: Instruction, lastRepayment?: string) =>
  isRetryingPayment(instruction) && getIsEligibleForPayment(lastRepayment);

/** What the card is charged each month, in whole crowns. */
export function getNextPaymentPrice(instruction?: Instruction) {
  const amount = Number.parseFloat(instruction?.details?.authorisedAmount?.value ?? '');
  return Number.isNaN(amount) ? undefined : Math.ceil(amount);
}
