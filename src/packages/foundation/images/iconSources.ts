import { iconSource } from './iconSource';
import type { SvgSource } from './pictureSource';

type IconName = Parameters<typeof iconSource>[0];

/** The icons of a registry, from the names under which the icon set exports them. */
export function iconSources<Key extends string>(names: Record<Key, IconName>) {
  const sources = {} as Record<Key, SvgSource>;
  for (const key in names) sources[key] = iconSource(names[key]);
  return sources;
}
