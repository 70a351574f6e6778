/**
 * A REST service may write null for any field or list member that it has no value for. That says
 * no more than leaving it out, which is all that the readers of an answer have to expect.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) {
    return answer.filter((member) => member !== null).map(withoutNulls) as Answer;
  }
  if (typeof answer !== 'object' || answer === null) return answer;
  return Object.fromEntries(
    Object.entries(answer).flatMap(([name, value]) =>
      value === null ? [] : [[name, withoutNulls(value)]],
    ),
  ) as Answer;
}
