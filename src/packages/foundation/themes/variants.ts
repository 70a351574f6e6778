/** Names of the kit's component variants. */
export const Types = { PRIMARY: 'primary', SECONDARY: 'secondary', GRADIENT: 'gradient' } as const;

export const TypesList = Object.values(Types);

export type Variant = (typeof TypesList)[number];
