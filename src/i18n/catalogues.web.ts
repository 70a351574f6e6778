import type { Catalogue } from '@/packages/foundation/services/contentManager';

/** A browser downloads only the languages that its user reads. */
export const readyCatalogues: Record<string, Catalogue> = {};

const downloads = {
  cs: async () => (await import('./cs')).CS_TRANSLATIONS,
  en: async () => (await import('./en')).EN_TRANSLATIONS,
};

export const loadCatalogue = (language: 'cs' | 'en'): Promise<Catalogue | undefined> =>
  downloads[language]();
