/** How long a reader waits for an answer before the page offers another try. */
export const REPLY_DEADLINE = 30_000

/** Ends a request that gets no answer: a phone's HTTP client would wait for ever. */
export function withDeadline<Result>(
  request: (signal: AbortSignal) => Promise<Result>,
  deadline = REPLY_DEADLINE,
) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), deadline)
  return request(controller.signal).finally(() => clearTimeout(timer))
}
