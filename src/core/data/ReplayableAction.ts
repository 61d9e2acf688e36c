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
 * A mutation that the server has rejected, and that is sent again after a login, or once the user has accepted the
 * terms. It must survive `JSON.stringify`, because it is stored in `LOGIN_REF` during the login.
 */
export interface ReplayableAction {
  actionName: ReplayableActionName
  variables: Record<string, unknown>
  /**
   * The id of the user who made the mutation, so that it is never sent for another user. It is undefined for a guest,
   * whose mutation is sent for the user who logs in next.
   */
  readerID?: string
  /** Shown in an alert once the mutation has succeeded. For mutations whose screen shows no success message. */
  notice?: string
}
