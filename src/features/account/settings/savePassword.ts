import { AuthHelper, type SessionTracker } from '@/core/data/AuthHelper'
import { askAccountService } from '../login/accountService'

export const UNAUTHORIZED = 401

const authorization = async () => ({ Authorization: `Bearer ${await AuthHelper.getAccessToken()}` })

/** A refused token is refreshed, and the request sent at most three times. */
export async function savePassword(
  passwords: { old_password?: string; new_password: string },
  tracker: SessionTracker,
) {
  await askAccountService('/user/password/set', passwords, {
    method: 'PUT',
    headers: await authorization(),
    async retryOn(attempt, _error, reply) {
      if (attempt > 1 || reply?.status !== UNAUTHORIZED) return false
      // Refused twice, the token is void, however long this phone believes it to last.
      await AuthHelper.refreshingAccessToken(tracker, attempt > 0)
      return authorization()
    },
  })
}
