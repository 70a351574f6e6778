import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';

/** The language in use, for what the operator's services answer in it. */
export function useLocale() {
  useCatalogueVersion();
  return messageCatalogue.locale;
}
