/** An id is written so that no character in it can end the text around it. */
const select = (id: string) => `cartItem[?(@.id == '${id.replace(/['\\]/g, '\\$&')}')]`;

/** Where an item stands in a cart, by its own id and before it that of the item around it. */
export const itemPath = (...ids: string[]) => ids.map(select).join('.');
