export type ReplayableActionName =
  | 'POLLING'
  | 'FOLLOW'
  | 'UNFOLLOW'
  | 'LIKE'
  | 'UNLIKE'
  | 'CREATE_REACTION'
  | 'DELETE_REACTION'
  | 'CREATE_COMMENT'
  | 'DELETE_COMMENT'
  | 'CREATE_REPORT'
  | 'ANSWER_FORM'
  | 'BLOCK_USER'
  | 'UNBLOCK_USER'

/**
 * A refused write that is done again after login or after the agreement to the terms. It survives
 * the way through JSON text, since the login hand-off stores it so.
 */
export interface ReplayableAction {
  actionName: ReplayableActionName
  variables: Record<string, unknown>
  /** Who wanted it, and is the only one in whose name it is done. A guest's goes to whoever logs in. */
  readerID?: string
  /** Told once it is done, where the screen wouldn't say so itself. */
  notice?: string
}
