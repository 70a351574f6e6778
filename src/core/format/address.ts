/** No line ends inside a postcode, or between a town and its number, as in "Praha 1". */
export const bindNumbers = (text: string) => text.replace(/ (?=\d)/g, '\u00a0');
