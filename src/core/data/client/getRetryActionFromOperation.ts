import type { ApolloLink } from '@apollo/client'
import type { ReplayableAction, ReplayableActionName } from '../ReplayableAction'

const actionNames: Record<string, ReplayableActionName> = {
  votePolling: 'POLLING',
  follow: 'FOLLOW',
  unfollow: 'UNFOLLOW',
  createLike: 'LIKE',
  unlike: 'UNLIKE',
  createReaction: 'CREATE_REACTION',
  updateReaction: 'CREATE_REACTION',
  deleteReaction: 'DELETE_REACTION',
  createComment: 'CREATE_COMMENT',
  deleteCommentByID: 'DELETE_COMMENT',
  createReport: 'CREATE_REPORT',
  answerForm: 'ANSWER_FORM',
  blockUser: 'BLOCK_USER',
  unblockUser: 'UNBLOCK_USER',
}

/** The action that repeats a rejected mutation later, or null if it can't be repeated. */
export function getRetryActionFromOperation({
  operationName,
  variables,
}: Pick<ApolloLink.Operation, 'operationName' | 'variables'>): ReplayableAction | null {
  const actionName = actionNames[operationName ?? '']
  return actionName ? { actionName, variables } : null
}
