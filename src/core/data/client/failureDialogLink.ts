import { ApolloLink } from '@apollo/client'
import type { GraphQLFormattedError } from 'graphql'
import { tap } from 'rxjs'
import { dialogs } from '@/platform/dialogs'
import { FollowObjectType } from '../schemaTypes'
import { isOfFormerReader } from './readerLink'
import { isHeldForReplay } from './refusals'

/** Followed objects whose own screens tell the reader about a failure. */
export const QUIET_FOLLOWS: readonly string[] = [
  FollowObjectType.COLLECTION,
  FollowObjectType.USER,
  FollowObjectType.PUBLISHER,
]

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

/** For a write whose caller first asks what became of it, such as a reaction. */
export function tellFailedWrite(message = '') {
  dialogs.alert(
    'Operasi gagal',
    message.includes('reached maximum block count')
      ? 'Gagal, kamu melebihi batas blokir pengguna'
      : 'Mohon maaf, operasi yang anda lakukan gagal, silahkan coba lagi',
  )
}

/** A refusal which means that the write was done before is no failure. */
function isTold({ operationName, variables }: ApolloLink.Operation, message: string) {
  switch (operationName) {
    case 'createLike':
    case 'unlike':
      return message !== 'rpc error: code = Internal desc = data exist'
    case 'votePolling':
      return message !== 'Internal: user already voted'
    case 'follow':
    case 'unfollow':
      return !QUIET_FOLLOWS.includes(variables.follow?.objectType)
    case 'createReport':
    case 'createComment':
    case 'deleteCommentByID':
      return true
    default:
      return false
  }
}
