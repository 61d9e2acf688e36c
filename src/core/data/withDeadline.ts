/** After this time a request fails, and the page offers a retry. */
export const RESPONSE_TIMEOUT = 30_000

/** Aborts a request that gets no response. On a phone it would stay pending for ever. */
export function withDeadline<Result>(
  request: (signal: AbortSignal) => Promise<Result>,
  deadline = RESPONSE_TIMEOUT,
) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), deadline)
  return request(controller.signal).finally(() => clearTimeout(timer))
}

/**
 * Fetches a response with its complete text. On a phone `fetch` resolves as soon as the response begins. The rest may
 * never arrive, and after `abort` the incomplete text would look like the whole one.
 */
export function fetchWithDeadline(url: string, request?: RequestInit, deadline?: number) {
  return withDeadline(async signal => {
    const reply = await fetch(url, { ...request, signal })
    const text = await reply.text()
    if (signal.aborted) throw new Error('The reply broke off')
    return new Response(text || null, reply)
  }, deadline)
}
