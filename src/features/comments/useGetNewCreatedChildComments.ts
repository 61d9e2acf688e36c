import { plainHook } from '@/core/data/queryHooks'
import GetNewCreatedChildrenCommentQuery from './operations/GetNewCreatedChildrenCommentQuery'

const useQuery = plainHook(GetNewCreatedChildrenCommentQuery)

/** The reader's replies to a comment since the app started, newest first. */
export const useGetNewCreatedChildComments = (parentID: string) =>
  useQuery({ variables: { parentID } }).data?.GetNewCreatedChildrenComment ?? []
