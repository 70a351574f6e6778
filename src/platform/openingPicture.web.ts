/** The page itself holds the opening picture. */
export const keepOpeningPicture = () => {};

export const removeOpeningPicture = () => document.getElementById('opening')?.remove();
