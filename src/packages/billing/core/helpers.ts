export const splitStringBySpace = (text: string) => text.split(' ');

/** With two decimals; a nought and a missing amount come back as they are. */
export const amountFormat = (amount?: number) => (amount ? amount.toFixed(2) : amount);
