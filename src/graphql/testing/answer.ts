export type Partly<Value> = Value extends readonly (infer Item)[]
  ? readonly Partly<Item>[]
  : Value extends object
    ? { [Field in keyof Value]?: Partly<Value[Field]> }
    : Value | undefined;

/** An answer of which a test says only what matters there. */
export const answer = <Whole>(part: NoInfer<Partly<Whole>>) => part as Whole;
