import type { Catalogue } from '@/packages/foundation/services/contentManager';
import { CS_TRANSLATIONS } from './cs';
import { EN_TRANSLATIONS } from './en';

/** What is at hand when the app starts: on a phone everything, as it lies in the bundle. */
export const readyCatalogues: Record<string, Catalogue> = {
  cs: CS_TRANSLATIONS,
  en: EN_TRANSLATIONS,
};

export const loadCatalogue = async (language: 'cs' | 'en'): Promise<Catalogue | undefined> =>
  readyCatalogues[language];
