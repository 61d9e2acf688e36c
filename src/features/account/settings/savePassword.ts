import { AuthHelper, type SessionTracker } from '@/core/data/AuthHelper'
import { callAccountService } from '../login/accountService'

export const UNAUTHORIZED = 401

const authorization = async () => ({ Authorization: `Bearer ${await AuthHelper.getAccessToken()}` })

/**
 * If the token is rejected, it is refreshed and the request retried, up to three requests in all. If another user has
 * logged in by then, there is no retry: it would change that user's password.
 */
export async function savePassword(
  passwords: { old_password?: string; new_password: string },
  tracker: SessionTracker,
) {
  const { readerID } = AuthHelper
  await callAccountService('/user/password/set', passwords, {
    method: 'PUT',
    headers: await authorization(),
    async retryOn(attempt, _error, reply) {
      if (attempt > 1 || reply?.status !== UNAUTHORIZED) return false
      // After a second rejection the token is refreshed even if it hasn't expired yet.
      await AuthHelper.refreshingAccessToken(tracker, attempt > 0)
      await AuthHelper.login
      return !AuthHelper.isPreviousReader(readerID) && authorization()
    },
  })
}
