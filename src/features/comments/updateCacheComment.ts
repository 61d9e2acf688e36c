import type { ApolloClient } from '@apollo/client'
import type { CommentObjectType } from '@/core/data/schemaTypes'
import type {
  CompactComment,
  GetNewCreatedChildrenComment,
  GetNewCreatedParentComment,
  GetRetriedNewCommentLoading,
} from '@/core/data/types'
import { compactCommentFragment } from './operations/commentFragments'
import GetNewCreatedChildrenCommentQuery from './operations/GetNewCreatedChildrenCommentQuery'
import GetNewCreatedParentCommentQuery from './operations/GetNewCreatedParentCommentQuery'
import GetRetriedNewCommentLoadingQuery from './operations/GetRetriedNewCommentLoadingQuery'

interface Options {
  comment?: CompactComment | null
  client: ApolloClient
  storyID: string
  storyType: CommentObjectType
}

/**
 * Adds a new comment to the cached counts and lists, so that they needn't be fetched again, and enables the text fields
 * that `showSending` has disabled.
 */
export function updateCacheComment({ comment, client, storyID, storyType }: Options) {
  const { cache } = client
  if (comment?.id) {
    cache.modify({
      id: `StoryStatistic:${storyID}:${storyType}`,
      fields: { commentCount: (known: number | null) => (known ?? 0) + 1 },
    })
    if (comment.parentID) addReply(client, comment, comment.parentID)
    else {
      cache.updateQuery<GetNewCreatedParentComment>(
        { query: GetNewCreatedParentCommentQuery.query, variables: { storyID } },
        own => ({
          GetNewCreatedParentComment: [comment, ...(own?.GetNewCreatedParentComment ?? [])],
        }),
      )
    }
  }
  showSending(client, storyID, false)
}

/** Disables the text fields for a story's comments on all pages, or enables them again if `isSending` is false. */
export const showSending = ({ cache }: ApolloClient, storyID: string, isSending: boolean) =>
  cache.writeQuery<GetRetriedNewCommentLoading>({
    query: GetRetriedNewCommentLoadingQuery.query,
    variables: { storyID },
    data: { GetRetriedNewCommentLoading: isSending },
  })

function addReply({ cache }: ApolloClient, reply: CompactComment, parentID: string) {
  cache.updateFragment<CompactComment>(
    {
      id: `Comment:${parentID}`,
      fragment: compactCommentFragment,
      fragmentName: 'CompactComment',
    },
    parent => {
      const recent = parent?.recentChildren
      const count = recent?.cursorInfo.count ?? 0
      if (!parent || !recent || count === 0) return undefined
      const cursorInfo = { ...recent.cursorInfo, count: count + 1 }
      return { ...parent, recentChildren: { ...recent, cursorInfo } }
    },
  )
  cache.updateQuery<GetNewCreatedChildrenComment>(
    { query: GetNewCreatedChildrenCommentQuery.query, variables: { parentID } },
    own => ({
      GetNewCreatedChildrenComment: [reply, ...(own?.GetNewCreatedChildrenComment ?? [])],
    }),
  )
}
