import { useApolloClient } from '@apollo/client/react'
import type { FindCurrentUserResourceAbilities } from '@/core/data/types'
import { checkReach } from '../editor/saving/saveFailures'
import FindCurrentUserResourceAbilitiesQuery, {
  useFindCurrentUserResourceAbilitiesQuery,
} from '../operations/FindCurrentUserResourceAbilitiesQuery'

interface Wish {
  resourceName: string
  actionName: string
}

/** What the server allows the writer. Until it has answered, and when it fails, nothing. */
export function useAccessPermission() {
  const client = useApolloClient()
  const { data, loading } = useFindCurrentUserResourceAbilitiesQuery({
    fetchPolicy: 'network-only',
  })

  /** Waits for the answer that is on its way, and asks again after a failure. */
  async function settle() {
    if (data) return allowedBy(data)
    checkReach()
    const { query } = FindCurrentUserResourceAbilitiesQuery
    const answer = await client
      .query<FindCurrentUserResourceAbilities>({ query, fetchPolicy: 'network-only' })
      .catch(() => undefined)
    return allowedBy(answer?.data)
  }

  return { hasPermission: allowedBy(data), loading, settle }
}

const allowedBy =
  (data?: FindCurrentUserResourceAbilities) =>
  ({ resourceName, actionName }: Wish) =>
    data?.FindCurrentUserResourceAbilities?.find(
      ({ resource }) => resource === resourceName,
    )?.actionAbilities?.find(({ action }) => action === actionName)?.isAllowed === true
