import type { ApolloClient } from '@apollo/client'
import { lookUpContext } from '@/core/data/lookUpOutcome'
import type {
  CompactComment,
  CreateCommentVariables,
  FindAllCommentsByUserID,
  FindAllCommentsByUserIDVariables,
} from '@/core/data/types'
import FindAllCommentsByUserIDQuery from '@/features/profile/operations/FindAllCommentsByUserIDQuery'

type Written = CreateCommentVariables['comment']

/**
 * The reader's comment that stands at the same place with the same words, if there is one. One from
 * before the time given is another that said the same.
 */
export async function findOwnComment(
  client: ApolloClient,
  userID: string,
  written: Written,
  since: number,
) {
  const { data } = await client.query<FindAllCommentsByUserID, FindAllCommentsByUserIDVariables>({
    query: FindAllCommentsByUserIDQuery.query,
    variables: { userID, size: 5, cursorType: 'BEFORE' },
    // The profile keeps its own pages of this list.
    fetchPolicy: 'no-cache',
    context: lookUpContext,
  })
  return data?.FindAllCommentsByUserID?.edges.find(
    ({ object, parentID, document, createdAt, deletedAt }) =>
      !deletedAt &&
      Date.parse(createdAt ?? '') > since &&
      object?.id === written.storyID &&
      (parentID || null) === written.parentID &&
      document?.document === written.document.document,
  )
}

/** Of the newest comment that the app knows, by the server's clock: the phone's may be wrong. */
export function getNewestTime({ cache }: ApolloClient) {
  const records = Object.values(cache.extract() as Record<string, Partial<CompactComment>>)
  const times = records.map(({ __typename, createdAt }) =>
    __typename === 'Comment' ? Date.parse(createdAt ?? '') || 0 : 0,
  )
  return Math.max(0, ...times)
}
