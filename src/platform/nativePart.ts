import { isProductionBuild } from './buildConfiguration';

const missing: string[] = [];
let report: ((sentence: string) => void) | undefined;

export const lackOf = (name: string) => `This build has no native part "${name}".`;

// Later, because the log itself goes through native parts that may be loading right now.
const reportLater = (name: string) => setTimeout(() => report?.(lackOf(name)));

/** Tells of each native part that a production build needs and lacks, also of those met before. */
export function onNativePartMissing(listener: (sentence: string) => void) {
  report = listener;
  missing.forEach(reportLater);
}

/**
 * The native part where the build links it, and otherwise its stand-in.
 *
 * @param inProduction replaces whatever the stand-in makes up: a customer gets the truth
 */
export function nativePart<Part extends object>(
  name: string,
  linked: Part | null | undefined,
  standIn: Part,
  inProduction?: Partial<Part>,
): Part {
  if (linked) return linked;
  if (!isProductionBuild) return standIn;
  missing.push(name);
  if (report) reportLater(name);
  return { ...standIn, ...inProduction };
}
