/**
 * Counts up by one before it answers, so a start of 1000 first gives 1001.
 */
export class AtomicInteger {
  constructor(private current: number) {}

  get value() {
    return this.current;
  }

  set value(value: number) {
    // Zero and NaN leave the count unchanged.
    if (value) this.current = value;
  }

  incrementAndGet() {
    this.current += 1;
    return this.current;
  }
}
