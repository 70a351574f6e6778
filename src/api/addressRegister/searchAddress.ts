import axios from 'axios';

import { getBuildUrl } from '@/platform/buildConfiguration';
import { withoutNulls } from '../gateway/withoutNulls';

export type AddressRecord = Partial<
  Record<'id' | 'streetName' | 'streetNr' | 'streetNrLast' | 'city' | 'postcode', string>
>;

/** The register is no part of the gateway, and gets neither its headers nor the login. */
const callApiGetAddress = (text: string, signal: AbortSignal) =>
  axios.get<AddressRecord[]>(`${getBuildUrl('addressRegisterUrl')}/geographicAddress`, {
    headers: { 'Content-Type': 'application/json' },
    params: { '.fullText': text, '.fuzzy': false },
    signal,
  });

export async function searchAddress(text: string, signal: AbortSignal) {
  const { data } = await callApiGetAddress(text, signal);
  if (!Array.isArray(data)) throw new Error('The answer holds no addresses.');
  return withoutNulls(data);
}
