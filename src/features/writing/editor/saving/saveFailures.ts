import type { ApolloClient } from '@apollo/client'
import { AuthHelper } from '@/core/data/AuthHelper'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { isUnauthenticated } from '@/core/data/client/refusals'
import { showSignedOut } from '@/core/data/client/signedOut'
import type { DataError } from '@/core/data/errors'
import { getString } from '@/core/data/store'
import { type ModalRecord, showError, showModal } from '../modals/modalRecords'
import type { EditorStore } from '../stores/createEditorStore'

/** A save that was not sent, with the dialog that says why. */
export class RefusedSave extends Error {
  constructor(readonly modal: ModalRecord) {
    super(modal.type)
  }
}

class NotSignedIn extends Error {}

export const needsLogin = (failure: unknown) =>
  failure instanceof NotSignedIn ||
  Boolean((failure as DataError | undefined)?.graphQLErrors?.some(isUnauthenticated))

/**
 * Call it before a query that a tap has to wait for. Without a connection or a session the client would keep the query
 * pending, and the tap would take effect whenever they come back.
 */
export function checkReach() {
  if (!getString('access_token')) throw new NotSignedIn()
  if (!ConnectionIndicatorHelper.isConnected) throw new Error('There is no connection')
}

export function openLogin(client: ApolloClient) {
  // The login page closes by itself while the cache has a signed-in user.
  showSignedOut({ client })
  AuthHelper.requireLogin()
}

/** Opens the dialog that fits the failure of a save. */
export const reportFailure = ({ dispatch }: EditorStore, failure: unknown) =>
  dispatch(failure instanceof RefusedSave ? showModal(failure.modal) : showError(failure))
