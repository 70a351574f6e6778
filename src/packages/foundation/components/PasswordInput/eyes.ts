/**
 * Builds the eye as SVG text with the colour written into its stroke; the crossed eye is the same
 * outline with a slanting line added.
 */
const eye = (color: string, more = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="${color}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="M2.5 12C4.6 8.1 8 6 12 6s7.4 2.1 9.5 6c-2.1 3.9-5.5 6-9.5 6s-7.4-2.1-9.5-6z"/><circle cx="12" cy="12" r="2.8"/>${more}</svg>`;

export const openEye = (color: string) => eye(color);
export const crossedEye = (color: string) => eye(color, '<path d="M4.5 19.5l15-15"/>');
