/** A gateway that has said nothing for this long will not answer any more. */
export const GATEWAY_TIME_LIMIT = 30_000;

class TimeLimitError extends Error {
  override name = 'TimeLimitError';

  constructor() {
    super('The gateway did not answer in time.');
  }
}

/** Ends a call that takes too long, as a failure. */
export async function withTimeLimit<Answer>(call: (signal: AbortSignal) => Promise<Answer>) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), GATEWAY_TIME_LIMIT);
  try {
    return await call(controller.signal);
  } catch (error) {
    throw controller.signal.aborted ? new TimeLimitError() : error;
  } finally {
    clearTimeout(timer);
  }
}

/** Whether a call of either client, REST or GraphQL, ended because the gateway stayed silent. */
export const isTimeLimitError = (error: unknown) =>
  error instanceof TimeLimitError ||
  ['ETIMEDOUT', 'ECONNABORTED'].includes((error as { code?: string } | undefined)?.code ?? '');
