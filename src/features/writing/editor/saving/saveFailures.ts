import type { ApolloClient } from '@apollo/client'
import { AuthHelper } from '@/core/data/AuthHelper'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { removeReaderFromCache } from '@/core/data/client/readerCache'
import { isUnauthenticated } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import { getString } from '@/core/data/store'
import { type ModalRecord, showError, showModal } from '../modals/modalRecords'
import type { EditorStore } from '../stores/createEditorStore'

/** A save that was not sent, with the dialog that says why. */
export class BlockedSaveError extends Error {
  constructor(readonly modal: ModalRecord) {
    super(modal.type)
  }
}

class NotSignedInError extends Error {}

export const needsLogin = (failure: unknown) =>
  failure instanceof NotSignedInError ||
  Boolean((failure as DataError | undefined)?.graphQLErrors?.some(isUnauthenticated))

/**
 * Throws without a connection or a session. Call it before a query that a tap has to wait for. Otherwise the client
 * would keep the query pending, and the tap would take effect later, when the writer no longer expects it.
 */
export function assertOnlineAndSignedIn() {
  if (!getString('access_token')) throw new NotSignedInError()
  if (!ConnectionIndicatorHelper.isConnected) throw new Error('There is no connection')
}

export function openLogin(client: ApolloClient) {
  // Without this the login page would close at once, because the cache still has a signed-in user.
  removeReaderFromCache({ client })
  AuthHelper.requireLogin()
}

/** Opens the dialog that fits the failure of a save. */
export const showSaveFailure = ({ dispatch }: EditorStore, failure: unknown) =>
  dispatch(failure instanceof BlockedSaveError ? showModal(failure.modal) : showError(failure))
