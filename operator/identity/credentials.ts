/*
 * Checks and normalises what people type into the identity forms, and turns passwords into salted
 * scrypt hashes that can be compared later.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export const isEmail = (text: string) =>
  /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text) && text.length < 255;

/** A Czech number with its prefix, from any usual way of writing it. */
export function readPhoneNumber(text: string): string | undefined {
  // '+420 609 111 222' is stripped to '+420609111222', the group keeps '609111222', and the empty
  // match at its start becomes '420'.
  return /^(?:(?:\+|00)?420)?(\d{9})$/.exec(text.replace(/[\s-]/g, ''))?.[1]?.replace(/^/, '420');
}

export const showPhoneNumber = (number?: string) =>
  number?.replace(/^420(\d{3})(\d{3})(\d{3})$/, '+420 $1 $2 $3');

export const isPasswordLongEnough = (password: string) => password.length >= 8;

const digest = (password: string, salt: string) => scryptSync(password, salt, 32);

export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${digest(password, salt).toString('hex')}`;
}

/**
 * Works only on the salt:hex form of hashPassword: timingSafeEqual throws if the lengths differ,
 * so the second part must decode to 32 bytes.
 */
export function isPassword(password: string, hash: string): boolean {
  const [salt = '', expected = ''] = hash.split(':');
  return timingSafeEqual(digest(password, salt), Buffer.from(expected, 'hex'));
}
