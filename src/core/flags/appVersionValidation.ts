const partsOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/** Whether a version is at least the minimum; false where a part that decides is no number. */
export function appVersionValidation(version = '0.0.0', minimum = '0.0.0') {
  const [major = NaN, minor = NaN, patch = NaN] = partsOf(version);
  const [minMajor = NaN, minMinor = NaN, minPatch = NaN] = partsOf(minimum);
  return (
    major > minMajor ||
    (major === minMajor && (minor > minMinor || (minor === minMinor && patch >= minPatch)))
  );
}
