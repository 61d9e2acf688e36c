import { countMutation } from '@/core/data/client/staleQueryLink'
import { Header } from '@/core/data/store'
import { settings } from '@/settings'
import { generalFailure } from './failureText'
import { fetchRetry, type RetryOptions } from './fetchRetry'

/**
 * Errors of the gateway in front of the account service: bad gateway, unavailable, timed out. The service may have
 * handled the request, so they don't count as a rejection.
 */
const GATEWAY_FAILURES = [502, 503, 504]

/** The account service has rejected the request. Any other error may be temporary. */
export class AccountServiceRejection extends Error {
  constructor(
    readonly status: number,
    message?: string,
  ) {
    super(message)
  }
}

interface ErrorBody {
  message?: string
  error?: { message?: string }
}

/**
 * Sends JSON to the account service and returns its response, or an empty object if that isn't JSON. Throws an
 * `AccountServiceRejection` if the service has rejected the request, and another error after an outage.
 */
export async function callAccountService<Reply extends object>(
  path: string,
  body: object,
  options: RetryOptions = {},
): Promise<Partial<Reply>> {
  const response = await fetchRetry(settings.PUBLIC_AUTH_API_HOST + path, {
    method: 'POST',
    body: JSON.stringify(body),
    ...options,
    headers: {
      'Content-Type': Header.ContentType.JSON,
      // Otherwise Android's HTTP client sends the request again if the connection breaks (see the patch for `expo`), and
      // the service would reject a link or a code that the first one has used.
      Connection: 'close',
      ...options.headers,
    },
  }).finally(countMutation)
  const { status } = response
  const text = await response.clone().text()
  const reply: Partial<Reply> & ErrorBody = (await response.json().catch(() => null)) ?? {}
  if (status >= 200 && status < 300) {
    // The page of a captive portal or a proxy. Any other text is a success, also an empty one: after most requests the
    // service promises only the status.
    if (text.trimStart().startsWith('<')) throw new Error('No response')
    return reply
  }
  const message = reply.message ?? reply.error?.message
  // The service rejects requests with any status, even 500. Unlike an outage, a rejection has a message.
  const isRejected = status < 500 || (message && !GATEWAY_FAILURES.includes(status))
  throw isRejected ? new AccountServiceRejection(status, message) : new Error('No response')
}

export const isRejectedWith = (status: number, failure: unknown) =>
  failure instanceof AccountServiceRejection && failure.status === status

/** The message to show for a failed request to the account service. */
export const describeServiceError = (failure: unknown) =>
  (failure instanceof AccountServiceRejection && failure.message) || generalFailure
