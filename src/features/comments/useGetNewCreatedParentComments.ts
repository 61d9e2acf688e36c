import { plainHook } from '@/core/data/queryHooks'
import type { GetNewCreatedParentComment } from '@/core/data/types'
import GetNewCreatedParentCommentQuery from './operations/GetNewCreatedParentCommentQuery'

const { query } = GetNewCreatedParentCommentQuery
const useQuery = plainHook(GetNewCreatedParentCommentQuery)

/** The comments that the reader wrote on a story since the app started, newest first. */
export function useGetNewCreatedParentComments(storyID: string) {
  const { data, client } = useQuery({ variables: { storyID } })
  return {
    comments: data?.GetNewCreatedParentComment ?? [],
    clearParentCache: () => {
      client.writeQuery<GetNewCreatedParentComment>({
        query,
        variables: { storyID },
        data: { GetNewCreatedParentComment: [] },
      })
    },
  }
}
