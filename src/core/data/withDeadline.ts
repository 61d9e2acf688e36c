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

/**
 * A reply with all of its text. A phone hands a reply over as soon as it begins: the rest may never come,
 * and what there is of it when the request is ended looks like the whole.
 */
export function fetchInTime(url: string, request?: RequestInit, deadline?: number) {
  return withDeadline(async signal => {
    const reply = await fetch(url, { ...request, signal })
    const text = await reply.text()
    if (signal.aborted) throw new Error('The reply broke off')
    return new Response(text || null, reply)
  }, deadline)
}
