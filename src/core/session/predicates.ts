/*
 * Checks values whose form or content is not certain: login answers, errors of calls, segments and
 * payment types. Those typed with `is` also narrow the type for the caller.
 */
import { now } from '@/core/language/clock';
import { CustomerSegment, PaymentType, type TokenResponse } from './userModel';

const segments: unknown[] = Object.values(CustomerSegment);

/**
 * `typeof null` is also `'object'`, hence the second check. Arrays pass.
 */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/**
 * The loose comparison catches both null and undefined, while 0, false and an empty string pass.
 */
export const notEmpty = <Value>(value: Value): value is NonNullable<Value> => value != null;

/** @param expiresAt seconds since 1970 */
export const checkTokenValidity = (expiresAt?: string | number | null) =>
  Boolean(expiresAt) && Number(expiresAt) * 1000 > now().valueOf();

/**
 * Asks only whether the three keys are present, not what they hold.
 */
export const isUserUpfrontLoginResponse = (value: unknown): value is TokenResponse =>
  isRecord(value) &&
  ['access_token', 'refresh_token', 'user_info'].every((name) => Object.hasOwn(value, name));

/** An error, or an answer that carries the message of one. */
export const isApiError = (value: unknown): value is Error | { data: { message: unknown } } =>
  value instanceof Error ||
  (isRecord(value) && isRecord(value.data) && Boolean(value.data.message));

export const isCustomerSegment = (value: unknown): value is CustomerSegment =>
  segments.includes(value);

export const isPrePaid = (paymentType?: string | null) =>
  paymentType === PaymentType.PRE || paymentType === PaymentType.PAYG;

export const isPostPaid = (paymentType?: string | null) =>
  paymentType === PaymentType.POST || paymentType === PaymentType.PAYM;
