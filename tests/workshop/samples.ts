/*
 * Finds the `.sample.tsx` files under `src` at bundling time and offers them by short name.
 * Listing the names runs no sample; a module runs when `loadCases` asks for it.
 */
import type { Sample } from '@/packages/foundation/sample';

interface Folder {
  (file: string): Record<string, Sample>;
  keys(): string[];
}

declare const require: { context(path: string, isDeep: boolean, files: RegExp): Folder };

const folder = require.context('../../src', true, /\.sample\.tsx$/);

/** "./packages/billing/BillCard/BillCard.sample.tsx" is "billing/BillCard". */
const nameOf = (file: string) =>
  file.replace(/^\.\/(?:packages\/)?([^/]+)\/(?:.*\/)?(.+)\.sample\.tsx$/, '$1/$2');

const files = new Map(folder.keys().map((file) => [nameOf(file), file]));

export const sampleNames = [...files.keys()].sort();

/**
 * A name that no file has, perhaps from an old link, gives no cases instead of an error.
 */
export function loadCases(name: string) {
  const file = files.get(name);
  return file ? folder(file) : {};
}
