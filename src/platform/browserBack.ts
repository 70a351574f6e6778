/** Phones have a back action of their own; only a browser has to be told what its button undoes. */

export const connectScreens = (_goBack: (screens: number) => void) => () => {};

export const reportScreens = (_above: number) => {};

export const addSheet =
  (_close: () => void, _holdsPages = false) =>
  () => {};

export const addFrame = () => () => {};
