import { useApolloClient } from '@apollo/client/react'
import type { FindCurrentUserResourceAbilities } from '@/core/data/types'
import { assertOnlineAndSignedIn } from '../editor/saving/saveFailures'
import FindCurrentUserResourceAbilitiesQuery, {
  useFindCurrentUserResourceAbilitiesQuery,
} from '../operations/FindCurrentUserResourceAbilitiesQuery'

interface Permission {
  resourceName: string
  actionName: string
}

/**
 * What the writer may do. `hasPermission` returns false while the permissions are loading, and if they can't be loaded.
 */
export function useAccessPermission() {
  const client = useApolloClient()
  const { data, loading } = useFindCurrentUserResourceAbilitiesQuery({
    fetchPolicy: 'network-only',
  })

  /** Resolves to `hasPermission` for the loaded permissions. If they haven't loaded, it fetches them once more. */
  async function ensureLoaded() {
    if (data) return createHasPermission(data)
    assertOnlineAndSignedIn()
    const { query } = FindCurrentUserResourceAbilitiesQuery
    const result = await client
      .query<FindCurrentUserResourceAbilities>({ query, fetchPolicy: 'network-only' })
      .catch(() => undefined)
    return createHasPermission(result?.data)
  }

  return { hasPermission: createHasPermission(data), loading, ensureLoaded }
}

const createHasPermission =
  (data?: FindCurrentUserResourceAbilities) =>
  ({ resourceName, actionName }: Permission) =>
    data?.FindCurrentUserResourceAbilities?.find(
      ({ resource }) => resource === resourceName,
    )?.actionAbilities?.find(({ action }) => action === actionName)?.isAllowed === true
