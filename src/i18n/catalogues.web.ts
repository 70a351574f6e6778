import type { Catalogue } from '@/packages/foundation/services/contentManager';

type Language = 'cs' | 'en';

declare global {
  /** What the built page has asked for before the app runs; nothing where that has failed. */
  var openingTexts:
    Partial<Record<Language, Promise<{ default: Catalogue } | undefined>>> | undefined;
}

/** A browser downloads only the languages that its user reads. */
export const readyCatalogues: Record<string, Catalogue> = {};

const downloads = { cs: () => import('./czech'), en: () => import('./english') };

export const loadCatalogue = async (language: Language): Promise<Catalogue | undefined> =>
  ((await globalThis.openingTexts?.[language]) ?? (await downloads[language]())).default;
