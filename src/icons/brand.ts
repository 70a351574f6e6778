/** The operator's mark, a K of a bar and an open angle, on a square of 100. */
export const korimoMark = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100" viewBox="0 0 100 100" fill="none" stroke="${color}" stroke-width="16" stroke-linecap="round" stroke-linejoin="round"><path d="M28 20V80"/><path d="M74 22L48 50L74 78"/></svg>`;
