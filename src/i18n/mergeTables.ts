import type { Catalogue } from '@/packages/foundation/services/contentManager';

type KeyOfAny<Table> = Table extends unknown ? keyof Table : never;

/** One catalogue of all the tables. A key stands in one table only. */
export const mergeTables = <Tables extends Catalogue[]>(
  ...tables: Tables
): Record<KeyOfAny<Tables[number]>, unknown> => Object.assign({}, ...tables);
