/** The address taken apart, if it is that of a website. */
export function parseWebAddress(address: string) {
  try {
    const url = new URL(address);
    return /^https?:$/.test(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}
