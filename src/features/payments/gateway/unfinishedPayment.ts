import type { UnknownAction } from '@reduxjs/toolkit';

import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { secureStorage } from '@/platform/secureStorage';
import type { GatewayResult } from './gatewayResult';

/** A card payment between its payment page and its settlement. It outlives its modal and the app. */
export interface UnfinishedPayment {
  id: string;
  url: string;
  /** There once the card has been charged. */
  result?: GatewayResult;
  /** What the store is told if the payment ends after its own modal has gone. */
  afterResume?: UnknownAction[];
}

const SERVICE = 'unfinishedPayment';
const MINUTE = 60_000;
const lifetimeOf = ({ result }: UnfinishedPayment) => (result ? 24 * 60 : 15) * MINUTE;

/** The keychain takes only few signs in a key. */
const keyOf = (userId: string) => `payment-${userId.replace(/[^\w.-]/g, '_')}`;

/** A payment goes on without its record. */
const report = (error: unknown) => void LoggerManager.warn(SERVICE, 'Storage failed', error);

export const keepPayment = (userId: string, payment: UnfinishedPayment) =>
  secureStorage
    .setItem(
      keyOf(userId),
      JSON.stringify({ payment, until: Date.now() + lifetimeOf(payment) }),
      SERVICE,
    )
    .catch(report);

export async function readUnfinishedPayment(userId: string) {
  try {
    const text = await secureStorage.getItem(keyOf(userId), SERVICE);
    const kept = JSON.parse(text ?? '{}') as { payment?: UnfinishedPayment; until?: number };
    return Date.now() < (kept.until ?? 0) ? kept.payment : undefined;
  } catch (error) {
    report(error);
    return undefined;
  }
}

/** Leaves the record alone if a later payment has taken it over. */
export async function forgetPayment(userId: string, id: string) {
  if ((await readUnfinishedPayment(userId))?.id !== id) return;
  await secureStorage.removeItem(keyOf(userId), SERVICE).catch(report);
}

type Listener = (payment: UnfinishedPayment) => void;
const listeners = new Set<Listener>();

/** The customer has closed a payment's page before it told how the payment ended. */
export const reportLeftPayment: Listener = (payment) => listeners.forEach((tell) => tell(payment));

export function onLeftPayment(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
