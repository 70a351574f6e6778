import type { Catalogue } from '@/packages/foundation/services/contentManager';

/** A browser downloads only the languages that its user reads. */
export const readyCatalogues: Record<string, Catalogue> = {};

const downloads = {
  cs: async () => (await import('./czech')).default,
  en: async () => (await import('./english')).default,
};

export const loadCatalogue = (language: 'cs' | 'en'): Promise<Catalogue | undefined> =>
  downloads[language]();
