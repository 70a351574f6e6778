/** Phones have a back action of their own; only a browser has to be told what its button undoes. */

export const connectScreens = (_goBack: (screens: number) => void) => () => undefined;

export const reportScreens = (_above: number) => undefined;

export const addSheet = (_close: () => void, _holdsPages?: boolean) => () => undefined;
