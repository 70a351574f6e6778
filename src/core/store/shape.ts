class Optional<Sample> {
  constructor(readonly sample: Sample) {}
}

/** A field that may be missing. */
export const optional = <const Sample>(sample: Sample) => new Optional(sample);

/**
 * Says what a stored value must look like, by a sample of it: a list by one item, a record by its
 * fields. The sample also takes the place of a value that is damaged.
 */
export type Shape<Value> = Value extends readonly (infer Item)[]
  ? unknown extends Item
    ? readonly []
    : readonly [Shape<Item>]
  : Value extends object
    ? { [Name in keyof Value & string]: FieldShape<Value, Name> }
    : Value;

type FieldShape<Value, Name extends keyof Value> = undefined extends Value[Name]
  ? Optional<Shape<NonNullable<Value[Name]>>>
  : Shape<Value[Name]>;

/** The fields of which an initial state can't tell the whole shape. */
export type OpenFields<State> = {
  [
    Name in keyof State & string as State[Name] extends string | number | boolean ? never : Name
  ]: FieldShape<State, Name>;
};

type Fields = Record<string, unknown>;

const kindOf = (value: unknown) => Object.prototype.toString.call(value);
const isRecord = (value: unknown): value is Fields => kindOf(value) === kindOf({});

/** Half an item is worth nothing, so a list loses it whole. */
function isIntact(item: unknown, shape: unknown): boolean {
  if (shape instanceof Optional) return true;
  if (kindOf(item) !== kindOf(shape)) return false;
  return (
    !isRecord(shape) ||
    Object.entries(shape).every(([name, field]) => isIntact((item as Fields)[name], field))
  );
}

/** A stored value with all that doesn't fit its shape replaced or left out. */
export function mend(value: unknown, shape: unknown): unknown {
  if (shape instanceof Optional) {
    return kindOf(value) === kindOf(shape.sample) ? mend(value, shape.sample) : undefined;
  }
  // Such a field holds a failure or an answer, which may be anything.
  if (shape == null) return value ?? shape;
  if (Array.isArray(shape)) {
    const [sample] = shape;
    const fits = (item: unknown) => (sample === undefined ? item != null : isIntact(item, sample));
    return Array.isArray(value) ? value.filter(fits).map((item) => mend(item, sample)) : [];
  }
  if (!isRecord(shape)) return typeof value === typeof shape ? value : shape;

  const stored = isRecord(value) ? value : {};
  const names = Object.keys({ ...stored, ...shape });
  return Object.fromEntries(
    names
      .map((name) => [name, mend(stored[name], shape[name])])
      .filter(([, field]) => field !== undefined),
  );
}
