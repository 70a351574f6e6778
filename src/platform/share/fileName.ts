const MAX_LENGTH = 100;

/** A name that comes from a server must not lead out of its folder. */
export function toFileName(name: string, extension: string) {
  const stem = name.toLowerCase().endsWith(`.${extension}`)
    ? name.slice(0, -extension.length - 1)
    : name;
  const safe = stem
    .replace(/[^\p{L}\p{N} ._()-]+/gu, '-')
    .replace(/^[ .-]+/, '')
    .slice(0, MAX_LENGTH);
  return `${safe || 'Korimo'}.${extension}`;
}
