/*
 * Maps animation types and themes to functions that load the document. `getLottieSource` looks the
 * function up and calls it, while `setLottieDefaultSource` replaces a spinner's row in that same
 * shared table. Lookups that follow use the new row; a document already fetched is not touched.
 */
import type { AnimationDocument } from '../LottieView/LottieView';

/** What the app's animations are for. */
export const LottieTypes = Object.freeze({
  reward: 'reward',
  spinner: 'spinner',
  tick: 'tick',
  /** Always comes from the caller. */
  custom: 'custom',
  smallSpinner: 'smallSpinner',
  whiteSpinner: 'whiteSpinner',
});

export type LottieType = keyof typeof LottieTypes;

type Loader = () => Promise<AnimationDocument>;
type Row = Record<'light' | 'dark', Loader>;

/**
 * Puts off the `import()` until the loader runs, and unwraps the JSON from the module's `default`.
 */
const document = (load: () => Promise<unknown>): Loader => {
  return async () => ((await load()) as { default: AnimationDocument }).default;
};

const reward = document(() => import('@/assets/lottie/reward.json'));
/**
 * Serves three places: the dark `spinner` and both themes of `whiteSpinner`.
 */
const darkSpinner = document(() => import('@/assets/lottie/spinner-dark.json'));

/** A document is read only when it is first shown. */
export const LottieTypesJson: Record<Exclude<LottieType, 'custom'>, Row> = {
  reward: { light: reward, dark: reward },
  spinner: {
    light: document(() => import('@/assets/lottie/spinner-light.json')),
    dark: darkSpinner,
  },
  tick: {
    light: document(() => import('@/assets/lottie/tick-light.json')),
    dark: document(() => import('@/assets/lottie/tick-dark.json')),
  },
  smallSpinner: {
    light: document(() => import('@/assets/lottie/small-spinner-light.json')),
    dark: document(() => import('@/assets/lottie/small-spinner-dark.json')),
  },
  whiteSpinner: { light: darkSpinner, dark: darkSpinner },
};

export async function getLottieSource(
  type: LottieType,
  themeName: string,
  source?: AnimationDocument,
) {
  // A theme name other than `dark` falls back to light. A custom type without a source resolves to
  // undefined.
  return type === 'custom'
    ? source
    : LottieTypesJson[type][themeName === 'dark' ? 'dark' : 'light']();
}

/** Gives all spinners of that type another animation from now on. */
export function setLottieDefaultSource(type: LottieType, row: Row) {
  // Other types are ignored without an error.
  if (type === 'spinner' || type === 'smallSpinner' || type === 'whiteSpinner') {
    LottieTypesJson[type] = row;
  }
}
