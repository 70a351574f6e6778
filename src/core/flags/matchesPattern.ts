/** Places in the text: those that are left after one more part of the pattern has matched. */
type Places = ReadonlySet<number>;
type Part = (from: Places) => Places;

const MOST_STEPS = 100_000;

const union = (sets: Places[]): Places => new Set(sets.flatMap((places) => [...places]));

/**
 * Whether a regular expression from outside matches anywhere in a text. The engine's own matching
 * can take forever on some patterns, so this one follows all ways through the pattern at once and
 * gives up after a fixed number of steps. Throws when it gives up, and on what it cannot read:
 * broken patterns, references back to a group, and looking behind.
 */
export function matchesPattern(pattern: string, text: string): boolean {
  new RegExp(pattern);

  let steps = 0;
  let position = 0;

  const countSteps = ({ size }: Places) => {
    steps += size + 1;
    if (steps > MOST_STEPS) throw new Error('The pattern takes too long');
  };

  const keep = (from: Places, isKept: (place: number) => boolean): Places => {
    countSteps(from);
    return new Set([...from].filter(isKept));
  };

  const take = (token: RegExp) => {
    token.lastIndex = position;
    const match = token.exec(pattern);
    position += match?.[0].length ?? 0;
    return match;
  };

  const where =
    (isKept: (place: number) => boolean): Part =>
    (from) =>
      keep(from, isKept);

  const character =
    (isWanted: (character: string) => boolean): Part =>
    (from) =>
      new Set(
        [...keep(from, (place) => place < text.length && isWanted(text.charAt(place)))].map(
          (place) => place + 1,
        ),
      );

  const isWordAt = (place: number) => /\w/.test(text.charAt(place));
  const isWordEdge = (place: number) => isWordAt(place - 1) !== isWordAt(place);

  const repeat =
    (part: Part, least: number, most: number): Part =>
    (from) => {
      let latest = from;
      for (let count = 0; count < least && latest.size > 0; count++) latest = part(latest);
      const all = new Set(latest);
      for (let count = least; count < most && latest.size > 0; count++) {
        latest = keep(part(latest), (place) => !all.has(place));
        latest.forEach((place) => all.add(place));
      }
      return all;
    };

  function readGroup(opening: string): Part {
    const inside = readAlternatives();
    take(/\)/y);
    if (opening !== '(?=' && opening !== '(?!') return inside;
    return where((place) => inside(new Set([place])).size > 0 === (opening === '(?='));
  }

  function readPart(): Part {
    const group = take(/\((?!\?)|\(\?(?:[:=!]|<\w+>)/y);
    if (group) return readGroup(group[0]);
    if (take(/\^/y)) return where((place) => place === 0);
    if (take(/\$/y)) return where((place) => place === text.length);
    if (take(/\\b/y)) return where(isWordEdge);
    if (take(/\\B/y)) return where((place) => !isWordEdge(place));
    if (take(/\\[1-9k]|\(\?/y)) throw new Error('The pattern is not supported');

    const oneOf = take(/\.|\[(?:\\.|[^\]\\])*\]|\\(?:x[\da-f]{2}|u[\da-f]{4}|c[a-z]|.)/iy)?.[0];
    if (oneOf) {
      const wanted = new RegExp(`^${oneOf}$`);
      return character((each) => wanted.test(each));
    }
    const letter = pattern.charAt(position++);
    return character((each) => each === letter);
  }

  function readRepeated(): Part {
    const part = readPart();
    const many = take(/([*+?])\??|\{(\d+)(,?)(\d*)\}\??/y);
    if (!many) return part;
    const [, sign, least, comma, most] = many;
    if (sign) return repeat(part, sign === '+' ? 1 : 0, sign === '?' ? 1 : Infinity);
    return repeat(part, Number(least), comma ? Number(most || Infinity) : Number(least));
  }

  function readSequence(): Part {
    const parts: Part[] = [];
    while (position < pattern.length && !'|)'.includes(pattern.charAt(position))) {
      parts.push(readRepeated());
    }
    return (from) => {
      countSteps(from);
      return parts.reduce((places, part) => (places.size > 0 ? part(places) : places), from);
    };
  }

  function readAlternatives(): Part {
    const branches = [readSequence()];
    while (take(/\|/y)) branches.push(readSequence());
    return (from) => union(branches.map((branch) => branch(from)));
  }

  const anywhere = new Set(Array.from({ length: text.length + 1 }, (_, place) => place));
  return readAlternatives()(anywhere).size > 0;
}
