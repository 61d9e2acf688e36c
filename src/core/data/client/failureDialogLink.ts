import { ApolloLink } from '@apollo/client'
import type { GraphQLFormattedError } from 'graphql'
import { tap } from 'rxjs'
import { dialogs } from '@/platform/dialogs'
import { isFromPreviousReader } from './readerLink'
import { isStoredForReplay } from './refusals'

/**
 * Shows a dialog when one of the mutations in `needsDialog` has failed. It comes before every link that retries, so it
 * sees only the last failure.
 */
export function failureDialogLink(): ApolloLink {
  return new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap({
        next(result) {
          const graphQLErrors = (result.errors ?? []) as readonly GraphQLFormattedError[]
          if (graphQLErrors.length === 0) return
          if (isStoredForReplay({ graphQLErrors })) return
          if (isGone(operation, graphQLErrors[0])) return
          showFailureDialog(operation, graphQLErrors[0].message)
        },
        error: () => showFailureDialog(operation),
      }),
    ),
  )
}

/**
 * Whether the like or comment had already been removed, on another phone or by a request whose response was lost. The
 * screens handle this error.
 */
const isGone = ({ operationName = '' }: ApolloLink.Operation, error: GraphQLFormattedError) =>
  error.extensions?.code === 'NotFound' && ['unlike', 'deleteCommentByID'].includes(operationName)

function showFailureDialog(operation: ApolloLink.Operation, message = '') {
  if (needsDialog(operation, message) && !isFromPreviousReader(operation))
    showMutationFailure(message)
}

/** Also called by screens that first check with `lookUpOutcome` whether the mutation has really failed. */
export function showMutationFailure(message = '') {
  dialogs.alert(
    'Operasi gagal',
    message.includes('reached maximum block count')
      ? 'Gagal, kamu melebihi batas blokir pengguna'
      : 'Mohon maaf, operasi yang anda lakukan gagal, silahkan coba lagi',
  )
}

/**
 * Likes and votes need no dialog if the error says that an earlier request has succeeded. Reactions and follows aren't
 * listed here, because their own code calls `showMutationFailure`.
 */
function needsDialog({ operationName }: ApolloLink.Operation, message: string) {
  switch (operationName) {
    case 'createLike':
    case 'unlike':
      return message !== 'rpc error: code = Internal desc = data exist'
    case 'votePolling':
      return message !== 'Internal: user already voted'
    case 'createReport':
    case 'createComment':
    case 'deleteCommentByID':
      return true
    default:
      return false
  }
}
