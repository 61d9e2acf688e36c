import { ApolloLink } from '@apollo/client'
import type { GraphQLFormattedError } from 'graphql'
import { tap } from 'rxjs'
import { dialogs } from '@/platform/dialogs'
import { isOfFormerReader } from './readerLink'
import { isHeldForReplay } from './refusals'

/** Tells the reader that a write failed for good. It stands outside every step that sends again. */
export function failureDialogLink(): ApolloLink {
  return new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap({
        next(result) {
          const graphQLErrors = (result.errors ?? []) as readonly GraphQLFormattedError[]
          if (graphQLErrors.length === 0) return
          if (isHeldForReplay({ graphQLErrors })) return
          if (isOfGone(operation, graphQLErrors[0])) return
          showFailureDialog(operation, graphQLErrors[0].message)
        },
        error: () => showFailureDialog(operation),
      }),
    ),
  )
}

/** Was removed before, on another phone or by a try whose answer was lost. The screens see to that. */
const isOfGone = ({ operationName = '' }: ApolloLink.Operation, error: GraphQLFormattedError) =>
  error.extensions?.code === 'NotFound' && ['unlike', 'deleteCommentByID'].includes(operationName)

function showFailureDialog(operation: ApolloLink.Operation, message = '') {
  if (isTold(operation, message) && !isOfFormerReader(operation)) tellFailedWrite(message)
}

/** For a mutation whose caller first looks up its outcome, such as a reaction or a follow. */
export function tellFailedWrite(message = '') {
  dialogs.alert(
    'Operasi gagal',
    message.includes('reached maximum block count')
      ? 'Gagal, kamu melebihi batas blokir pengguna'
      : 'Mohon maaf, operasi yang anda lakukan gagal, silahkan coba lagi',
  )
}

/** A refusal which means that the write was done before is no failure. */
function isTold({ operationName }: ApolloLink.Operation, message: string) {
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
