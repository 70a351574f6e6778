/** The Czech plural forms to try for a count, best first. */
export function czPlurals(_: unknown, count: number): string[] {
  switch (Number(count)) {
    case 0:
      return ['zero', 'other'];
    case 1:
      return ['one', 'other'];
    case 2:
    case 3:
    case 4:
      return ['few', 'other'];
    default:
      return ['other'];
  }
}
