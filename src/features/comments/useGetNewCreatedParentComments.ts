import { plainHook } from '@/core/data/queryHooks'
import GetNewCreatedParentCommentQuery from './operations/GetNewCreatedParentCommentQuery'

const useQuery = plainHook(GetNewCreatedParentCommentQuery)

/** The reader's comments on a story since the app started, newest first. */
export const useGetNewCreatedParentComments = (storyID: string) =>
  useQuery({ variables: { storyID } }).data?.GetNewCreatedParentComment ?? []
