import type { Catalogue } from '@/packages/foundation/services/contentManager';

/** A key of a later table replaces the earlier value whole, nested texts included. */
export const mergeTables = (...tables: Catalogue[]): Catalogue => Object.assign({}, ...tables);
