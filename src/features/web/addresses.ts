/** The address taken apart, if it is that of a website. */
export function parseWebAddress(address: string) {
  try {
    const url = new URL(address);
    return /^https?:$/.test(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}

function pageOf(address: string) {
  const url = parseWebAddress(address);
  return url && url.origin + url.pathname.replace(/\/$/, '');
}

/** Whether both lead to one page, whatever their queries say. */
export const isSamePage = (one: string, other: string) =>
  pageOf(one) !== undefined && pageOf(one) === pageOf(other);
