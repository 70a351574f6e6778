import { dayjs } from '@/packages/foundation/services/dateLibrary';

/** Names of months and ordinals follow this language from now on. */
export function updateMomentByLocale(language: string) {
  dayjs.locale(language);
}
