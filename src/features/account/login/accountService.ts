import { countMutation } from '@/core/data/client/staleQueryLink'
import { Header } from '@/core/data/store'
import { settings } from '@/settings'
import { generalFailure } from './failureText'
import { fetchRetry, type RetryOptions } from './fetchRetry'

/** Bad gateway, unavailable, timed out: the words are a gateway's, and the service may have done its work. */
const GATEWAY_FAILURES = [502, 503, 504]

/** The account service has said no. All other failures may pass. */
export class AccountRefusal extends Error {
  constructor(
    readonly status: number,
    message?: string,
  ) {
    super(message)
  }
}

interface Complaint {
  message?: string
  error?: { message?: string }
}

/** Sends JSON to the account service and answers its reply, which is empty where it isn't JSON. */
export async function askAccountService<Reply extends object>(
  path: string,
  body: object,
  options: RetryOptions = {},
): Promise<Partial<Reply>> {
  const response = await fetchRetry(settings.PUBLIC_AUTH_API_HOST + path, {
    method: 'POST',
    body: JSON.stringify(body),
    ...options,
    headers: { 'Content-Type': Header.ContentType.JSON, ...options.headers },
  }).finally(countMutation)
  const { status } = response
  const reply: Partial<Reply> & Complaint = (await response.json().catch(() => null)) ?? {}
  if (status >= 200 && status < 300) return reply
  const message = reply.message ?? reply.error?.message
  // The service refuses with any status. Its words tell that from an outage.
  const isRefused = status < 500 || (message && !GATEWAY_FAILURES.includes(status))
  throw isRefused ? new AccountRefusal(status, message) : new Error('No answer')
}

export const isRefusedWith = (status: number, failure: unknown) =>
  failure instanceof AccountRefusal && failure.status === status

/** What the reader is told of a request to the account service that has failed. */
export const describeFailure = (failure: unknown) =>
  (failure instanceof AccountRefusal && failure.message) || generalFailure
