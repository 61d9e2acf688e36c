import { fetchInTime } from '@/core/data/withDeadline'

type Verdict = boolean | Record<string, string>

export interface RetryOptions {
  method?: string
  headers?: Record<string, string>
  body?: string
  /** Answers whether to send again; with headers, these replace those of the same name. */
  retryOn?: (attempt: number, error: unknown, reply?: Response) => Verdict | Promise<Verdict>
}

/** Sends a request again at once for as long as the rule asks for it. Attempts count from 0. */
export async function fetchRetry(
  url: string,
  options: RetryOptions,
  attempt = 0,
): Promise<Response> {
  const { retryOn, ...request } = options
  const outcome: { reply?: Response; error?: unknown } = await fetchInTime(url, request).then(
    reply => ({ reply }),
    error => ({ error }),
  )
  const ask = async () => retryOn?.(attempt, outcome.error, outcome.reply)
  const again = await ask().catch(() => false)
  if (again) {
    const headers = { ...options.headers, ...(again === true ? {} : again) }
    return fetchRetry(url, { ...options, headers }, attempt + 1)
  }
  if (outcome.reply) return outcome.reply
  throw outcome.error
}
