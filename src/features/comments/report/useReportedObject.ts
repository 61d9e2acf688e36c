/*
 * Turns path parameters into one loaded object with a shared loading and error state. All four
 * query hooks run on each render, as hooks must, but `type` lets at most one of them fetch. An
 * unknown `type` fetches nothing.
 */
import { plainHook } from '@/core/data/queryHooks'
import type { FindCommentByID, FindVideoStoryByID, StorySimple, User } from '@/core/data/types'
import { useFindProfileBySlugQuery } from '@/core/records/FindProfileBySlugQuery'
import { useFindStorySimpleBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import FindVideoStoryByIDQuery from '@/features/sharing/operations/FindVideoStoryByIDQuery'
import FindCommentByIDQuery from '../operations/FindCommentByIDQuery'

/**
 * `__typename` tells the members apart, and the form, preview and tracking choose by it.
 */
export type ReportedObject =
  | StorySimple
  | User
  | NonNullable<FindCommentByID['FindCommentByID']>
  | NonNullable<FindVideoStoryByID['FindVideoStoryByID']>

const useComment = plainHook(FindCommentByIDQuery)
const useVideoStory = plainHook(FindVideoStoryByIDQuery)

/** The object to report, from the parameters of the path. Publishers can't be reported. */
export function useReportedObject(type: string, slug: string, commentID: string) {
  const story = useFindStorySimpleBySlugQuery({ variables: { slug }, skip: type !== 'story' })
  const user = useFindProfileBySlugQuery({ variables: { slug }, skip: type !== 'user' })
  const comment = useComment({
    variables: { commentID },
    skip: type !== 'comment' || !commentID,
  })
  // For a video the `slug` is its ID.
  const video = useVideoStory({ variables: { id: slug }, skip: type !== 'videoStory' })
  const profile = user.data?.FindProfileBySlug
  // The order has no weight, because at most one query is active. A profile that isn't a `User`
  // counts as not found.
  const reported: ReportedObject | null | undefined =
    story.data?.FindStoryBySlug ??
    (profile?.__typename === 'User' ? profile : undefined) ??
    comment.data?.FindCommentByID ??
    video.data?.FindVideoStoryByID
  const sources = [story, user, comment, video]
  const failed = sources.find(({ error }) => error)
  return {
    reported,
    loading: sources.some(({ loading }) => loading),
    error: failed?.error,
    // Repeats only the query that failed, and does nothing without a failure.
    onRetry: () => failed?.refetch(),
  }
}
