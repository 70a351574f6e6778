type Partly<Value> = Value extends (infer Item)[]
  ? Partly<Item>[]
  : Value extends object
    ? { [Field in keyof Value]?: Partly<Value[Field]> }
    : Value;

/**
 * One entry of a list in an answer. It has the fields that the query asks for and no others, so that
 * nobody waits for one that never comes; any of them may be missing.
 */
export type Entry<List> = Partly<NonNullable<List> extends (infer Item)[] ? Item : never>;
