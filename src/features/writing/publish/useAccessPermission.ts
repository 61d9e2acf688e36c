import { useFindCurrentUserResourceAbilitiesQuery } from '../operations/FindCurrentUserResourceAbilitiesQuery'

interface Wish {
  resourceName: string
  actionName: string
}

/** What the server allows the writer. Until it has answered, and when it fails, nothing. */
export function useAccessPermission() {
  const { data, loading } = useFindCurrentUserResourceAbilitiesQuery({
    fetchPolicy: 'network-only',
  })
  const permissions = data?.FindCurrentUserResourceAbilities ?? []
  const hasPermission = ({ resourceName, actionName }: Wish) =>
    permissions
      .find(({ resource }) => resource === resourceName)
      ?.actionAbilities?.find(({ action }) => action === actionName)?.isAllowed === true
  return { hasPermission, loading }
}
