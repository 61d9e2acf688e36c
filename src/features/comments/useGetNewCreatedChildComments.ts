import { plainHook } from '@/core/data/queryHooks'
import type { GetNewCreatedChildrenComment } from '@/core/data/types'
import GetNewCreatedChildrenCommentQuery from './operations/GetNewCreatedChildrenCommentQuery'

const { query } = GetNewCreatedChildrenCommentQuery
const useQuery = plainHook(GetNewCreatedChildrenCommentQuery)

/** The replies that the reader wrote under a comment since the app started, newest first. */
export function useGetNewCreatedChildComments(parentID: string) {
  const { data, client } = useQuery({ variables: { parentID } })
  return {
    comments: data?.GetNewCreatedChildrenComment ?? [],
    clearChildCache: () => {
      client.writeQuery<GetNewCreatedChildrenComment>({
        query,
        variables: { parentID },
        data: { GetNewCreatedChildrenComment: [] },
      })
    },
  }
}
