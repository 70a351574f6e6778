import { Colors } from './colors';

/** The two or more stops that a gradient needs: one colour fills it, none leaves it clear. */
export function gradientOf(colors: string | readonly string[] = []): [string, string, ...string[]] {
  const [first = Colors.transparent, second = first, ...rest] =
    typeof colors === 'string' ? [colors] : colors;
  return [first, second, ...rest];
}
