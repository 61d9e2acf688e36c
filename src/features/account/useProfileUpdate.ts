import type { UserUpdate } from '@/core/data/schemaTypes'
import type { CurrentUser } from '@/core/data/types'
import { queryCurrentUser } from '@/core/records/succeedIfSaved'
import { useUpdateCurrentUserMutation } from './operations/UpdateCurrentUserMutation'

/**
 * Returns a function that saves changes to the user's record. `updateCurrentUser` overwrites the whole profile, and the
 * cached record may be older than a change on another phone. So the latest record is fetched first, for the fields that
 * don't change.
 *
 * Call it in the `send` of `useAccountRequest`. Otherwise two quick taps save twice: because of the query,
 * `mutationHook` can't prevent that.
 */
export function useProfileUpdate() {
  const [updateUser, { client }] = useUpdateCurrentUserMutation()
  return async (toUpdate: (latest: CurrentUser) => UserUpdate, captchaToken?: string) => {
    const latest = await queryCurrentUser(client)
    if (!latest) throw new Error('Unauthenticated')
    await updateUser({ variables: { user: toUpdate(latest) }, context: { captchaToken } })
  }
}
