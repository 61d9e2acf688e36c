import { useApolloClient } from '@apollo/client/react'
import type { FindCurrentUserResourceAbilities } from '@/core/data/types'
import { checkReach } from '../editor/saving/saveFailures'
import FindCurrentUserResourceAbilitiesQuery, {
  useFindCurrentUserResourceAbilitiesQuery,
} from '../operations/FindCurrentUserResourceAbilitiesQuery'

interface Permission {
  resourceName: string
  actionName: string
}

/** What the writer may do. While the permissions are loading, and if that fails, `hasPermission` returns false. */
export function useAccessPermission() {
  const client = useApolloClient()
  const { data, loading } = useFindCurrentUserResourceAbilitiesQuery({
    fetchPolicy: 'network-only',
  })

  /** Resolves with a `hasPermission` for the loaded permissions. If they have failed to load, it fetches them again. */
  async function settle() {
    if (data) return allowedBy(data)
    checkReach()
    const { query } = FindCurrentUserResourceAbilitiesQuery
    const result = await client
      .query<FindCurrentUserResourceAbilities>({ query, fetchPolicy: 'network-only' })
      .catch(() => undefined)
    return allowedBy(result?.data)
  }

  return { hasPermission: allowedBy(data), loading, settle }
}

const allowedBy =
  (data?: FindCurrentUserResourceAbilities) =>
  ({ resourceName, actionName }: Permission) =>
    data?.FindCurrentUserResourceAbilities?.find(
      ({ resource }) => resource === resourceName,
    )?.actionAbilities?.find(({ action }) => action === actionName)?.isAllowed === true
