import { Paths } from 'expo-file-system';

import { SHARED_FOLDER } from './share/contract';

/** The PDF view writes each document into the cache before it shows it, and leaves it there. */
export async function removeViewedDocuments() {
  for (const entry of Paths.cache.list()) {
    if (entry.name === SHARED_FOLDER || entry.name.endsWith('.pdf')) entry.delete();
  }
}
