import { Translator } from '@/packages/foundation/services/translator';

/** Catalogue keys of the units that amounts are shown in. */
export enum UsageTypeUnits {
  MB = 'units_mb',
  GB = 'units_gb',
  Minutes = 'units_minutes',
  Seconds = 'units_seconds',
  Messages = 'units_messages',
  Czk = 'units_czk',
  Pc = 'units_pc',
  KC = 'units_kc',
  Undefined = '',
}

const spellings: [UsageTypeUnits, string[]][] = [
  [UsageTypeUnits.Minutes, ['mins', 'min', 'MIN', 'Min', 'units_minutes']],
  [UsageTypeUnits.Seconds, ['secs', 'sec', 'Secs', 'Sec', 'SEC', 'units_seconds']],
  [UsageTypeUnits.MB, ['mb', 'MB', 'mbps', 'Mbps', 'units_mb']],
  [UsageTypeUnits.GB, ['gb', 'GB', 'units_gb']],
  [UsageTypeUnits.Messages, ['messages']],
  [UsageTypeUnits.Czk, ['czk', 'CZK', 'Czk']],
  [UsageTypeUnits.Pc, ['PC', 'Pc']],
  [UsageTypeUnits.KC, ['KC', 'kč']],
];

/** Every way in which the operator's services write a unit, and the keys themselves. */
export const unitsMap: ReadonlyMap<string, UsageTypeUnits> = new Map(
  spellings.flatMap(([unit, names]) => names.map((name) => [name, unit] as const)),
);

export const findUnit = (name?: string | null) =>
  unitsMap.get(name ?? '') ?? UsageTypeUnits.Undefined;

/** The unit as it stands behind that number, such as "sekundy" behind 3. */
export const translateUnit = (unit: UsageTypeUnits, count: number) =>
  unit && Translator.translate(unit, [], { count });

/** The same for a unit as the operator writes it; one that the app does not know stays as it is. */
export const translateUnits = (unit: string | null | undefined, value: number) =>
  translateUnit(findUnit(unit?.toLowerCase()), value) || unit;
