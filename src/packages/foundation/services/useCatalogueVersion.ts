import { useSyncExternalStore } from 'react';

import { messageCatalogue } from './messageCatalogue';

const subscribe = (onChange: () => void) => messageCatalogue.onChange(onChange);
const version = () => messageCatalogue.version;

/** Draws the calling component again when the language or its texts change. */
export const useCatalogueVersion = () => useSyncExternalStore(subscribe, version, version);
