/**
 * The look-ups whose null is an answer: a cart that has been ordered, a billing account out of the
 * user's reach, a number without devices, and no outage or message to tell of.
 */
const MAY_FIND_NOTHING =
  /\b(getCart|getBillingAccount|getResources?|getServiceProblems|getProductRecommendation)\s*\(/;

/**
 * Everywhere else the operator says "none" with an empty list, and null is a field that it could not
 * resolve. Taken for an answer, that would read as "no products", "nothing to pay" or "ordered". So
 * would an answer with none of the fields that were asked for.
 */
export function checkAnswer(document: string, data: unknown) {
  const words = document.split(/\W+/);
  const asked = Object.entries(data ?? {}).filter(([name]) => words.includes(name));
  const hasNull = asked.some(([, value]) => value === null);
  if (asked.length === 0 || (hasNull && !MAY_FIND_NOTHING.test(document))) {
    throw new Error('The answer holds no data');
  }
}
