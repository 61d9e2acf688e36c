import { fetchWithDeadline } from '@/core/data/withDeadline'

type RetryDecision = boolean | Record<string, string>

export interface RetryOptions {
  method?: string
  headers?: Record<string, string>
  body?: string
  /** Returns whether to retry. If it returns headers, the retry sends them in place of those with the same name. */
  retryOn?: (
    attempt: number,
    error: unknown,
    reply?: Response,
  ) => RetryDecision | Promise<RetryDecision>
}

/** Repeats a request immediately for as long as `retryOn` says so. `attempt` starts at 0. */
export async function fetchRetry(
  url: string,
  options: RetryOptions,
  attempt = 0,
): Promise<Response> {
  const { retryOn, ...request } = options
  const outcome: { reply?: Response; error?: unknown } = await fetchWithDeadline(url, request).then(
    reply => ({ reply }),
    error => ({ error }),
  )
  const decide = async () => retryOn?.(attempt, outcome.error, outcome.reply)
  const decision = await decide().catch(() => false)
  if (decision) {
    const headers = { ...options.headers, ...(decision === true ? {} : decision) }
    return fetchRetry(url, { ...options, headers }, attempt + 1)
  }
  if (outcome.reply) return outcome.reply
  throw outcome.error
}
