import { useApolloClient } from '@apollo/client/react'
import type { SearchAllUsersV2, SearchAllUsersV2Variables } from '@/core/data/types'
import SearchAllUsersV2Query from '@/features/search/operations/SearchAllUsersV2Query'
import type { UserFetcher } from '@/uikit'

/** Searches for users to mention. */
export function useMentionedUsers(): UserFetcher {
  const client = useApolloClient()
  return async keyword => {
    if (!keyword) return []
    const { data } = await client.query<SearchAllUsersV2, SearchAllUsersV2Variables>({
      query: SearchAllUsersV2Query.query,
      variables: { query: keyword, size: 5, cursorType: 'PAGE', cursor: '1' },
      fetchPolicy: 'network-only',
    })
    const users = data?.SearchAllUsersV2?.edges ?? []
    return users.map(({ id, name, username, profilePictureMedia }) => ({
      id,
      name: name ?? '',
      username: username ?? '',
      avatar: profilePictureMedia?.externalURL,
    }))
  }
}
