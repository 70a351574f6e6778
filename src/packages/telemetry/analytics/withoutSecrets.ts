import { hideSecrets } from '@/packages/foundation/services/hideSecrets';

/** What the library is told leaves the device. */
export const withoutSecrets = <Values extends unknown[]>(...values: Values) =>
  hideSecrets(values) as Values;
