/** Leaves whoever still holds the instance with operations that do nothing. */
export function disable(instance: object) {
  for (const [name, member] of Object.entries(instance)) {
    const replacement = typeof member === 'function' ? () => undefined : null;
    Object.assign(instance, { [name]: replacement });
  }
}
